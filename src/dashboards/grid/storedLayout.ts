import { $localStorage } from '@/platform/localStorage';

/** Where a tile stands, in columns and rows. */
export interface Tile {
  /** The id of its table. */
  i: string;
  x: number;
  y: number;
  w: number;
  h: number;
}

export const COLUMNS = 4;
const LIMITS = { minW: 1, maxW: COLUMNS, minH: 1 };

export const layoutEntry = (dashboardId: number) => `tarvex.dashboard.${dashboardId}.layout`;

const isTile = (tile: unknown): tile is Tile => {
  const { i, x, y, w, h } = Object(tile) as Tile;
  return typeof i === 'string' && [x, y, w, h].every(Number.isInteger);
};

/** As it was left on this computer; tables that came since stand below, as wide as the dashboard. */
export function layoutOf(dashboardId: number, widgetIds: readonly number[]) {
  const stored = $localStorage.getObject<unknown>(layoutEntry(dashboardId), [], true);
  const tiles = (Array.isArray(stored) ? stored : []).filter(isTile);
  let bottom = Math.max(0, ...tiles.map(({ y, h }) => y + h));
  return widgetIds.map((id) => {
    const known = tiles.find(({ i }) => i === String(id));
    const { x, y, w, h } = known ?? { x: 0, y: bottom, w: COLUMNS, h: 2 };
    if (!known) bottom += h;
    return { i: String(id), x, y, w, h, ...LIMITS };
  });
}

export const storeLayout = (dashboardId: number, tiles: readonly Tile[]): void =>
  $localStorage.setObject(layoutEntry(dashboardId), tiles, true);
