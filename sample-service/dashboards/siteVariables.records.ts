/*
 * Gives every site thirteen measured values of its line and network, and finds them again by id.
 * What a line is like is drawn once when readVariables builds the site's list; the values
 * themselves are not stored but worked out from the timeline for the moment asked. The ids carry
 * the site's number, which lets findSiteVariable get from an id to the site without a search. The
 * variables of dhcpRequests share the same range of ids.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { SPEED_TEST_EVERY, speedAt } from '../networks/speedTests';
import type { Measure } from '../timeline/measures';
import { READ_EVERY } from '../variables/reading';
import type { Variable } from '../variables/variables.records';

/** A value that the collector has measured on the line or the network of its site. */
export type SiteVariable = Variable & { label: string };

/**
 * Makes the map known to the type of world.records; the map itself is created by the records
 * export at the end.
 */
declare module '../core/records' {
  interface Records {
    /** By site. */
    siteVariables: LazyMap<number, readonly SiteVariable[]>;
  }
}

/** Above those of all devices, below those of scripts. */
const FIRST_ID = 5e12;
/**
 * The site's own variables take places 0 to 12. The request rate is at 9, and dhcpRequests adds 20
 * and up to 4 to its id, which gives 29 to 33. Anything new must avoid these and stay below 100,
 * where the next site begins.
 */
const IDS_OF_A_SITE = 100;
/**
 * Exclusive: the first id that no longer belongs here.
 */
const LAST_ID = 1e13;

/** Milliseconds that a line gets slower under load: from a fine one to one that is of no use. */
const SLOWDOWNS = [3, 4, 12, 14, 22, 38, 45, 90, 130, 260, 430] as const;

type Read = (at: number) => string;

const measured = (
  [lowest, highest]: readonly [number, number],
  digits = 0,
): { low: number; high: number; digits: number } => ({ low: lowest, high: highest, digits });

/** What is measured on each line, for one that slows down by so many milliseconds. */
const figures = (slowdown: number) => ({
  bufferbloat: measured([slowdown * 0.9, slowdown * 1.2]),
  'unloaded-latency': measured([6, 18], 1),
  'loaded-latency-download': measured([6 + slowdown, 18 + slowdown], 1),
  'loaded-latency-upload': measured([8 + slowdown, 24 + slowdown], 1),
  'unloaded-packet-loss': measured([0, slowdown / 200], 1),
  'loaded-packet-loss': measured([0, slowdown / 40], 1),
  'unloaded-jitter': measured([0.3, 2], 1),
  'loaded-jitter-download': measured([1, 2 + slowdown / 8], 1),
  'loaded-jitter-upload': measured([1, 2 + slowdown / 6], 1),
  'dhcp/request-rate': measured([2, 60]),
});

/**
 * The keys are the names used in figures. A figure without an entry is shown under its bare name.
 */
const LABELS: Record<string, string> = {
  bufferbloat: 'Latency under load',
  'unloaded-latency': 'Latency at rest',
  'loaded-latency-download': 'Latency while downloading',
  'loaded-latency-upload': 'Latency while uploading',
  'unloaded-packet-loss': 'Loss at rest',
  'loaded-packet-loss': 'Loss under load',
  'unloaded-jitter': 'Jitter at rest',
  'loaded-jitter-download': 'Jitter while downloading',
  'loaded-jitter-upload': 'Jitter while uploading',
  'dhcp/request-rate': 'DHCP requests',
};

export const IP_CONFLICT = 'agent-network-issues/ip-conflict-status';

const readVariables =
  (world: World) =>
  (siteId: number): readonly SiteVariable[] => {
    const site = world.records.sites.get(siteId);
    // Ids come from outside through findSiteVariable, so a site that does not exist is met here
    // and simply has no variables.
    if (!site) return [];
    const { timeline } = world.records;
    const own = world.random(`line of ${siteId}`);
    // One draw shapes the load figures together, so they fit each other: 130 gives a bufferbloat
    // of 117 to 156 and a loss under load of up to 3.25.
    const slowdown = own.pick(SLOWDOWNS);
    const hasConflict = own.chance(0.12);
    // Rounds the last contact down to a whole reading interval, so value and time stay the same
    // between readings. With a step of 60000, 1234567 becomes 1200000.
    const lastRead = () => {
      const at = timeline.lastHeardOf(site);
      return at - (at % READ_EVERY);
    };

    const variable = (place: number, path: string, label: string, read: Read): SiteVariable => ({
      id: FIRST_ID + siteId * IDS_OF_A_SITE + place,
      path,
      label,
      metric: path.split('/').at(-1) ?? path,
      save_history: path === IP_CONFLICT ? 'ON_CHANGE' : 'ALWAYS',
      // A getter, so each access reads anew. Spreading the variable into another object would
      // freeze the value at that moment.
      get value() {
        return read(lastRead());
      },
      get value_update_time() {
        return new Date(lastRead()).toISOString();
      },
      readableFor: () => world.now() - Date.parse(site.creation_time),
      // Gives null for moments at which the site was not heard, so gaps in the history stay gaps.
      valueAt: (at) => (timeline.isHeard(site, at) ? read(at) : null),
    });

    // The place in figures becomes part of the id, so inserting or reordering figures would give
    // existing variables other ids.
    const lines = Object.entries(figures(slowdown)).map(([name, { low, high, digits }], place) => {
      const measure: Measure = { name, low, high, rhythm: 'WORK' };
      const path = `agent_performance/${name}`;
      return variable(place, path, LABELS[name] ?? name, (at) =>
        (timeline.valueOf(site, measure, at) ?? low).toFixed(digits),
      );
    });
    // A test that measured nothing counts 0.
    const speed =
      (way: 'download' | 'upload'): Read =>
      (at) =>
        String(speedAt(world.records, site, at - (at % (SPEED_TEST_EVERY * 1000)))?.[way] ?? 0);
    // The speeds are taken at the start of the current test interval, so they hold from one test
    // to the next. Its length is in seconds, hence the factor 1000 above.
    const others: [path: string, label: string, read: Read][] = [
      ['agent_performance/speed-test/download', 'Download', speed('download')],
      ['agent_performance/speed-test/upload', 'Upload', speed('upload')],
      [IP_CONFLICT, 'IP conflict', () => (hasConflict ? 'True' : 'False')],
    ];
    // Places go on where the figures end, at 10, 11 and 12, which keeps the ids distinct.
    return [...lines, ...others.map((other, place) => variable(lines.length + place, ...other))];
  };

export function findSiteVariable({ siteVariables, dhcpRequests }: World['records'], id: number) {
  if (id < FIRST_ID || id >= LAST_ID) return undefined;
  // 5000000004229 lies 4229 above the first id, which gives site 42 and place 29, a device's share
  // of the DHCP requests. The site's own list is searched first, then that of the requests.
  const siteId = Math.floor((id - FIRST_ID) / IDS_OF_A_SITE);
  const variable =
    siteVariables.get(siteId).find((one) => one.id === id) ??
    dhcpRequests.get(siteId).find((one) => one.variable.id === id)?.variable;
  return variable && { siteId, variable };
}

export const records = { siteVariables: (world: World) => new LazyMap(readVariables(world)) };
