import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { CsvTableBlock } from '@/components/table/CsvTableBlock';
import { TableWrapper } from '@/components/table/TableWrapper';
import { CallToActionContext } from '@/components/variables/callToActionContext';
import { formatInTimezone, fromNow, now, ONE_MINUTE } from '@/platform/dates';
import type { TextKey } from '@/platform/texts';
import { alertedVariables } from '@/requests/alerts/monitoringProfiles';
import { deviceVariableTree } from '@/requests/variables/variableRequests';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { NothingRead } from './NothingRead';
import { translate } from './system.texts';
import { type VariableColumn, variableColumns } from './variableColumns';
import { lastUpdateOf, rowsAt } from './variableRows';

interface OsTableProps {
  title: TextKey;
  /** Where the service keeps them. */
  tree: string;
  /** Which of them are the rows. */
  rows: string;
  columns: readonly VariableColumn[];
  /** What the name of a downloaded file has between the device and the date. */
  fileName: string;
}

const none: number[] = [];
const entity = { entityName: 'DEVICE' } as const;

/** Things that a device tells of, each with the same facts. */
export function OsTable({ title, tree, rows: path, columns, fileName }: OsTableProps) {
  const { deviceId } = useDeviceHost();
  const device = useDevice((one) => ({
    siteId: one.agent_id,
    name: one.enriched_name,
    timezone: one.getAgent()?.timezone,
  }));
  const { siteId = 0, name = '', timezone } = device ?? {};
  const { answer, hasFailed, askAgain } = useAnswer(
    device && deviceVariableTree(siteId, deviceId, tree),
    { every: 5 * ONE_MINUTE },
  );
  const { answer: alertedVariableIds = none } = useAnswer(
    device && alertedVariables(siteId, deviceId),
  );
  const rows = useMemo(() => answer && rowsAt(answer, path), [answer, path]);
  const shownColumns = useMemo(
    () =>
      variableColumns(columns, rows ?? [], {
        siteId,
        formatDate: (time) => formatInTimezone(time, timezone, 'YYYY MMM DD hh:mm A (z)'),
        alertedVariableIds,
      }),
    [columns, rows, siteId, timezone, alertedVariableIds],
  );
  const day = formatInTimezone(now(), timezone, 'YYYY_MM_DD');
  return (
    <CallToActionContext value={entity}>
      <CsvTableBlock
        label={translate(title)}
        testId={`os-${fileName}`}
        note={
          rows &&
          rows.length > 0 && (
            <>
              {translate('OS_INFORMATION.FOUND', { count: rows.length })}
              <span>
                {translate('OS_INFORMATION.LAST_UPDATE', { time: fromNow(lastUpdateOf(rows)) })}
              </span>
            </>
          )
        }
      >
        <TableWrapper
          aria-label={translate(title)}
          columns={shownColumns}
          data={rows}
          hasFailed={hasFailed}
          onTryAgain={askAgain}
          empty={<NothingRead />}
          exportFileName={`${name}_${fileName}_${day}`}
        />
      </CsvTableBlock>
    </CallToActionContext>
  );
}
