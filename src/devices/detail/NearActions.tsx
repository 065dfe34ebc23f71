import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDevice, useDeviceHost } from './DeviceHost';
import { nearActions, runAction } from './deviceActions';

interface NearActionsProps {
  most: number;
}

/** The next sensible things to do, the most urgent one first. */
export function NearActions({ most }: NearActionsProps) {
  const host = useDeviceHost();
  const actions = useDevice((device) => nearActions(device, most));
  // Nothing asks for attention while all is well.
  const isFine = useDevice(({ isOnline }) => Boolean(isOnline));
  if (!actions?.length) return null;
  return (
    <div className="tvx-near-actions">
      {actions.map(({ id, icon, label }, place) => (
        <Button
          key={id}
          variant={place === 0 && !isFine ? 'positive' : 'neutral'}
          onClick={() => void runAction(id, host)}
        >
          <SvgIcon iconName={icon} />
          {label}
        </Button>
      ))}
    </div>
  );
}
