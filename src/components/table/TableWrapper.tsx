import { Table, type TableProps } from '@/kit/table/Table';

/** The table of every screen: how to declare its columns stands in `kit/table/column.ts`. */
export function TableWrapper<Row extends object>(props: TableProps<Row>) {
  return <Table {...props} />;
}
