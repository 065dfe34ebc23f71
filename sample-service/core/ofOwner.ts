import { LazyMap } from './LazyMap';
import type { World } from './records';

/** By company, then by id: only the owner's has set anything up. */
export const ofOwner = <Row extends { id: number }>({ main }: World, rows: readonly Row[]) =>
  new LazyMap((companyId: number) => {
    const own = companyId === main.ownerId ? rows : [];
    return new Map(own.map((row) => [row.id, structuredClone(row)]));
  });
