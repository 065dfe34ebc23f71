import { useRef } from 'react';
import { Table } from '@/kit/table/Table';
import type { TableProps } from '@/kit/table/TableProps';
import { injectOptional } from '@/platform/injector';
import { isOutOfReach } from './isOutOfReach';
import { trackSorting } from './trackSorting';

type TableWrapperProps<Row extends object> = Omit<TableProps<Row>, 'isDragEnabled' | 'isDimmed'>;

/**
 * The table of every screen; `kit/table/column.ts` tells how to declare its columns. Everybody but a
 * minion may drag them to another place. Sites and devices that are offline are grey.
 */
export function TableWrapper<Row extends object>({
  onSortByChange,
  ...props
}: TableWrapperProps<Row>) {
  const sortBy = useRef(props.initialSortBy ?? []);
  return (
    <Table
      {...props}
      isDimmed={isOutOfReach}
      isDragEnabled={!injectOptional('userService')?.getUser().isMinion()}
      onSortByChange={(next) => {
        trackSorting(props.sortBy ?? sortBy.current, next);
        sortBy.current = next;
        onSortByChange?.(next);
      }}
    />
  );
}
