import './system.texts';
import { OsTable } from './OsTable';
import type { VariableColumn } from './variableColumns';
import type { VariableRow } from './variableRows';

/** A sensor tells what it measures, but not in which unit. */
const units: Record<string, string> = {
  temperature: 'C',
  fan: 'RPM',
  voltage: 'V',
  current: 'A',
  power: 'W',
};
const unitOf = ({ cells }: VariableRow) => units[cells.type?.value?.toLowerCase() ?? ''];

const columns: VariableColumn[] = [
  { key: 'name', title: 'OS_INFORMATION.NAME', isIdentifier: true, width: 220 },
  { key: 'status', title: 'OS_INFORMATION.STATUS', filter: 'choice' },
  { key: 'reading', title: 'OS_INFORMATION.VALUE', unit: unitOf },
  { key: 'type', title: 'OS_INFORMATION.TYPE', filter: 'choice' },
];

/** What the management board of a server feels. */
export function OsSensorsTable() {
  return (
    <OsTable
      title="OS_INFORMATION.SENSORS"
      tree="system/sensor"
      rows="system/sensor"
      columns={columns}
      fileName="sensors"
    />
  );
}
