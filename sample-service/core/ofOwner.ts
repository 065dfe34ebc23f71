import { LazyMap } from './LazyMap';
import type { World } from './records';

/** By company, then by id: only the owner's has set anything up. */
export const ofOwner = <Row extends { id: number }>({ main }: World, rows: readonly Row[]) =>
  new LazyMap((companyId: number) => {
    const present = main.isDemo ? rows.slice(0, A_FEW).map(withoutOddities) : rows;
    const own = companyId === main.ownerId ? present : [];
    return new Map(own.map((row) => [row.id, structuredClone(row)]));
  });

const A_FEW = 6;

/** Visitors of the demo are no test of how markup in names is treated. */
const withoutOddities = <Row>(row: Row): Row =>
  JSON.parse(
    JSON.stringify(row)
      .replace(/<\/?\w>/g, '')
      .replace('owner@', 'demo@'),
  );
