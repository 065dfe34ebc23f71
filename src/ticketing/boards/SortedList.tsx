/*
 * Holds the search text and the order of a list, passes both to `find` at each render and draws
 * what comes back as virtual rows. What counts as found and how rows are sorted is up to the
 * caller. The order starts from what is stored under the key, or from `firstOrder`.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { figure } from '@/platform/figures';
import { translate } from './boards.texts';
import { type Order, storedOrder } from './listedSites';
import { SortButton } from './SortButton';

interface SortedListProps<Row> {
  title: string;
  /**
   * The number before any search. At 8 with nothing found the title still says 8 and the text
   * speaks of the search; at 0 `empty` stands there instead.
   */
  count: number;
  storageKey: string;
  /** Until somebody chooses another one. */
  firstOrder: Order;
  sortOptions: ComponentProps<typeof SortButton>['options'];
  searchPlaceholder: string;
  /** Those that a text finds, in an order. */
  find: (text: string, order: Order) => readonly Row[];
  keyOf: (row: Row) => string | number;
  rowHeight: number;
  /** Stands where there are none at all. */
  empty?: string;
  children: (row: Row) => ReactNode;
}

/** A list to search and sort, under its title. */
export function SortedList<Row>({
  title,
  count,
  storageKey,
  firstOrder,
  sortOptions,
  searchPlaceholder,
  find,
  keyOf,
  rowHeight,
  empty = translate('BOARDS.NOTHING_FOUND'),
  children,
}: SortedListProps<Row>) {
  // Lives in this component, so a new `key` given from outside clears the search.
  const [text, setText] = useState('');
  // Read on mounting alone; a list for another storage key has to be mounted anew to get its
  // order.
  const [order, setOrder] = useState(() => storedOrder(storageKey, firstOrder));
  const shown = find(text, order);
  // The rows' `question` is a plain string such as "mill display_name false". It changes with the
  // text, the property or the direction, and stays equal over other renders.
  return (
    <section className="tvx-board-list" aria-label={title}>
      <header>
        <h3>{title}</h3>
        <small className="tvx-board-list__count">{figure(count)}</small>
        <SortButton
          storageKey={storageKey}
          options={sortOptions}
          order={order}
          onChange={setOrder}
        />
      </header>
      <SearchInputBox
        searchText={text}
        found={shown.length}
        onSearch={setText}
        placeholder={searchPlaceholder}
      />
      {shown.length > 0 ? (
        <VirtualRows
          aria-label={title}
          rows={shown}
          question={`${text} ${order.orderBy} ${order.reverse}`}
          keyOf={keyOf}
          heightOf={() => rowHeight}
        >
          {children}
        </VirtualRows>
      ) : (
        <p>{count === 0 ? empty : translate('BOARDS.NOTHING_FOUND')}</p>
      )}
    </section>
  );
}
