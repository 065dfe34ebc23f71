/*
 * Sets up the general sorted list for sites: what to sort by, how to search and how high a row is.
 * The caller decides what stands in a row, so the same list serves sites to tick and sites to take
 * off.
 */
import type { ReactNode } from 'react';
import { translate } from './boards.texts';
import { BY_NAME, type ListedSite, orderKey, shownSites } from './listedSites';
import { SortedList } from './SortedList';

interface SiteListProps {
  system: string;
  /**
   * Goes into the storage key together with the system, which tells the two lists apart there.
   */
  list: 'boardAgents' | 'agents';
  title: string;
  sites: readonly ListedSite[];
  /** Stands where there are none. */
  empty: string;
  children: (site: ListedSite) => ReactNode;
}

/** Sites to search and sort; what can be done with each stands in its row. */
export const SiteList = ({ system, list, title, sites, empty, children }: SiteListProps) => (
  <SortedList
    title={title}
    count={sites.length}
    storageKey={orderKey(system, list)}
    firstOrder={BY_NAME}
    sortOptions={[
      { property: 'display_name', name: translate('BOARDS.BY_NAME') },
      { property: 'creation_time', name: translate('BOARDS.BY_AGE') },
    ]}
    searchPlaceholder={translate('BOARDS.SEARCH_SITES')}
    find={(text, order) => shownSites(sites, text, order)}
    keyOf={({ id }) => id}
    rowHeight={40}
    empty={empty}
  >
    {children}
  </SortedList>
);
