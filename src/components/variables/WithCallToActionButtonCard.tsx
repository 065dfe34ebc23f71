/*
 * Builds a card around a single value of a table row, with its history and alerts as actions in
 * the card's head. The column id picks the variable from the row, and the facts about it are
 * passed on to the cell. If the row has no such variable, the value stands there without actions.
 */
import type { ReactNode } from 'react';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Label } from '@/kit/Label';
import type { Variable } from '@/requests/variables/variableRequests';
import { aboutVariable, keepsHistory } from './aboutVariable';
import { HistoryModalManager } from './HistoryModalManager';
import { WithCallToActionCell } from './WithCallToActionCell';

/** A variable as the row of a monitoring table has it. */
export interface RowVariable
  extends Pick<
    Variable,
    'id' | 'path' | 'value' | 'metric' | 'value_update_time' | 'save_history'
  > {
  /** The id of its column. */
  field: string;
  /**
   * Counts only until the store has loaded the profiles of this variable; from then on the store
   * decides.
   */
  has_monitoring_profile?: boolean;
}

interface WithCallToActionButtonCardProps {
  title: string;
  description: ReactNode;
  agentId: number;
  /** The value as people read it. */
  value: string;
  column: { id: string; label: string; units?: string | null };
  /**
   * The nesting follows the row objects of a table, so such a row can be handed over as it is.
   */
  row: {
    original: {
      id: number;
      name?: string;
      display_name?: string;
      variable_data?: readonly RowVariable[];
    };
  };
  /**
   * Decides which name of the row is used: `display_name` for an agent, `name` for a device.
   */
  entityName: 'AGENT' | 'DEVICE';
  content?: ReactNode;
}

/** A card about one monitored value, with its history and who is told about it. */
export function WithCallToActionButtonCard({
  title,
  description,
  agentId,
  value,
  column,
  row: { original },
  entityName,
  content,
}: WithCallToActionButtonCardProps) {
  // The first match wins. Without a match `aboutVariable` gives no id and `keepsHistory` says
  // false, which is why no check is needed below.
  const variable = original.variable_data?.find(({ field }) => field === column.id);
  // The card brings its own manager, so one is found inside it wherever the card is placed.
  return (
    <HistoryModalManager>
      <TitledCard
        title={title}
        data-testid="WithCallToActionButtonCard"
        actions={
          <div>
            <WithCallToActionCell
              columnId={column.id}
              columnLabel={column.label}
              columnUnit={column.units}
              renderHistoryButton={keepsHistory(variable)}
              agentId={agentId}
              deviceId={original.id}
              entityDisplayName={entityName === 'AGENT' ? original.display_name : original.name}
              {...aboutVariable(variable)}
              hasMonitoringProfileBound={variable?.has_monitoring_profile}
              justifyContent="flex-end"
            >
              {value}
            </WithCallToActionCell>
          </div>
        }
      >
        <Label size="small" color="medium-gray">
          {description}
        </Label>
        {content}
      </TitledCard>
    </HistoryModalManager>
  );
}
