import { LazyMap } from '../core/LazyMap';

/** Devices that belong together, in the partner editions. */
export interface Group {
  id: number;
  name: string;
  type: 'FAMILY' | 'OTHER' | 'ARCHIVE' | 'PERSON';
}

declare module '../core/records' {
  interface Records {
    /** By account, then by id. */
    groups: LazyMap<number, Map<number, Group>>;
  }
}

const GROUPS: Group[] = [
  { id: 1, name: 'Family', type: 'FAMILY' },
  { id: 2, name: 'Others', type: 'OTHER' },
  { id: 3, name: 'Archive', type: 'ARCHIVE' },
  { id: 4, name: 'Noor', type: 'PERSON' },
];

export const records = {
  groups: () => new LazyMap(() => new Map(GROUPS.map((group) => [group.id, { ...group }]))),
};
