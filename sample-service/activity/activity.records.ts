import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { Site } from '../sites/sites.records';
import { storyOf } from './story';

declare module '../core/records' {
  interface Records {
    activity: ActivityLog;
  }
}

/** Something that a person did on a site, or a note about it. */
export interface Activity {
  /** Who, by the name that others know. */
  user: string;
  type: string;
  subtype?: string;
  /** Milliseconds since 1970; of a note it is also the id. */
  timestamp: number;
  description: string;
  device_id?: number;
}

interface ActivityLog {
  of(site: Site): readonly Activity[];
  /** Gives back its time, which no other entry of the site has. */
  add(site: Site, activity: Omit<Activity, 'timestamp'> & { timestamp?: number }): number;
  /** False when there is no such note. */
  deleteNote(site: Site, timestamp: number): boolean;
}

const KEPT = 14 * 24 * 3_600_000;

/** What colleagues do about the outages of a site is added as time goes by. */
function createActivityLog(world: World): ActivityLog {
  const logs = new LazyMap((_siteId: number) => ({
    entries: [] as Activity[],
    until: world.start - KEPT,
  }));
  const entriesOf = (site: Site) => {
    const log = logs.get(site.id);
    const period = { from: log.until, to: world.isCalm ? world.start : world.now() };
    if (period.to > period.from) log.entries.push(...storyOf(world, site, period));
    log.until = period.to;
    return log.entries;
  };

  return {
    of: entriesOf,
    add(site, { timestamp = world.now(), ...activity }) {
      const entries = entriesOf(site);
      let free = timestamp;
      while (entries.some((entry) => entry.timestamp === free)) free++;
      entries.push({ ...activity, timestamp: free });
      return free;
    },
    deleteNote(site, timestamp) {
      const entries = entriesOf(site);
      const index = entries.findIndex(
        (entry) => entry.type === 'note' && entry.timestamp === timestamp,
      );
      if (index >= 0) entries.splice(index, 1);
      return index >= 0;
    },
  };
}

export const records = { activity: createActivityLog };
