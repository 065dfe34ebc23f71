import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDevice, useDeviceHost } from './DeviceHost';
import { labelOf, possibleActions, runAction } from './deviceActions';

interface NearActionsProps {
  most: number;
}

/** The next sensible things to do, the most urgent one first. */
export function NearActions({ most }: NearActionsProps) {
  const host = useDeviceHost();
  const actions = useDevice((device) =>
    possibleActions(device)
      .map((action) => ({
        id: action.id,
        icon: action.icon,
        label: labelOf(action, device),
        urgency: action.urgency?.(device) ?? 0,
      }))
      .filter(({ urgency }) => urgency > 0)
      .sort((a, b) => b.urgency - a.urgency)
      .slice(0, most),
  );
  if (!actions?.length) return null;
  return (
    <div className="tvx-near-actions">
      {actions.map(({ id, icon, label }, place) => (
        <Button
          key={id}
          variant={place === 0 ? 'positive' : 'neutral'}
          onClick={() => void runAction(id, host)}
        >
          <SvgIcon iconName={icon} />
          {label}
        </Button>
      ))}
    </div>
  );
}
