import { type ReactNode, useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { formatInTimezone, fromNow, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { alertedVariables } from '@/requests/alerts/monitoringProfiles';
import { CsvTableBlock } from '../table/CsvTableBlock';
import { TableWrapper } from '../table/TableWrapper';
import { CallToActionContext } from './callToActionContext';
import { type VariableColumn, variableColumns } from './variableColumns';
import { lastUpdateOf, type VariableRow } from './variableRows';
import { translate } from './variables.texts';
import { variableTimeText } from './variableTime';

interface VariableTableProps {
  /** The device that tells the values. */
  siteId: number;
  deviceId: number;
  title: string;
  /** What the values belong to, if not to the device itself. */
  owner?: string;
  testId: string;
  /** Missing as long as nobody knows them. */
  rows: readonly VariableRow[] | undefined;
  /** What none of the rows has is left out. */
  columns: readonly VariableColumn[];
  hasFailed?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;
  /** Stands where there are no rows. */
  empty: ReactNode;
  /** The name of the downloaded file; the date follows. */
  fileName: string;
  /** Buttons beside its name. */
  actions?: ReactNode;
}

const none: number[] = [];
const entity = { entityName: 'DEVICE' } as const;

/** Things that a device tells of, each with the same facts; a fact has its history and its alerts. */
export function VariableTable({
  siteId,
  deviceId,
  title,
  owner,
  testId,
  rows,
  columns,
  fileName,
  actions,
  ...table
}: VariableTableProps) {
  const timezone = useLive(() => inject('agentService').getAgent(siteId)?.timezone);
  const { answer: alertedVariableIds = none } = useAnswer(alertedVariables(siteId, deviceId));
  const shownColumns = useMemo(
    () =>
      variableColumns(columns, rows ?? [], {
        siteId,
        formatDate: (time) => variableTimeText(time, timezone),
        alertedVariableIds,
        owner,
      }),
    [columns, rows, siteId, timezone, alertedVariableIds, owner],
  );
  const updatedAt = rows && lastUpdateOf(rows);
  // Beside its filters the table tells the number itself.
  const isCounted = shownColumns.some(({ filter }) => filter);
  const day = formatInTimezone(now(), timezone, 'YYYY_MM_DD');
  return (
    <CallToActionContext value={entity}>
      <CsvTableBlock
        label={title}
        testId={testId}
        actions={actions}
        isEmpty={rows?.length === 0}
        note={
          rows &&
          rows.length > 0 && (
            <>
              {!isCounted && (
                <span>{translate('OS_INFORMATION.FOUND', { count: rows.length })}</span>
              )}
              {updatedAt !== undefined && (
                <span>{translate('OS_INFORMATION.LAST_UPDATE', { time: fromNow(updatedAt) })}</span>
              )}
            </>
          )
        }
      >
        <TableWrapper
          {...table}
          aria-label={title}
          columns={shownColumns}
          data={rows}
          exportFileName={`${fileName}_${day}`}
        />
      </CsvTableBlock>
    </CallToActionContext>
  );
}
