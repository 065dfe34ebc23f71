import { control, type Map as LeafletMap, type MapOptions, polygon, tileLayer } from 'leaflet';
import world from 'world-atlas/countries-50m.json?url';
import { logFailure } from '@/api/failure';
import { settings } from '@/platform/settings';
import { countryOutlines } from './countryOutlines';

const { MAP_TILES_URL: tiles, MAP_TILES_ATTRIBUTION: attribution } = settings;

/** Outlines show no more from nearby; the pictures of a tile server are sharp at whole steps only. */
export const zoomLevels: MapOptions = tiles
  ? { zoomSnap: 1, minZoom: 2, maxZoom: 18 }
  : { zoomSnap: 0.25, minZoom: 1, maxZoom: 12 };

/** Draws what lies below the markers: pictures of a tile server, or else the outlines of countries. */
export async function drawGround(map: LeafletMap, lifetime: AbortSignal): Promise<void> {
  if (tiles) {
    tileLayer(tiles, { attribution, maxZoom: zoomLevels.maxZoom }).addTo(map);
    control.attribution({ prefix: false }).addTo(map);
    return;
  }
  try {
    const answer = await fetch(world, { signal: lifetime });
    if (!answer.ok) throw new Error(`No answer but ${answer.status}`);
    const land = countryOutlines(await answer.json());
    if (lifetime.aborted) return;
    polygon(land, { className: 'tvx-sites-map__land', interactive: false }).addTo(map);
  } catch (error) {
    // The markers stand at their places without it.
    logFailure('The map has no outlines', error);
  }
}
