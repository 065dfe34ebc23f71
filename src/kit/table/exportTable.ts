import { downloadFileFromBlob } from '@/platform/files';
import { type Column, joined, readOr } from './column';
import { csvFile } from './csv';

/** What a downloaded file is made of. */
interface ExportedTable<Row> {
  columns: readonly Column<Row>[];
  /** The texts of the cells, row by row. */
  data: string[][];
  rows: readonly Row[];
  /** The file's name without its ending. */
  fileName: string;
  fileType: 'csv';
}

/** Without a file nothing is downloaded. */
export type ExportFileBuilder<Row> = (table: ExportedTable<Row>) => Blob | undefined;

/** From left to right: pinned columns stand at the edges. */
const placeOf = ({ pinned }: Pick<Column<never>, 'pinned'>): number =>
  pinned === 'left' ? 0 : pinned === 'right' ? 2 : 1;

/** The columns that hold something, as they stand in the table, and the texts of their cells. */
export function readTable<Row>(columns: readonly Column<Row>[], rows: readonly Row[]) {
  const exported = columns
    .filter((column) => column.value && column.export !== false)
    .toSorted((a, b) => placeOf(a) - placeOf(b));
  if (exported.length === 0) console.warn('No exportable columns are available');
  const data = rows.map((row) =>
    exported.map(({ export: write, value }) =>
      readOr(() => (write ? write(row) : String(joined(value?.(row)) ?? '')), ''),
    ),
  );
  return { columns: exported, data, rows };
}

export function exportTable<Row>(
  table: ReturnType<typeof readTable<Row>>,
  fileName = 'data',
  getExportFileBlob: ExportFileBuilder<Row> = csvFile,
): void {
  const file = getExportFileBlob({ ...table, fileName, fileType: 'csv' });
  if (file) void downloadFileFromBlob([file], file.type, `${fileName}.csv`);
}
