import { feature } from 'topojson-client';

type World = Parameters<typeof feature>[0];
type Ring = [latitude: number, longitude: number][];

/** The coasts and borders of all countries: for each piece of land its outline and its lakes. */
export function countryOutlines(world: World): Ring[][] {
  const { countries } = world.objects;
  if (countries?.type !== 'GeometryCollection') return [];
  return feature(world, countries).features.flatMap(({ geometry, properties }) => {
    // It lies around the pole, which a flat map doesn't have.
    if (properties?.name === 'Antarctica') return [];
    if (geometry.type === 'Polygon') return [geometry.coordinates.map(unwrapped)];
    if (geometry.type !== 'MultiPolygon') return [];
    return geometry.coordinates.map((piece) => piece.map(unwrapped));
  });
}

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
