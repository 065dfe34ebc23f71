import { control, type Map as LeafletMap, type MapOptions, tileLayer } from 'leaflet';
import { logFailure } from '@/api/failure';
import { settings } from '@/platform/settings';
import { drawOutlines } from './drawOutlines';

const { MAP_TILES_URL: tiles, MAP_TILES_ATTRIBUTION: attribution } = settings;

/** Outlines show no more from nearby; the pictures of a tile server are sharp at whole steps only. */
export const zoomLevels: MapOptions = tiles
  ? { zoomSnap: 1, minZoom: 2, maxZoom: 18 }
  : { zoomSnap: 0.25, minZoom: 1, maxZoom: 12 };

/** Draws what lies below the markers: pictures of a tile server, or else the outlines of countries. */
export function drawGround(map: LeafletMap, lifetime: AbortSignal): void {
  if (tiles) {
    tileLayer(tiles, { attribution, maxZoom: zoomLevels.maxZoom }).addTo(map);
    control.attribution({ prefix: false }).addTo(map);
    return;
  }
  // The markers stand at their places without it.
  drawOutlines(map, lifetime).catch((error) => logFailure('The map has no outlines', error));
}
