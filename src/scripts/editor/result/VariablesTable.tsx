/*
 * Lists the readings of a test in a table with three text-filtered columns: id, name and value.
 * The id and the name are taken from the reading as they are, while the value is also formatted
 * with the agent's time zone. The columns are built anew on each render, so their formatters use
 * the zone that was passed last.
 */
import { TableWrapper } from '@/components/table/TableWrapper';
import type { Column } from '@/kit/table/column';
import type { ScriptRun } from '@/requests/scripts/scriptRecords';
import { translate } from '../../scripts.texts';
import { DriverValueLabel, valueText } from './DriverValueLabel';

/**
 * The list can be absent in a `ScriptRun`, so that case is removed before the type of one entry is
 * taken.
 */
type Shown = NonNullable<ScriptRun['variables']>[number];

interface VariablesTableProps {
  variables: readonly Shown[];
  agentTimezone: string | undefined;
}

export function VariablesTable({ variables, agentTimezone }: VariablesTableProps) {
  const columns: Column<Shown>[] = [
    {
      id: 'id',
      title: translate('SCRIPTS.READING_ID'),
      // This also serves as the row id below, so it has to differ from reading to reading.
      value: ({ uid }) => uid,
      filter: 'text',
      minWidth: 190,
    },
    {
      id: 'name',
      title: translate('NAME'),
      value: ({ label }) => label,
      filter: 'text',
      minWidth: 240,
    },
    {
      id: 'value',
      title: translate('SCRIPTS.VALUE'),
      value: ({ value }) => value,
      // Gets the whole reading and the zone, just as the cell below does. Keep the two inputs
      // alike, or the text and the drawn cell may disagree.
      text: (one) => valueText({ ...one, agentTimezone }),
      cell: (one) => <DriverValueLabel {...one} agentTimezone={agentTimezone} />,
      filter: 'text',
      minWidth: 240,
    },
  ];
  return (
    <div data-testid="variables-table">
      <TableWrapper
        aria-label={translate('SCRIPTS.READINGS')}
        columns={columns}
        data={variables}
        rowId={({ uid }) => uid}
      />
    </div>
  );
}
