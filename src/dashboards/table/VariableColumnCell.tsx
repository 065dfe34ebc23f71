import type { ComponentProps, ReactNode } from 'react';
import { aboutVariable, keepsHistory } from '@/components/variables/aboutVariable';
import { CallToActionButton } from '@/components/variables/CallToActionButton';
import { translate } from '@/components/variables/variables.texts';
import type { RowVariable } from '@/components/variables/WithCallToActionButtonCard';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import { WithHoverCell } from '@/kit/table/cells/WithHoverCell';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { useValuePanel } from '../panels/useValuePanel';
import { isDevice, type MonitoredRow, siteIdOf } from './monitoredRow';
import { IP_CONFLICT } from './siteVariables';

export const findColumnVariableData = (
  { variable_data }: MonitoredRow,
  { id }: Pick<WidgetColumn, 'id'>,
): RowVariable | undefined => variable_data.find(({ field }) => field === id);

interface VariableColumnCellProps {
  column: WidgetColumn;
  /** What was measured, where the column tells something else by it. */
  valueLabel?: string;
  row: MonitoredRow;
  /** Stands at the right, as in its column. */
  isFigure?: boolean;
  /** The value as people read it. */
  children: ReactNode;
}

/** A value with what can be done about it: its history, who is told, details. */
export function VariableColumnCell({
  column,
  valueLabel = column.label,
  row,
  isFigure = column.value_type === 'INT',
  children,
}: VariableColumnCellProps) {
  const onOpenViewDetails = useValuePanel(column, row);
  const variable = findColumnVariableData(row, column);
  if (!variable) {
    if (!onOpenViewDetails) return children;
    return (
      <WithHoverCell
        fullHoverCursorPointer={false}
        hoverButton={
          <CallToActionButton
            iconName="details"
            label={translate('CALL_TO_ACTION_BUTTONS.DETAILS')}
            onClick={onOpenViewDetails}
          />
        }
      >
        {children}
      </WithHoverCell>
    );
  }
  return (
    <WithCallToActionCell
      {...callToActionOf(variable, { ...column, label: valueLabel }, row)}
      justifyContent={isFigure ? 'flex-end' : 'space-between'}
      onOpenViewDetails={onOpenViewDetails}
    >
      {children}
    </WithCallToActionCell>
  );
}

/** The one way into the cell that acts on a value. */
function callToActionOf(
  variable: RowVariable,
  column: WidgetColumn,
  row: MonitoredRow,
): ComponentProps<typeof WithCallToActionCell> {
  const ofDevice = isDevice(row);
  return {
    agentId: siteIdOf(row),
    deviceId: ofDevice ? row.id : undefined,
    entityDisplayName: ofDevice ? row.name : row.display_name,
    columnId: column.id,
    columnLabel: column.label,
    columnUnit: column.units,
    ...aboutVariable(variable),
    renderHistoryButton: keepsHistory(variable),
    hasMonitoringProfileBound: variable.has_monitoring_profile,
    hasHoverBehaviour: true,
    // One alert watches all sites for conflicts; the panel has it.
    hideMonitoringProfiles: column.id === IP_CONFLICT,
  };
}
