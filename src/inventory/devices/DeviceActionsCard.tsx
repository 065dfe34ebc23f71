import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { labelOf, runAction } from '@/devices/detail/possibleActions';
import { TitledCard } from '@/kit/cards/TitledCard';
import { slot } from '@/platform/feature';
import { PanelAction } from '../panels/PanelAction';

interface DeviceActionsCardProps {
  title: string;
  /** Of the actions that features offer for devices. */
  ids: readonly string[];
  /** Said where the device has none of them; without it there is no card then. */
  empty?: string;
}

/** Some of what can be done with the device at once. */
export function DeviceActionsCard({ title, ids, empty }: DeviceActionsCardProps) {
  const host = useDeviceHost();
  const actions =
    useDevice((device) =>
      slot('deviceActions')
        .filter(({ id, isShown }) => ids.includes(id) && isShown(device))
        .map((action) => ({
          id: action.id,
          iconName: action.icon,
          name: labelOf(action, device),
          right: action.right?.(device) ?? true,
        })),
    ) ?? [];
  if (actions.length === 0 && !empty) return null;
  return (
    <TitledCard title={title} hint={actions.length === 0 && empty}>
      {actions.length > 0 && (
        <ul>
          {actions.map(({ id, ...action }) => (
            <PanelAction key={id} {...action} onClick={() => void runAction(id, host)} />
          ))}
        </ul>
      )}
    </TitledCard>
  );
}
