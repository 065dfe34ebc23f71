import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';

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
    /** By site: the group of a device. */
    groupMembers: LazyMap<number, Map<number, number>>;
    /** JPEG as base64, by group. */
    groupPictures: Map<number, string>;
  }
}

const GROUPS: Group[] = [
  { id: 1, name: 'Family', type: 'FAMILY' },
  { id: 2, name: 'Others', type: 'OTHER' },
  { id: 3, name: 'Archive', type: 'ARCHIVE' },
  { id: 4, name: 'Noor', type: 'PERSON' },
];
/** Of the first devices of a site; nobody has sorted the rest yet. */
const GROUPED = [1, 1, 4, 2, 4, 1];

export const records = {
  groups: () => new LazyMap(() => new Map(GROUPS.map((group) => [group.id, { ...group }]))),
  groupMembers: ({ records: { devices } }: World) =>
    new LazyMap((siteId: number) => {
      const ids = [...devices.of(siteId).keys()];
      return new Map(
        GROUPED.flatMap((group, index): [number, number][] =>
          ids[index] === undefined ? [] : [[ids[index], group]],
        ),
      );
    }),
  groupPictures: () => new Map<number, string>(),
};
