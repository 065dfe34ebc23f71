import type { ReactNode } from 'react';
import { translate } from '@/platform/texts';
import { Button } from '../Button';
import { Placeholder } from '../Placeholder';
import type { Column } from './column';
import type { SortRule } from './useRows';
import { VirtualGrid } from './VirtualGrid';
import './Table.css';

export interface TableProps<Row extends object> {
  /** Names the table to who can't see it. */
  'aria-label': string;
  /** Always the same list, unless columns change: made outside of the component, or in `useMemo`. */
  columns: readonly Column<Row>[];
  /** Absent until the first answer is there. A row that changed is another object. */
  data: readonly Row[] | undefined;
  /** Tells rows apart; their `id`, unless given. */
  rowId?: ((row: Row) => string | number) | undefined;
  initialSortBy?: readonly SortRule[] | undefined;
  /** Shift and a click sort by one more column. */
  hasMultiSort?: boolean | undefined;
  /** Low rows, one line each. */
  isDense?: boolean | undefined;
  /** Stands in place of the table when it has no rows at all. */
  empty?: ReactNode;
  hasFailed?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;
}

/** Rows and columns of anything, of which only those in view are drawn. */
export function Table<Row extends object>(props: TableProps<Row>) {
  const { data, empty, hasFailed, onTryAgain } = props;
  if (hasFailed && !data) {
    return (
      <Placeholder role="alert" iconName="alert" title={translate('TABLE.FAILED')}>
        {onTryAgain && <Button onClick={onTryAgain}>{translate('TABLE.TRY_AGAIN')}</Button>}
      </Placeholder>
    );
  }
  if (data?.length === 0)
    return empty ?? <Placeholder iconName="generic" title={translate('TABLE.EMPTY')} />;
  return <VirtualGrid {...props} />;
}
