/*
 * Draws each table that a script has shown, with its label as the heading. `columnsOf` gives every
 * column three views of a cell: a value to compare, a text, and a drawn label, the last two built
 * from the same `shown`. Rows are known by their place, since nothing in them has to be unique.
 */
import { TableWrapper } from '@/components/table/TableWrapper';
import type { Column } from '@/kit/table/column';
import type { ShownTable } from '@/requests/scripts/scriptRecords';
import { DriverValueLabel, valueText } from './DriverValueLabel';

interface OutcomeTablesProps {
  tables: readonly ShownTable[];
  agentTimezone: string | undefined;
}

export const OutcomeTables = ({ tables, agentTimezone }: OutcomeTablesProps) => (
  <>
    {tables.map((table) => (
      <section key={table.label} data-testid="table-data-table">
        <h3>{table.label}</h3>
        <TableWrapper
          aria-label={table.label}
          columns={columnsOf(table, agentTimezone)}
          data={table.rows.map((row, place) => ({ row, place }))}
          rowId={({ place }) => place}
        />
      </section>
    ))}
  </>
);

interface PlacedRow {
  row: Record<string, string>;
  place: number;
}

function columnsOf(
  { columnHeaders }: ShownTable,
  agentTimezone: string | undefined,
): Column<PlacedRow>[] {
  const taken = new Set<string>();
  return columnHeaders.map(({ id, label, unit }) => {
    const shown = ({ row }: PlacedRow) => ({ value: row[id] ?? '–', label, unit, agentTimezone });
    // Names that differ only in their capitals are two columns all the same.
    const name = label.toLowerCase();
    // With the labels "Name" and "name", the second under the id "c2", the columns become "name"
    // and "name c2".
    const columnId = taken.has(name) ? `${name} ${id}` : name;
    taken.add(columnId);
    return {
      id: columnId,
      title: label,
      // Takes the raw cell and not the dash that stands in for a missing one, which counts as an
      // empty text here.
      value: ({ row }) => asFigure(row[id]),
      text: (one) => valueText(shown(one)),
      cell: (one) => <DriverValueLabel {...shown(one)} />,
    };
  });
}

/** Figures are in order by what they say, not by their letters. */
const asFigure = (value = '') => {
  // `Number('')` is 0, so blanks are ruled out first. "10" becomes 10 and comes after 9, while
  // "Infinity" stays text.
  const isFigure = value.trim() !== '' && Number.isFinite(Number(value));
  return isFigure ? Number(value) : value;
};
