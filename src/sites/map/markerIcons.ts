import { type BaseIconOptions, Icon, type IconOptions } from 'leaflet';
import type { HealthColor } from '../list/siteHealth';
import yellowMarker from './marker-issue.svg';
import redMarker from './marker-offline.svg';
import greenMarker from './marker-online.svg';

interface SiteIconOptions extends IconOptions {
  type: 'ONLINE' | 'OFFLINE' | 'ISSUE';
}

/** Where the middle of a marker and of a cluster lies in its picture. */
export const iconPlace = {
  iconSize: [40, 40],
  iconAnchor: [22, 24],
  popupAnchor: [0, -15],
} satisfies BaseIconOptions;

const createIcon = (type: SiteIconOptions['type'], iconUrl: string) =>
  new Icon<SiteIconOptions>({ ...iconPlace, type, iconUrl, className: 'tvx-site-marker' });

/** Clusters tell by these very objects how a site is: a marker never gets a copy. */
export const greenIcon = createIcon('ONLINE', greenMarker);
export const redIcon = createIcon('OFFLINE', redMarker);
export const yellowIcon = createIcon('ISSUE', yellowMarker);

export const markerIcons: Record<HealthColor, Icon> = {
  online: greenIcon,
  favourites: yellowIcon,
  offline: redIcon,
};
