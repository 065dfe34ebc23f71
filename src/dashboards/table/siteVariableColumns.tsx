/*
 * Gives a few site variables their own labels and their own way of being shown. Each entry is a
 * function that takes the stored column and returns settings whose callbacks look up the value in
 * the row each time. The grade and the conflict are words worked out from that value, and the same
 * words serve as column value and filter choices.
 */
import { Badge } from '@/kit/Badge';
import type { Column } from '@/kit/table/column';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { translate as translatePanels } from '../panels/valuePanels.texts';
import { bufferbloatGradeMapper } from './bufferbloatGrade';
import { filterOf } from './filterOf';
import type { MonitoredRow } from './monitoredRow';
import { BUFFERBLOAT, IP_CONFLICT, LOSS_AT_REST, LOSS_UNDER_LOAD } from './siteVariables';
import { translate } from './table.texts';
import { findColumnVariableData, VariableColumnCell } from './VariableColumnCell';

/** What the service calls these says little to people. */
export const siteVariableLabels: Readonly<Record<string, string>> = {
  [BUFFERBLOAT]: translate('MONITORING_DASHBOARDS.BUFFERBLOAT.LABEL'),
  [IP_CONFLICT]: translate('MONITORING_DASHBOARDS.IP_CONFLICT.LABEL'),
};

type Declared = Partial<Omit<Column<MonitoredRow>, 'id' | 'title'>>;

const CONFLICTS = {
  True: translate('MONITORING_DASHBOARDS.IP_CONFLICT.DETECTED'),
  False: translate('MONITORING_DASHBOARDS.IP_CONFLICT.NO_CONFLICTS'),
};

/** Site variables that say more in words or grades than as they were read. */
export const siteVariableColumns: Readonly<Record<string, (column: WidgetColumn) => Declared>> = {
  // Their history and alerts stand in the panel of the grade.
  [LOSS_UNDER_LOAD]: () => ({ cell: undefined }),
  // The key is there with undefined: spread over other settings it blanks their cell, which a
  // missing key would not do.
  [LOSS_AT_REST]: () => ({ cell: undefined }),
  [BUFFERBLOAT]: (column) => {
    // The reading in milliseconds; the grade is worked out from it at each call and stored
    // nowhere.
    const read = (row: MonitoredRow) => findColumnVariableData(row, column)?.value;
    const gradeOf = (row: MonitoredRow) => bufferbloatGradeMapper(read(row)).grade;
    return {
      value: gradeOf,
      // A dash stands in the text where there is no grade, while the value itself stays empty.
      text: (row) => gradeOf(row) ?? '–',
      cell: (row) => {
        const { grade, badgeColor } = bufferbloatGradeMapper(read(row));
        return (
          <VariableColumnCell
            column={column}
            // Its history and alerts are about milliseconds.
            valueLabel={translatePanels('MONITORING_DASHBOARDS.BUFFERBLOAT.LATENCY_LABEL')}
            row={row}
            isFigure={false}
          >
            {grade ? <Badge variant={badgeColor}>{grade}</Badge> : '–'}
          </VariableColumnCell>
        );
      },
      filter: filterOf('A+', 'A', 'B', 'C', 'D', 'F'),
      isFigure: false,
      minWidth: 100,
      // Gives the grade together with its reading, as in "A (12 ms)" for a reading of 12 graded A;
      // without a reading there is just a hyphen.
      export: (row) => (read(row) ? `${gradeOf(row)} (${read(row)} ms)` : '-'),
    };
  },
  [IP_CONFLICT]: (column) => {
    // The comparison is exact, so a missing value reads as no conflict, just like "False".
    const isDetected = (row: MonitoredRow) => findColumnVariableData(row, column)?.value === 'True';
    const text = (row: MonitoredRow) => (isDetected(row) ? CONFLICTS.True : CONFLICTS.False);
    return {
      value: text,
      text,
      cell: (row) => (
        <VariableColumnCell column={column} row={row} isFigure={false}>
          {isDetected(row) ? <Badge variant="negative">{text(row)}</Badge> : text(row)}
        </VariableColumnCell>
      ),
      filter: filterOf(CONFLICTS.True, CONFLICTS.False),
      // Nothing was told of a conflict; the panel asks again.
      gap: undefined,
      isFigure: false,
      export: text,
    };
  },
};
