import { DivIcon, type FeatureGroup, type Marker } from 'leaflet';
import { MarkerClusterGroup } from 'leaflet.markercluster';
import { translate } from '@/platform/texts';
import { type HealthColor, healthWord } from '../list/siteHealth';
import { iconPlace, redIcon, yellowIcon } from './markerIcons';

/** The package's own types are those of the next major version of the map. */
interface SiteClusters extends FeatureGroup {
  addLayers(markers: Marker[]): this;
  removeLayers(markers: Marker[]): this;
  /** After changes of their icons. */
  refreshClusters(markers: Marker[]): this;
}

interface Cluster {
  getAllChildMarkers(): Marker[];
}

/** How many sites a cluster holds; the worst of them gives it its colour. */
function sumUp(cluster: Cluster): { count: number; worst: HealthColor } {
  const icons = cluster.getAllChildMarkers().map(({ options }) => options.icon);
  const best = icons.includes(yellowIcon) ? 'favourites' : 'online';
  return { count: icons.length, worst: icons.includes(redIcon) ? 'offline' : best };
}

function createIcon(cluster: Cluster): DivIcon {
  const { count, worst } = sumUp(cluster);
  return new DivIcon({
    ...iconPlace,
    html: `<b>${count}</b>`,
    className: `tvx-marker-cluster tvx-marker-cluster--${worst}`,
  });
}

function describe(cluster: Cluster): string {
  const { count, worst } = sumUp(cluster);
  const sites = translate('SITES_EXPLORER.SITES_COUNT', { count });
  return translate('SITES.CLUSTER', { sites, state: healthWord(worst) });
}

/** Merges markers that are near one another into one with their number. */
export function createSiteClusters(): SiteClusters {
  const clusters: unknown = new MarkerClusterGroup({
    // Between two whole zoom levels they come closer to one another than that.
    maxClusterRadius: 64,
    spiderfyOnMaxZoom: true,
    showCoverageOnHover: false,
    zoomToBoundsOnClick: false,
    iconCreateFunction: createIcon,
    clusterLabel: describe,
  });
  return clusters as SiteClusters;
}
