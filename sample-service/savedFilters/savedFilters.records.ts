/*
 * Makes the saved filters that an account starts with. Short templates are listed first, some
 * written out and some built from runs of site and device ids. The factory at the end picks the
 * templates for an account, copies them and fills in ids, owner and times. The result is a map by
 * id, which the routes change and searches read.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { ago } from '../core/time';
import { deviceAt } from '../devices/deviceIds';
import type { Condition, Sorting } from '../search/select';
import { HARBOUR_CLINIC as FIRST_SITE } from '../sites/harbourClinic';

/** A selection of sites or devices under a name. */
export interface SavedFilter {
  id: number;
  user_id: number;
  entity_name: 'AGENT' | 'DEVICE';
  name: string;
  /** "HIDDEN" ones belong to one table of a dashboard. */
  visibility: 'VISIBLE' | 'HIDDEN' | 'BUILT_IN';
  /**
   * withSavedRule appends these groups to those of a search, and uses a single empty group to
   * select nothing.
   */
  rule_filter: { fields?: Condition[][]; text_match?: string | null };
  rule_sort: Sorting[];
  rule_size: number | null;
  creation_time: string;
  last_update: string;
}

declare module '../core/records' {
  interface Records {
    /** By account, then by id. */
    savedFilters: LazyMap<number, Map<number, SavedFilter>>;
  }
}

/**
 * A template holds just what differs between filters. One without a visibility becomes 'VISIBLE',
 * because the factory sets that before it spreads the template; a visibility given here wins.
 */
type Saved = Pick<SavedFilter, 'name' | 'entity_name'> & {
  visibility?: SavedFilter['visibility'];
  fields: Condition[][];
};

const BUILT_IN: Saved[] = [
  {
    name: 'Important devices',
    entity_name: 'DEVICE',
    visibility: 'BUILT_IN',
    fields: [[{ field: 'importance', values: ['VITAL'] }]],
  },
];

/** No shared alert has this id any more. */
const DELETED_ALERT = 950;

const OWN: Saved[] = [
  {
    name: 'Offline bakeries',
    entity_name: 'AGENT',
    fields: [
      [{ field: 'status.value', values: ['OFFLINE'] }],
      [{ field: 'organization.name', values: ['Bakeries'] }],
    ],
  },
  {
    name: 'Sites of the night shift',
    entity_name: 'AGENT',
    // The colleague has left since.
    fields: [[{ field: 'keeper.name', values: ['greta@sample.test'] }]],
  },
  {
    name: 'Told by text message',
    entity_name: 'AGENT',
    fields: [[{ field: 'event_profile_ids', values: [DELETED_ALERT] }]],
  },
  {
    name: 'Switches that are offline',
    entity_name: 'DEVICE',
    fields: [[{ field: 'status', values: ['OFFLINE'] }], [{ field: 'type.id', values: [3, 4] }]],
  },
  {
    name: 'Cameras with a text message',
    entity_name: 'DEVICE',
    fields: [
      [{ field: 'type.id', values: [50] }],
      [{ field: 'event_profile_ids', values: [DELETED_ALERT] }],
    ],
  },
];

/**
 * One condition lists all the ids, so the selection is fixed and doesn't follow later changes of
 * the devices or sites.
 */
const handPicked = (entity_name: Saved['entity_name'], values: number[]): Saved => ({
  name: 'HIDDEN',
  visibility: 'HIDDEN',
  entity_name,
  fields: [[{ field: 'id', values, operation: 'MATCH' }]],
});

/**
 * Ids are consecutive: a count of 3 gives FIRST_SITE, FIRST_SITE + 1 and FIRST_SITE + 2.
 */
const sites = (count: number) => Array.from({ length: count }, (_, at) => FIRST_SITE + at);
/** The device at the same place of each site. */
const devicesAt = (place: number, count: number) =>
  sites(count).map((site) => deviceAt(site, place));

/** What tables of dashboards show: sites, their gateways and switches, their servers. */
const OF_TABLES: Saved[] = [
  handPicked('AGENT', sites(24)),
  handPicked('DEVICE', [...devicesAt(0, 6), ...devicesAt(1, 10)]),
  handPicked('DEVICE', devicesAt(3, 6)),
  handPicked('DEVICE', devicesAt(1, 12)),
];

export const records = {
  savedFilters: ({ main, start }: World) =>
    new LazyMap((userId: number) => {
      // The order decides the ids, as they are positions counted from 1: the built-in filter is 1,
      // the own ones are 2 to 6 and those of tables 7 to 10. A template put in between shifts all
      // that follow, and a widget that names a filter by id would then show another. Other
      // accounts, and the owner in a demo, get the built-in one alone.
      const saved =
        userId === main.ownerId && !main.isDemo ? [...BUILT_IN, ...OWN, ...OF_TABLES] : BUILT_IN;
      const time = ago(start, 40, 'days');
      // Templates are constants shared by all accounts, so their fields are cloned; otherwise a
      // change inside one account's rule would show up in the others.
      return new Map(
        saved.map(({ fields, ...rest }, index): [number, SavedFilter] => [
          index + 1,
          {
            visibility: 'VISIBLE',
            ...structuredClone(rest),
            id: index + 1,
            user_id: userId,
            rule_filter: { fields: structuredClone(fields) },
            rule_sort: [],
            rule_size: null,
            creation_time: time,
            last_update: time,
          },
        ]),
      );
    }),
};
