/*
 * Turns a table read by a script into the rows and columns of the common variable table and names
 * its export after device, script and table.
 */
import { useMemo } from 'react';
import { VariableTable } from '@/components/variables/VariableTable';
import type { ReadTable } from '@/requests/scripts/scriptRecords';
import { translate } from '../../scripts.texts';
import { columnsOf, rowsOf } from './readTable';
import { useReadingDevice } from './useReadingDevice';

interface TableDriverProps {
  table: ReadTable;
  driverName: string;
}

/** A table that a script has filled. */
export function TableDriver({ table, driverName }: TableDriverProps) {
  const { deviceId, siteId, fileName } = useReadingDevice();
  // Built again only when another table object comes in, not on every draw.
  const columns = useMemo(() => columnsOf(table), [table]);
  // The device id goes into the rows, so another device means new rows for the same table.
  const rows = useMemo(() => rowsOf(table, deviceId), [table, deviceId]);
  // Comes after the hooks, which have to run on each draw; the variable table needs a site.
  if (siteId === undefined) return null;
  return (
    <VariableTable
      siteId={siteId}
      deviceId={deviceId}
      title={table.label}
      owner={driverName}
      testId="variables-group-table"
      rows={rows}
      columns={columns}
      empty={translate('DEVICE.DETAILS.DRIVER.NO_VARIABLES_DATA')}
      fileName={`${fileName}_${driverName}_${table.label}`}
    />
  );
}
