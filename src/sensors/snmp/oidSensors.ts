import { question } from '@/api/question';
import type { Device } from '@/domain/devices/Device';
import type { OidSensor } from '@/domain/devices/sensors/OidSensor';
import { fromNow, now } from '@/platform/dates';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';

/** The values that are watched on a device. They stand at the device; who is told of them comes later. */
export const watchedValues = question('watchedValues', async (_lifetime, deviceId: number) => {
  await inject('deviceService').fetchDeviceOidSensors(deviceId);
  return true;
});

const TEXT = 1;
/** Hundredths of a second: nobody reads an uptime as 4,320,000. */
const TICKS = 'TimeTicks';
const TICK = 10;

type ReadSensor = Pick<
  OidSensor,
  'name' | 'custom_name' | 'oid' | 'value_type' | 'latest_value' | 'latest_enum_value' | 'oid_info'
>;

/** A name may be blanks alone, and nobody could press on that. */
export const nameOfSensor = ({ custom_name, name, oid }: ReadSensor): string =>
  custom_name?.trim() ? custom_name : `${name} | ${oid}`;

/** The latest value as people read it; a dash for what was not measured. */
export function valueOfSensor(sensor: ReadSensor): string {
  const { latest_value, latest_enum_value, value_type, oid_info } = sensor;
  if (latest_enum_value) return latest_enum_value;
  if (latest_value === null || latest_value === undefined || latest_value === '') return '–';
  const isFigure = value_type !== TEXT && Number.isFinite(Number(latest_value));
  if (isFigure && oid_info?.asn1 === TICKS) {
    return fromNow(now() - Number(latest_value) * TICK, { withoutSuffix: true });
  }
  return isFigure ? figure(latest_value) : String(latest_value);
}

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
