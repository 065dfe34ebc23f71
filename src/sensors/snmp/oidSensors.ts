import { question } from '@/api/question';
import type { Device } from '@/domain/devices/Device';
import type { OidSensor } from '@/domain/devices/sensors/OidSensor';
import { now } from '@/platform/dates';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';

/** The values that are watched on a device. They stand at the device; who is told of them comes later. */
export const watchedValues = question('watchedValues', async (_lifetime, deviceId: number) => {
  await inject('deviceService').fetchDeviceOidSensors(deviceId);
  return true;
});

const DAY = 24 * 60 * 60 * 1000;
const TEXT = 1;

type Told = Pick<
  OidSensor,
  'name' | 'custom_name' | 'oid' | 'value_type' | 'latest_value' | 'latest_enum_value'
>;

export const nameOfSensor = ({ custom_name, name, oid }: Told): string =>
  custom_name ?? `${name} | ${oid}`;

/** The latest value as people read it; a dash for what was not measured. */
export function valueOfSensor({ latest_value, latest_enum_value, value_type }: Told): string {
  if (latest_enum_value) return latest_enum_value;
  if (latest_value === null || latest_value === undefined || latest_value === '') return '–';
  const isFigure = value_type !== TEXT && Number.isFinite(Number(latest_value));
  return isFigure ? figure(latest_value) : String(latest_value);
}

export const isValueOld = (update_time: string | null | undefined): boolean =>
  Boolean(update_time) && now() - Date.parse(update_time ?? '') > DAY;

export const readOidSensors = (device: Device) =>
  (device.sensors?.oid ?? []).map((sensor) => ({
    id: sensor.id,
    name: nameOfSensor(sensor),
    value: valueOfSensor(sensor),
    // The value of a new one was read when it was chosen.
    update_time: sensor.update_time ?? (sensor.latest_value ? sensor.creation_time : undefined),
    isWatched: (sensor.triggers ?? []).length > 0,
  }));

export type ShownSensor = ReturnType<typeof readOidSensors>[number];

/** The OIDs that are watched on a device, for whoever adds others. */
export const watchedOids = (deviceId: number): string[] =>
  inject('deviceService')
    .getDevice(deviceId)
    ?.sensors?.oid.map(({ oid }) => oid) ?? [];
