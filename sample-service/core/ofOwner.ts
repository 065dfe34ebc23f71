import { OWNER_ID } from '../accounts/people';
import { LazyMap } from './LazyMap';

/** By company, then by id: only the owner's has set anything up. */
export const ofOwner = <Row extends { id: number }>(rows: readonly Row[]) =>
  new LazyMap((companyId: number) => {
    const own = companyId === OWNER_ID ? rows : [];
    return new Map(own.map((row) => [row.id, structuredClone(row)]));
  });
