export interface Point {
  x: number;
  y: number;
}

/** What decides how a graph is arranged. */
export interface Shape {
  nodes: string[];
  edges: { id: string; source: string; target: string }[];
}

/** Where everything stands: nodes by the middle of their icon, links by the corners on their way. */
export interface Arrangement {
  places: Record<string, Point>;
  corners: Record<string, Point[]>;
}

/** Room for an icon and the words below it. */
export const CELL = { width: 152, height: 122 };
/** From the top of a cell to the middle of its icon. */
export const ICON_MIDDLE = 20;
export const BETWEEN_ROWS = 26;

/** All that stands around these icons, with their words. */
export function boundsOf(icons: readonly Point[]) {
  const [xs, ys] = [icons.map(({ x }) => x), icons.map(({ y }) => y)];
  const left = Math.min(...xs) - CELL.width / 2;
  const top = Math.min(...ys) - ICON_MIDDLE;
  return {
    left,
    top,
    width: Math.max(...xs) + CELL.width / 2 - left,
    height: Math.max(...ys) - ICON_MIDDLE + CELL.height - top,
  };
}
