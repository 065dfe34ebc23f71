/*
 * Makes plain records of the account's sites and filters and sorts them for the lists on the board
 * screens. listedSites reads the store and the agent service at the moment of the call, so its
 * result doesn't follow later changes. shownSites narrows those records by a search text and hands
 * them to inOrder, which can sort other things as well. The order that a person picked is kept in
 * local storage under a key of its own for each person, system and list.
 */
import { store } from '@/domain/core/store';
import { selectSiteLabels } from '@/domain/sites/siteLabels';
import { filtersService } from '@/platform/filtersService';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';

export interface ListedSite {
  id: number;
  /** With more, where several have the same. */
  display_name: string;
  creation_time: string;
  /** All that people search it by. */
  searched: string[];
}

export interface Order {
  /**
   * For sites, whatever isn't display_name sorts by creation time.
   */
  orderBy: string;
  reverse: boolean;
}

export const BY_NAME: Order = { orderBy: 'display_name', reverse: false };

/** The sites of the account, as plain values. */
export function listedSites(): ListedSite[] {
  const labels = selectSiteLabels(store.getState());
  // Entries without a site are dropped, as flatMap flattens their empty arrays away.
  return Object.values(inject('agentService').data.agents).flatMap((site) =>
    site
      ? {
          id: site.id,
          display_name: labels[site.id] ?? site.display_name,
          creation_time: site.creation_time ?? '',
          searched: [
            site.display_name,
            site.installation_info?.customer_tag,
            site.installation_info?.email,
            site.licence?.bound_mac_address,
          ].flatMap((text) => text ?? []),
        }
      : [],
  );
}

export function shownSites(sites: readonly ListedSite[], text: string, order: Order): ListedSite[] {
  // Spaces around the text don't count.
  const isFound = filtersService.generateObjectMatchingFunction(text.trim(), ['searched']);
  return inOrder(
    sites.filter((site) => isFound(site)),
    order,
    ({ display_name, creation_time }) =>
      order.orderBy === 'display_name' ? display_name.toLowerCase() : Date.parse(creation_time),
  );
}

/** Ascending, or the other way round as a whole. */
export function inOrder<Thing>(
  things: readonly Thing[],
  { reverse }: Order,
  keyOf: (thing: Thing) => string | number,
): Thing[] {
  // toSorted makes a new array, so the caller's list, which is readonly, keeps its order and the
  // reversal below touches the copy alone.
  const sorted = things.toSorted((a, b) => compare(keyOf(a), keyOf(b)));
  return reverse ? sorted.reverse() : sorted;
}

const compare = (a: string | number, b: string | number): number =>
  typeof a === 'string' && typeof b === 'string' ? a.localeCompare(b) : Number(a) - Number(b);

type List = 'boardAgents' | 'boards' | 'agents';

/** Where each person's order of a list is kept, for each ticket system. */
export const orderKey = (system: string, list: List): string =>
  `tarvex.user${inject('userService').getUser().id}${system}.${list}SortingOption`;

export const storedOrder = (key: string, first: Order): Order =>
  $localStorage.getObject(key, first) ?? first;
