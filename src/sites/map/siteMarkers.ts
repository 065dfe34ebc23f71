/*
 * Keeps the markers of sites in a cluster group and brings them in line with each new list.
 * `markers` holds, by id, the site as last drawn next to its marker; `show` compares the new list
 * with it, and `markerOf` and `hasExactly` answer from it. Whoever wants to know whether other
 * sites have come must therefore ask `hasExactly` before calling `show`.
 */
import {
  type LeafletEvent,
  type LeafletKeyboardEvent,
  type Map as LeafletMap,
  Marker,
} from 'leaflet';
import { type HealthColor, healthWord } from '../list/siteHealth';
import { markerIcons } from './markerIcons';
import { createSiteClusters } from './siteClusters';

export interface MapSite {
  id: number;
  name: string;
  latitude: number;
  longitude: number;
  color: HealthColor;
}

const describe = ({ name, color }: MapSite): string => `${name}: ${healthWord(color)}`;

/**
 * The name counts too, because a marker's title is set only when it is made.
 */
const isSamePlace = (a: MapSite, b: MapSite): boolean =>
  a.latitude === b.latitude && a.longitude === b.longitude && a.name === b.name;

/** The map tells of every key; Enter and the space bar press a marker like the mouse does. */
export function isPress(event: LeafletEvent): boolean {
  const { key } = (event as LeafletKeyboardEvent).originalEvent;
  // Mouse events have no `key`, so undefined counts as a press.
  return key === undefined || key === 'Enter' || key === ' ';
}

/** The markers of a map. */
export function createSiteMarkers(map: LeafletMap, onChoose: (siteId: number) => void) {
  const clusters = createSiteClusters().addTo(map);
  const markers = new Map<number, { site: MapSite; marker: Marker }>();

  function add(site: MapSite): Marker {
    const marker = new Marker([site.latitude, site.longitude], {
      icon: markerIcons[site.color],
      title: site.name,
      alt: describe(site),
    }).on('click keypress', (event) => {
      // The listener stays while later lists replace the site, so it relies on nothing but the id.
      if (isPress(event)) onChoose(site.id);
    });
    markers.set(site.id, { site, marker });
    return marker;
  }

  return {
    clusters,
    markerOf: (siteId: number): Marker | undefined => markers.get(siteId)?.marker,
    // Compares ids only: a site that has moved or changed colour still counts as the same. Equal
    // sizes suffice as the ids in a list are distinct.
    hasExactly: (sites: readonly MapSite[]): boolean =>
      sites.length === markers.size && sites.every(({ id }) => markers.has(id)),

    /** Draws only what has changed. */
    show(sites: readonly MapSite[]): void {
      // Starts with the markers drawn so far; those that are kept are taken out, and what remains
      // is removed from the map.
      const left = new Map(markers);
      const added: Marker[] = [];
      const recoloured: Marker[] = [];
      markers.clear();
      for (const site of sites) {
        const known = left.get(site.id);
        // A site that was moved or renamed gets a new marker; its old one remains in `left` and
        // goes with the others.
        if (!known || !isSamePlace(known.site, site)) {
          added.push(add(site));
          continue;
        }
        const { marker } = known;
        left.delete(site.id);
        markers.set(site.id, { site, marker });
        if (known.site.color === site.color) continue;
        // Set before `setIcon`, which writes the text to the picture as it draws it anew.
        marker.options.alt = describe(site);
        recoloured.push(marker.setIcon(markerIcons[site.color]));
      }
      clusters.removeLayers([...left.values()].map(({ marker }) => marker));
      clusters.addLayers(added);
      // Clusters read the colour from their markers' icons and do not notice by themselves that
      // one was exchanged.
      if (recoloured.length > 0) clusters.refreshClusters(recoloured);
    },
  };
}
