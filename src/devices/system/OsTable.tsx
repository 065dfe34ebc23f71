import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { VariableTable } from '@/components/variables/VariableTable';
import type { VariableColumn } from '@/components/variables/variableColumns';
import { rowsAt } from '@/components/variables/variableRows';
import { ONE_MINUTE } from '@/platform/dates';
import type { TextKey } from '@/platform/texts';
import { deviceVariableTree, type VariableTree } from '@/requests/variables/variableRequests';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { NothingRead } from './NothingRead';
import { isRecentlyUnlocked } from './osManagementMemo';
import { translate } from './system.texts';

export interface OsColumn extends Omit<VariableColumn, 'title'> {
  title: TextKey;
}

interface OsTableProps {
  title: TextKey;
  /** Where the service keeps them. */
  tree: string;
  /** Which of them are the rows. */
  rows: string;
  columns: readonly OsColumn[];
  /** What the name of a downloaded file has between the device and the date. */
  fileName: string;
}

const UNTIL_READ = 10_000;

/** Disks, sensors and whatever else a system tells of. */
export function OsTable({ title, tree, rows: path, columns, fileName }: OsTableProps) {
  const { deviceId } = useDeviceHost();
  const device = useDevice((one) => ({ siteId: one.agent_id, name: one.enriched_name }));
  const { answer, hasFailed, askAgain } = useAnswer(
    device && deviceVariableTree(device.siteId, deviceId, tree),
    { every: (known) => (isAwaited(known) ? UNTIL_READ : 5 * ONE_MINUTE) },
  );
  /** After an unlock the lists of a system come last. */
  function isAwaited(known: VariableTree | undefined): boolean {
    const isEmpty = !known || rowsAt(known, path).length === 0;
    return isEmpty && device !== undefined && isRecentlyUnlocked(device.siteId, deviceId);
  }
  const rows = useMemo(() => answer && rowsAt(answer, path), [answer, path]);
  const named = useMemo(
    () => columns.map((column) => ({ ...column, title: translate(column.title) })),
    [columns],
  );
  if (!device) return null;
  return (
    <VariableTable
      siteId={device.siteId}
      deviceId={deviceId}
      title={translate(title)}
      testId={`os-${fileName}`}
      rows={rows}
      columns={named}
      hasFailed={hasFailed}
      onTryAgain={askAgain}
      empty={<NothingRead />}
      fileName={`${device.name}_${fileName}`}
    />
  );
}
