import type { Device } from '@/domain/devices/Device';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { isRestarting } from '../actions/restarts';
import type { DeviceHost } from './DeviceHost';
import type { DeviceAction } from './deviceParts';

/** The actions that can be done with a device as it is now. */
export const possibleActions = (device: Device): DeviceAction[] =>
  slot('deviceActions').filter(
    ({ isShown, right }) => isShown(device) && (right?.(device) ?? true) === true,
  );

export const labelOf = ({ label }: DeviceAction, device: Device): string =>
  typeof label === 'function' ? label(device) : translate(label);

/**
 * What people do next with a device as it is now, the most urgent first. While it restarts they keep their
 * places, and wait for it.
 */
export const nearActions = (device: Device, most: number) =>
  (isRestarting(device)
    ? slot('deviceActions').filter(({ isShown }) => isShown(device))
    : possibleActions(device)
  )
    .map((action) => ({
      id: action.id,
      icon: action.icon,
      label: labelOf(action, device),
      right: action.right?.(device) ?? true,
      urgency: action.urgency?.(device) ?? 0,
    }))
    .filter(({ urgency }) => urgency > 0)
    .sort((a, b) => b.urgency - a.urgency)
    .slice(0, most);

/** Does what a feature has offered under this id; `isOn` is the new state of a switch. */
export function runAction(id: DeviceAction['id'], host: DeviceHost, isOn?: boolean): unknown {
  const device = inject('deviceService').getDevice(host.deviceId);
  const action = slot('deviceActions').find((one) => one.id === id);
  return device && action?.run(device, host, isOn);
}
