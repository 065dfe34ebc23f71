import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import '../panels.texts';

const LABELS = 'DEVICE.DETAILS.WIFI_ACCESS_POINT.AP_CONTROLLED.DETAILS_LABELS';
const KINDS = [
  ['WIFI_CONTROLLER', `${LABELS}.ACCESS_POINTS`],
  ['SWITCH_CONTROLLER', `${LABELS}.SWITCH_DEVICES`],
  ['FIREWALL_CONTROLLER', `${LABELS}.FIREWALL_DEVICES`],
  ['GENERIC_CONTROLLER', `${LABELS}.GENERIC_DEVICES`],
  ['GATEWAY_CONTROLLER', `${LABELS}.GATEWAY_DEVICES`],
] as const satisfies [string, TextKey][];

type Named = Pick<Device, 'name'>;

/** What a controller manages, by kind and name; kinds without a device are left out. */
export function controlledDevices({ outlet }: Pick<Device, 'outlet'>) {
  const { getDevice } = inject('deviceService');
  return KINDS.map(([kind, label]) => ({
    label,
    devices: Object.values(outlet)
      .filter(({ type }) => type?.includes(kind))
      .flatMap(({ id: outletId, details }) =>
        (details?.reachable_devices ?? [])
          .flatMap((id) => getDevice(Number(id)) ?? [])
          // One that hangs on two outlets stands there twice.
          .map(({ id, name }) => ({ key: `${outletId} ${id}`, id, name })),
      )
      .sort(byName),
  })).filter(({ devices }) => devices.length > 0);
}

function byName({ name: a }: Named, { name: b }: Named): number {
  if (a === b) return 0;
  if (!a || !b) return a ? -1 : 1;
  return a < b ? -1 : 1;
}
