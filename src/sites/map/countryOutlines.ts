import { feature } from 'topojson-client';

type World = Parameters<typeof feature>[0];
type Ring = [latitude: number, longitude: number][];

/**
 * The coasts and borders of each country: for each piece of land its outline and its lakes. They are
 * worked out when asked for, which takes a moment for all of them.
 */
export function countryOutlines(world: World): (() => Ring[][])[] {
  const { countries } = world.objects;
  if (countries?.type !== 'GeometryCollection') return [];
  return countries.geometries.filter(isOnMap).map((country) => () => {
    const land = feature(world, country);
    if (land.type !== 'Feature') return [];
    const { geometry } = land;
    if (geometry.type === 'Polygon') return [geometry.coordinates.map(unwrapped)];
    if (geometry.type !== 'MultiPolygon') return [];
    return geometry.coordinates.map((piece) => piece.map(unwrapped));
  });
}

/** Antarctica lies around the pole, which a flat map doesn't have. */
const isOnMap = ({ properties }: { properties?: { name?: string } | null }): boolean =>
  properties?.name !== 'Antarctica';

/** A coast across the date line goes on beyond 180 degrees, not back around the world. */
function unwrapped(ring: number[][]): Ring {
  let turns = 0;
  let before: number | undefined;
  return ring.map(([longitude = 0, latitude = 0]) => {
    const step = longitude - (before ?? longitude);
    if (Math.abs(step) > 180) turns -= Math.sign(step);
    before = longitude;
    return [latitude, longitude + 360 * turns];
  });
}
