/*
 * Shows the single values of a script as a table with name, value and time of last change, which
 * can also be exported. Device, site, timezone and file name come from `useReadingDevice`. Each
 * value cell is wrapped so that it can offer its history and monitoring, and the context around
 * the table tells those cells that they belong to a device. Values and times have separate forms
 * for the screen and for the file.
 */
import { useMemo } from 'react';
import { CsvTableBlock } from '@/components/table/CsvTableBlock';
import { TableWrapper } from '@/components/table/TableWrapper';
import { aboutVariable } from '@/components/variables/aboutVariable';
import { CallToActionContext } from '@/components/variables/callToActionContext';
import { useCellUnitFormatter } from '@/components/variables/useCellUnitFormatter';
import { rawText } from '@/components/variables/variableColumns';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import type { Column } from '@/kit/table/column';
import { isNumeric } from '@/kit/values/isNumeric';
import { formatInTimezone, fromNow, momentText, now } from '@/platform/dates';
import type { ScriptVariable } from '@/requests/scripts/scriptRecords';
import { translate } from '../../scripts.texts';
import { useReadingDevice } from './useReadingDevice';

interface ScalarDriverTableProps {
  variables: readonly ScriptVariable[];
  driverName: string;
}

/**
 * Made once outside the component, so that the context value stays the same object and does not
 * redraw its readers each time.
 */
const entity = { entityName: 'DEVICE' } as const;

interface ShownValueProps {
  variable: ScriptVariable;
  timezone: string | undefined;
}

/**
 * A component of its own because formatting the value is a hook, which may not be called from a
 * column's `cell` function.
 */
function ShownValue({ variable: { value, label, unit }, timezone }: ShownValueProps) {
  const shown = useCellUnitFormatter(timezone, label, unit, value);
  // Plain text is wrapped so that it can be cut off when too long; anything else the formatter
  // gives is already an element and stays as it is.
  return typeof shown === 'string' ? <b className="tvx-text-ellipsis">{shown}</b> : shown;
}

/** The single values of a script. */
export function ScalarDriverTable({ variables, driverName }: ScalarDriverTableProps) {
  const { deviceId, siteId, timezone, fileName, alertedVariableIds } = useReadingDevice();
  // Kept between draws while the listed values stay the same. Whatever a column newly reads from
  // the component has to be added to that list, or cells go on showing the old value.
  const columns = useMemo<Column<ScriptVariable>[]>(
    () => [
      {
        id: 'name',
        title: translate('NAME'),
        value: ({ label }) => label,
        pinned: 'left',
        width: 120,
      },
      {
        id: 'value',
        title: translate('SCRIPTS.VALUE'),
        // Figures arrive as text as well, so '12' becomes the number 12, while a text such as 'ok'
        // stays a text.
        value: ({ value }) => (isNumeric(value) ? Number(value) : value),
        // The file gets the raw value with its unit instead of the formatted cell.
        export: ({ value, unit }) => rawText(value, unit),
        // The variable's id is looked up among the alerted ones, which is why these ids belong to
        // what the columns depend on.
        cell: (variable) => (
          <WithCallToActionCell
            agentId={siteId}
            deviceId={deviceId}
            entityDisplayName={driverName}
            columnLabel={variable.label}
            columnUnit={variable.unit ?? undefined}
            {...aboutVariable(variable)}
            renderHistoryButton={variable.has_history}
            hasMonitoringProfileBound={alertedVariableIds.includes(variable.id)}
            hasHoverBehaviour
            reactsToRow
          >
            <ShownValue variable={variable} timezone={timezone} />
          </WithCallToActionCell>
        ),
        // A time has room in it.
        width: 180,
      },
      {
        id: 'updated',
        title: translate('SCRIPTS.UPDATED'),
        label: translate('SCRIPTS.LAST_CHANGE'),
        // One time in three forms: a date as the column's value, the time passed since then on the
        // screen, and the exact moment in the timezone for the file, where a relative time would
        // soon be wrong.
        value: ({ value_update_time }) => new Date(value_update_time),
        text: ({ value_update_time }) => fromNow(value_update_time),
        export: ({ value_update_time }) => momentText(value_update_time, timezone),
        isFigure: true,
        width: 110,
      },
    ],
    [deviceId, siteId, timezone, driverName, alertedVariableIds],
  );
  const title = translate('VARIABLES');
  // The day is taken in the same timezone as the values, so close to midnight it can differ from
  // the day of the browser. Underscores keep it fit for a file name.
  const day = formatInTimezone(now(), timezone, 'YYYY_MM_DD');
  return (
    <CallToActionContext value={entity}>
      <div data-testid="scalarTableContainer">
        <CsvTableBlock label={title} testId="variables-table">
          <TableWrapper
            aria-label={title}
            columns={columns}
            data={variables}
            exportFileName={`${fileName}_${driverName}_${title}_${day}`}
          />
        </CsvTableBlock>
      </div>
    </CallToActionContext>
  );
}
