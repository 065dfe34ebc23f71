import type { Device } from '@/entities/Device';
import { slot } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { DeviceHost } from './DeviceHost';
import type { DeviceAction } from './deviceParts';

/** The actions that can be done with a device as it is now. */
export const possibleActions = (device: Device): DeviceAction[] =>
  slot('deviceActions').filter(
    ({ isShown, right }) => isShown(device) && (right?.(device) ?? true) === true,
  );

export const labelOf = ({ label }: DeviceAction, device: Device): string =>
  typeof label === 'function' ? label(device) : translate(label);

/** Does what a feature has offered under this id; `isOn` is the new state of a switch. */
export function runAction(id: DeviceAction['id'], host: DeviceHost, isOn?: boolean): unknown {
  const device = inject('deviceService').getDevice(host.deviceId);
  const action = slot('deviceActions').find((one) => one.id === id);
  return device && action?.run(device, host, isOn);
}
