/*
 * Shows the readings of one script: its single values, its table, both, or a sentence saying that
 * there are none. The two parts are judged separately, so either can be missing without hiding the
 * other.
 */
import type { ScriptReadings } from '@/requests/scripts/scriptRecords';
import { translate } from '../../scripts.texts';
import { ScalarDriverTable } from './ScalarDriverTable';
import { TableDriver } from './TableDriver';
import './DriverVariablesView.css';

interface DriverVariablesViewProps {
  driverData: ScriptReadings | undefined;
  /** It may have had values before. */
  hasStopped: boolean;
}

/** What a script has read on the device of this screen. */
export function DriverVariablesView({ driverData, hasStopped }: DriverVariablesViewProps) {
  // Readings that are undefined count as empty, the same as an answer without values.
  const { variables, table, driver_info } = driverData ?? {};
  const driverName = driver_info?.driverName ?? '';
  // Judged by the columns and not by the rows: a table with columns but no rows is still drawn and
  // shows its own empty text.
  const hasTable = Boolean(table?.columnHeaders?.length);
  if (!variables?.length && !hasTable) {
    return (
      <p className="tvx-script-readings__empty">
        {translate(
          hasStopped ? 'SCRIPTS.NO_VALUES_NOW' : 'DEVICE.DETAILS.DRIVER.NO_VARIABLES_DATA',
        )}
      </p>
    );
  }
  return (
    <div data-testid="variables-table-view" className="tvx-script-readings">
      {variables && variables.length > 0 && (
        <ScalarDriverTable variables={variables} driverName={driverName} />
      )}
      {table && hasTable && <TableDriver key={table.label} table={table} driverName={driverName} />}
    </div>
  );
}
