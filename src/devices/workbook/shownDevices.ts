import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

const OF_ONE_DEVICE = [
  'app.agent.detail',
  'app.agent.detail.dummy',
  // The map shows the device that was pressed beside it.
  'app.agent.network_topology',
];

const presentState = (): string => inject('router').globals.current.name ?? '';

/** The device that the present screen is about, if it is about one. */
export const shownDeviceId = (): number | undefined =>
  OF_ONE_DEVICE.includes(presentState())
    ? inject('deviceDetailService').getCurrentDeviceId()
    : undefined;

/** What people look at: the rows of the list in their order, or one device. */
export function shownDevices(): Device[] {
  const { devices, filteredDevices } = inject('deviceService').data;
  if (presentState() === 'app.agent.devices') {
    return filteredDevices.flatMap((row) => ('isGroup' in row ? [] : row));
  }
  const shown = shownDeviceId();
  return devices.filter(({ id }) => id === shown);
}
