import { type LatLngBounds, latLngBounds } from 'leaflet';
import type { MapSite } from './siteMarkers';

/** So few are all shown, however far apart they are. */
const FEW = 50;

/** The part of the world to look at first: a few far-off sites must not shrink all others to a dot. */
export function sitesBounds(sites: readonly MapSite[]): LatLngBounds {
  return latLngBounds(
    (sites.length < FEW ? sites : nearest(sites)).map((site) => [site.latitude, site.longitude]),
  );
}

function nearest(sites: readonly MapSite[]): MapSite[] {
  const latitude = middle(sites.map((site) => site.latitude));
  const longitude = middle(sites.map((site) => site.longitude));
  return sites
    .map((site) => ({
      site,
      distance: Math.hypot(site.latitude - latitude, site.longitude - longitude),
    }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, Math.ceil(sites.length * 0.8))
    .map(({ site }) => site);
}

function middle(values: number[]): number {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}
