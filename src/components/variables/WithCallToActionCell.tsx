import { memo, type ReactNode, use, useState } from 'react';
import { useSelector } from 'react-redux';
import { monitoringProfilesSelectors } from '@/domain/alerts/monitoringProfilesSelectors';
import type { RootState } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Box, type BoxProps } from '@/kit/Box';
import { SvgIcon } from '@/kit/SvgIcon';
import { WithHoverCell } from '@/kit/table/cells/WithHoverCell';
import { injectOptional } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { CallToActionContainer, type ShownVariable } from './CallToActionContainer';
import { CallToActionContext } from './callToActionContext';
import './WithCallToActionCell.css';

interface WithCallToActionCellProps extends ShownVariable {
  /** The value as people read it. */
  children?: ReactNode;
  /** What the caller knows, until the service was asked who is told about the variable. */
  hasMonitoringProfileBound?: boolean | undefined;
  /** In a table the actions appear with the pointer or the focus; elsewhere they stand there. */
  hasHoverBehaviour?: boolean | undefined;
  /** Also with the pointer anywhere on the row: for rows of one value. */
  reactsToRow?: boolean | undefined;
  justifyContent?: BoxProps['justifyContent'];
}

const { selectVariableMonitoringProfileLoaded, selectBoundMonitoringProfilesByVariableId } =
  monitoringProfilesSelectors;

/** The value of a variable, with what can be done about it. */
export const WithCallToActionCell = memo(
  ({
    children,
    hasMonitoringProfileBound = false,
    hasHoverBehaviour = false,
    reactsToRow,
    justifyContent = 'space-between',
    ...variable
  }: WithCallToActionCellProps) => {
    const { variableId } = variable;
    const [isOpen, setOpen] = useState(false);
    const entityDisplayName = useEntityName(variable);
    const isMonitored = useSelector((state: RootState) =>
      selectVariableMonitoringProfileLoaded(state, variableId)
        ? selectBoundMonitoringProfilesByVariableId(state, variableId).length > 0
        : hasMonitoringProfileBound,
    );
    const actions = variableId !== undefined && (
      <CallToActionContainer
        {...variable}
        entityDisplayName={entityDisplayName}
        isMonitored={isMonitored}
        onToggleDropdown={setOpen}
      />
    );
    const value = (
      <Box
        width="100%"
        center="vertically"
        gap="xs"
        justifyContent={justifyContent}
        className="tvx-variable-value"
      >
        {children}
        {hasHoverBehaviour
          ? isMonitored && (
              <SvgIcon iconName="alerts-stroke" color="light-blue" size="extra-small" />
            )
          : actions}
      </Box>
    );
    if (!hasHoverBehaviour || !actions) return value;
    return (
      <WithHoverCell
        hoverButton={actions}
        reactsToRow={reactsToRow}
        fullHoverCursorPointer={false}
        forceIsVisible={isOpen}
      >
        {value}
      </WithHoverCell>
    );
  },
);
WithCallToActionCell.displayName = 'WithCallToActionCell';

/** Devices of other sites are only in the store, and only if a screen has put them there. */
function useEntityName({ entityDisplayName, agentId, deviceId }: ShownVariable) {
  const { entityName } = use(CallToActionContext);
  const isSite = entityName === 'AGENT';
  const known = useSelector((state: RootState) => {
    if (entityDisplayName) return entityDisplayName;
    if (isSite) return agentId && agentsSelectors.selectDisplayNameById(state, agentId);
    return deviceId && deviceSelectors.selectById(state, deviceId)?.name;
  });
  const live = useLive(() =>
    known || isSite || !deviceId
      ? undefined
      : injectOptional('deviceService')?.getDevice(deviceId)?.enriched_name,
  );
  return known || live || undefined;
}
