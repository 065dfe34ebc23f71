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

/** What a controller manages, by kind and name; kinds without a device are left out. */
export function controlledDevices({ outlet }: Pick<Device, 'outlet'>) {
  const { getDevice } = inject('deviceService');
  return KINDS.map(([kind, label]) => ({
    label,
    ids: Object.values(outlet)
      .filter(({ type }) => type?.includes(kind))
      .flatMap(({ details }) => details?.reachable_devices ?? [])
      .flatMap((id) => getDevice(Number(id)) ?? [])
      .sort(byName)
      .map(({ id }) => id),
  })).filter(({ ids }) => ids.length > 0);
}

function byName({ name: a }: Device, { name: b }: Device): number {
  if (a === b) return 0;
  if (!a || !b) return a ? -1 : 1;
  return a < b ? -1 : 1;
}
