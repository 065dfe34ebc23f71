import type { Arrangement, Point } from './arrangement';

/** The next arrangement, moved so that one node stays where it was and the rest grows around it. */
export function keepPlace(
  anchor: string,
  before: Arrangement | undefined,
  next: Arrangement,
): Arrangement {
  const [from, to] = [next.places[anchor], before?.places[anchor]];
  if (!from || !to) return next;
  const move = ({ x, y }: Point): Point => ({ x: x + to.x - from.x, y: y + to.y - from.y });
  return {
    places: mapValues(next.places, move),
    corners: mapValues(next.corners, (points) => points.map(move)),
  };
}

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));
