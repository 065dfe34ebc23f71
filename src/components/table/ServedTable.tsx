import { useRef, useState } from 'react';
import { Card } from '@/kit/Card';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import type { Column, ColumnFilter } from '@/kit/table/column';
import type { TableProps } from '@/kit/table/TableProps';
import { translate } from '@/kit/table/table.texts';
import type { Condition } from '@/requests/search/condition';
import { OutcomeCard } from '../outcome/OutcomeCard';
import { WithOutcome } from '../outcome/WithOutcome';
import { useFindKeys } from '../useFindKeys';
import { ListPages } from './ListPages';
import { TableWrapper } from './TableWrapper';
import { useKnownRules } from './useKnownRules';
import { useRestingView } from './useRestingView';
import type { ServedList } from './useServedList';
import './ServedTable.css';

/**
 * A column that the service has no field to sort by says `sort: false`. One with a filter lists its
 * choices itself: those of a page are not all.
 */
export interface ServedColumn<Row> extends Column<Row> {
  sort?: false | undefined;
  /** Fields that the service sorts by in place of the `id`; with a minus, the other way round. */
  sortFields?: readonly string[] | undefined;
  filter?: Exclude<ColumnFilter<Row>, 'choice'> | undefined;
  /**
   * What the service is asked for when people filter by this value: every group must hold, and of a group
   * one condition. Without it, the field named by the `id` equals what was chosen.
   */
  toRule?(value: unknown): Condition[][];
}

/** What people may do with the table and how it looks; the rows and all about them come with `list`. */
type Arrangement =
  | 'aria-label'
  | 'isDense'
  | 'empty'
  | 'notFound'
  | 'exportFileName'
  | 'getExportFileBlob'
  | 'hasMultiSort'
  | 'actions'
  | 'tools'
  | 'columnActions'
  | 'onColumnsChange'
  | 'openRow'
  | 'onCellClick'
  | 'onTick';

interface ServedTableProps<Row extends object> extends Pick<TableProps<Row>, Arrangement> {
  /** From `useServedList`. */
  list: ServedList<Row>;
  columns: readonly ServedColumn<Row>[];
  /** What the search field says; `false` leaves it out. */
  search?: string | false;
}

/** The table of a list that the service searches, with its search field and its pages. */
export function ServedTable<Row extends object>({
  list,
  search = translate('TABLE.SEARCH'),
  actions,
  tools,
  empty,
  notFound,
  ...props
}: ServedTableProps<Row>) {
  const { shown, choose, goTo } = useRestingView(list);
  const searchField = useRef<HTMLInputElement>(null);
  useFindKeys(searchField);
  useKnownRules(list, props.columns);
  // The former rows stay where they are until the others come.
  const question = JSON.stringify(list.view);
  const [answered, setAnswered] = useState(question);
  if (answered !== question && !list.isBusy) setAnswered(question);

  const nothingFound = list.view.text && list.count === 0 && (
    <Placeholder iconName="search" title={translate('TABLE.NOT_FOUND', { text: list.view.text })} />
  );

  return (
    <WithOutcome>
      <Card className="tvx-served-table">
        <OutcomeCard />
        <TableWrapper
          {...props}
          isServed
          data={list.rows}
          rowId={list.rowId}
          count={list.count}
          question={answered}
          isBusy={list.isBusy}
          hasFailed={list.hasFailed}
          onTryAgain={list.askAgain}
          filters={shown.filters}
          onFiltersChange={(filters) => choose({ filters })}
          sortBy={shown.sortBy}
          onSortByChange={(sortBy) => choose({ sortBy })}
          selected={actions ? list.selected : undefined}
          onSelect={list.select}
          actions={actions}
          empty={nothingFound || empty}
          notFound={notFound || nothingFound}
          tools={
            <>
              {search !== false && (
                <SearchInput
                  ref={searchField}
                  placeholder={search}
                  value={shown.text}
                  debounceTimeout={0}
                  onChange={(text) => choose({ text })}
                />
              )}
              {tools}
            </>
          }
        />
        {list.pageCount > 1 && (
          <ListPages count={list.pageCount} page={list.view.page} onChange={goTo} />
        )}
      </Card>
    </WithOutcome>
  );
}
