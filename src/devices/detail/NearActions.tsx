import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { isRestarting } from '../actions/restarts';
import { isCutOff } from '../connections/readConnections';
import { useDevice, useDeviceHost, useIsCompact } from './DeviceHost';
import { nearActions, runAction } from './possibleActions';

interface NearActionsProps {
  most: number;
}

/** The next sensible things to do, the most urgent one first. */
export function NearActions({ most }: NearActionsProps) {
  const host = useDeviceHost();
  const actions = useDevice((device) => nearActions(device, most));
  // Nothing asks for attention while all is well, or while the fault lies elsewhere.
  const isUrgent = useDevice(
    (device) => device.isOnline === false && !isRestarting(device) && !isCutOff(device),
  );
  const isCompact = useIsCompact();
  if (!actions?.length) return null;
  return (
    <div className="tvx-near-actions">
      {/* In the header it stands last, where the pointer comes first. */}
      {(isCompact ? actions : actions.toReversed()).map(({ id, icon, label, right }) => (
        <Button
          key={id}
          variant={id === actions[0]?.id && isUrgent ? 'positive' : 'neutral'}
          right={right}
          onClick={() => void runAction(id, host)}
        >
          <SvgIcon iconName={icon} />
          {label}
        </Button>
      ))}
    </div>
  );
}
