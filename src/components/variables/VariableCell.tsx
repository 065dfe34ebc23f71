/*
 * Renders one table cell for a device value: a display chosen by the column's type and unit,
 * wrapped in the actions for that variable. The raw value decides how the cell looks, while the
 * children carry the text that people read. Without a variable only the display part remains.
 */
import type { ReactNode } from 'react';
import { Badge } from '@/kit/Badge';
import { classNames } from '@/kit/htmlEnhancer';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { isNumeric } from '@/kit/values/isNumeric';
import type { Variable } from '@/requests/variables/variableRequests';
import { aboutVariable, keepsHistory } from './aboutVariable';
import type { VariableColumn } from './variableColumns';
import { WithCallToActionCell } from './WithCallToActionCell';

/**
 * The unit is narrowed to a plain text or nothing, since it is compared with `%` below and handed
 * on as the unit of the history.
 */
interface ShownColumn extends Omit<VariableColumn, 'unit'> {
  unit: string | undefined;
}

interface VariableCellProps {
  variable: Variable | undefined;
  siteId: number;
  owner: string | undefined;
  /** Names the row. */
  identifier: string | null | undefined;
  column: ShownColumn;
  isMonitored: boolean;
  /** The value as people read it. */
  children: string;
}

/** A value of a device, with what can be done about it. */
export function VariableCell(props: VariableCellProps) {
  const { variable, column, children } = props;
  const value = (
    <ShownValue value={variable?.value} column={column}>
      {children}
    </ShownValue>
  );
  // Without a variable there is no id to ask about, so no actions are offered; `ShownValue` then
  // gets `undefined` and shows a dash.
  if (!variable) return value;
  return (
    <WithCallToActionCell
      agentId={props.siteId}
      deviceId={variable.device_id}
      entityDisplayName={props.owner}
      columnId={column.key}
      columnLabel={column.title}
      columnUnit={column.unit}
      identifierValue={column.isIdentifier ? undefined : props.identifier}
      {...aboutVariable(variable)}
      renderHistoryButton={!column.hidesHistory && keepsHistory(variable)}
      hasMonitoringProfileBound={props.isMonitored}
      hasHoverBehaviour
      justifyContent={column.type === 'NUMBER' ? 'flex-end' : 'space-between'}
    >
      {value}
    </WithCallToActionCell>
  );
}

interface ShownValueProps {
  value: string | null | undefined;
  column: ShownColumn;
  children: ReactNode;
}

function ShownValue({ value, column, children }: ShownValueProps) {
  // Null, undefined and the empty text all become a dash. The text "0" is not empty, so a zero is
  // still shown.
  if (!value) return '-';
  if (column.type === 'BOOLEAN') return <Badge>{children}</Badge>;
  if (column.type === 'ENUM') {
    // The comparison takes the raw value, because the children may be a translated or formatted
    // text.
    return <Badge variant={value === column.goodValue ? 'success' : 'neutral'}>{children}</Badge>;
  }
  if (column.unit === '%' && isNumeric(value)) {
    // Without `warnsFrom` the limit is infinite and the bar keeps its normal colour. With
    // `warnsFrom` 90, "90" already changes the colour and "89.9" does not. A percentage that is
    // not numeric skips the bar and is shown as text.
    const isFull = Number(value) >= (column.warnsFrom ?? Number.POSITIVE_INFINITY);
    return <ProgressBar filledPercentage={value} fillColor={isFull ? 'offline' : 'light-blue'} />;
  }
  return (
    <span
      title={String(children)}
      className={classNames('tvx-text-ellipsis', column.isIdentifier && 'tvx-font-bold')}
    >
      {children}
    </span>
  );
}
