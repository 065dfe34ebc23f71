/*
 * Puts up to three buttons beside a shown value: history, monitoring and details. Each has its own
 * conditions, drawn from the variable's props, the surrounding contexts and the user's features in
 * the store. The history button gathers the value, its titles and a time formatter for a modal
 * that an outer manager opens; the other two hand over to the monitoring button or to the caller.
 */
import { use } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { selectCurrentUserFeatures } from '@/domain/people/userSelectors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Box } from '@/kit/Box';
import { isNumeric } from '@/kit/values/isNumeric';
import { momentText } from '@/platform/dates';
import { CallToActionButton } from './CallToActionButton';
import { CallToActionContext } from './callToActionContext';
import { useHistoryModalManager } from './HistoryModalManager';
import { MonitoringButton } from './MonitoringButton';
import { monitoringDropdown } from './monitoringDropdown';
import { translate } from './variables.texts';

/** A variable where it is shown: its value, and the column and row that it stands in. */
export interface ShownVariable {
  /**
   * Without it there is no monitoring button; 0 would still count as an id.
   */
  variableId?: number | undefined;
  variablePath?: string | undefined;
  variableMetric?: string | undefined;
  variableValue?: string | null | undefined;
  variableValueUpdateTime?: string | undefined;
  agentId?: number | undefined;
  deviceId?: number | undefined;
  /** The name of the site or device, if the caller knows it. */
  entityDisplayName?: string | undefined;
  columnId?: string | undefined;
  columnLabel?: string | undefined;
  columnUnit?: string | null | undefined;
  /** Names the row among those of the same device. */
  identifierValue?: string | null | undefined;
  /**
   * Not enough alone: the history button also needs a manager around it that provides showModal.
   */
  renderHistoryButton?: boolean | undefined;
  hideMonitoringProfiles?: boolean | undefined;
  /**
   * Its presence is what makes the details button appear.
   */
  onOpenViewDetails?: (() => void) | undefined;
}

interface CallToActionContainerProps extends ShownVariable {
  /**
   * Only passed on to the monitoring button; the caller keeps it up to date.
   */
  isMonitored: boolean;
  /** The list of the monitoring profiles opens and closes. */
  onToggleDropdown: (isOpen: boolean) => void;
}

/**
 * Gives "agent_performance/speed-test/download" and the same path ending in "upload", to be
 * compared with whole column ids.
 */
const MIGRATED = ['download', 'upload'].map((way) => `agent_performance/speed-test/${way}`);

/** What can be done with the value of a variable: its history first, then who is told about it. */
export function CallToActionContainer({
  isMonitored,
  onToggleDropdown,
  ...variable
}: CallToActionContainerProps) {
  const { variableId, agentId, columnId = '', columnLabel = '', variableValue } = variable;
  const { category } = use(CallToActionContext);
  const { showModal } = useHistoryModalManager();
  // Stays undefined without an agent id, or when the store doesn't hold that agent.
  const timezone = useSelector((state: RootState) =>
    agentId === undefined ? undefined : agentsSelectors.selectById(state, agentId)?.timezone,
  );
  const { canUseAlertsMigratedVariables } = useSelector(selectCurrentUserFeatures);
  // In the network troubleshooting category the speed-test columns need the user feature as well.
  // The download column there gets no button without it, while any other column, or the same one
  // in another category, does unless the profiles are hidden. A missing column id counts as an
  // ordinary column.
  const mayBeMonitored =
    !variable.hideMonitoringProfiles &&
    (category !== 'NETWORK_TROUBLESHOOTING' ||
      !MIGRATED.includes(columnId) ||
      Boolean(canUseAlertsMigratedVariables));

  function showHistory() {
    const { identifierValue: row, variableValueUpdateTime } = variable;
    // The subtitle and the modal share this formatter, so both tell times in the site's timezone.
    const timestampFormatter = (time: string) => momentText(time, timezone);
    // A numeric value such as "42" goes to the modal as the number 42; anything else goes
    // unchanged and is marked as a list.
    const isFigure = isNumeric(variableValue);
    showModal?.(true, {
      agentId,
      variableId,
      modalTitle: variable.entityDisplayName,
      headerTitle: row
        ? translate('HISTORY_MODAL.VALUE_OF_ROW', { column: columnLabel, row })
        : columnLabel,
      headerSubTitle:
        variableValueUpdateTime &&
        `${translate('HISTORY_MODAL.LAST_CHANGE_TIME')} ${timestampFormatter(variableValueUpdateTime)}`,
      columnLabel,
      variableUnit: variable.columnUnit,
      variableIsList: !isFigure,
      latestValue: isFigure ? Number(variableValue) : variableValue,
      latestValueTimestamp: variableValueUpdateTime,
      timestampFormatter,
    });
  }

  return (
    <Box gap={1} center="vertically" className="tvx-call-to-action">
      {variable.renderHistoryButton && showModal && (
        <CallToActionButton
          iconName="history"
          label={translate('CALL_TO_ACTION_BUTTONS.HISTORY')}
          onClick={showHistory}
        />
      )}
      {mayBeMonitored && variableId !== undefined && monitoringDropdown() && (
        <MonitoringButton
          isActive={isMonitored}
          onToggle={onToggleDropdown}
          variableId={variableId}
          variableName={columnLabel}
          variablePath={variable.variablePath ?? ''}
          variableMetric={variable.variableMetric ?? ''}
          variableUnit={variable.columnUnit ?? ''}
        />
      )}
      {variable.onOpenViewDetails && (
        <CallToActionButton
          iconName="details"
          label={translate('CALL_TO_ACTION_BUTTONS.DETAILS')}
          onClick={variable.onOpenViewDetails}
        />
      )}
    </Box>
  );
}
