import type { VariableRow } from '@/components/variables/variableRows';
import './system.texts';
import { type OsColumn, OsTable } from './OsTable';

/** A sensor tells what it measures, but not in which unit. */
const units: Record<string, string> = {
  temperature: 'C',
  fan: 'RPM',
  voltage: 'V',
  current: 'A',
  power: 'W',
};
const unitOf = ({ cells }: VariableRow) => units[cells.type?.value?.toLowerCase() ?? ''];

const columns: OsColumn[] = [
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
