import { type ReactNode, useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { translate } from './boards.texts';
import { BY_NAME, type ListedSite, orderKey, shownSites, storedOrder } from './listedSites';
import { SortButton } from './SortButton';

interface SiteListProps {
  system: string;
  list: 'boardAgents' | 'agents';
  title: string;
  sites: readonly ListedSite[];
  /** Stands where there are none. */
  empty: string;
  children: (site: ListedSite) => ReactNode;
}

/** Sites to search and sort; what can be done with each stands in its row. */
export function SiteList({ system, list, title, sites, empty, children }: SiteListProps) {
  const key = orderKey(system, list);
  const [text, setText] = useState('');
  const [order, setOrder] = useState(() => storedOrder(key, BY_NAME));
  const shown = shownSites(sites, text, order);
  return (
    <section className="tvx-board-list" aria-label={title}>
      <header>
        <h3>{title}</h3>
        <small className="tvx-board-list__count">{sites.length}</small>
        <SortButton
          storageKey={key}
          options={[
            { property: 'display_name', name: translate('BOARDS.BY_NAME') },
            { property: 'creation_time', name: translate('BOARDS.BY_AGE') },
          ]}
          order={order}
          onChange={setOrder}
        />
      </header>
      <SearchInputBox
        searchText={text}
        onSearch={setText}
        placeholder={translate('BOARDS.SEARCH_SITES')}
      />
      {shown.length > 0 ? (
        <VirtualRows
          aria-label={title}
          rows={shown}
          question={`${text} ${order.orderBy} ${order.reverse}`}
          keyOf={({ id }) => id}
          heightOf={() => 40}
        >
          {children}
        </VirtualRows>
      ) : (
        <p>{sites.length === 0 ? empty : translate('BOARDS.NOTHING_FOUND')}</p>
      )}
    </section>
  );
}
