import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';

interface Tag {
  name: string;
  value?: string;
}

declare module '../core/records' {
  interface Records {
    /** By site, then by device. */
    tags: LazyMap<number, Map<number, Tag[]>>;
  }
}

const EVERY = 7;

/** Somebody has picked a few favourites on every site. */
export const records = {
  tags: ({ records: { devices } }: World) =>
    new LazyMap((siteId: number) => {
      const ids = [...devices.of(siteId).keys()].filter((_, index) => index % EVERY === 0);
      return new Map(ids.slice(0, 5).map((id): [number, Tag[]] => [id, [{ name: 'favourite' }]]));
    }),
};
