import { now } from '@/platform/dates';
import {
  type OidSensorRecord,
  oidSensorHandler,
  oidValueHandler,
} from '@/requests/devices/deviceSensorHandlers';
import { noteWrite } from '../../core/acceptedWrites';
import type { WatchedDevice } from '../WatchedDevice';
import { OidSensor } from './OidSensor';

interface Reading {
  value?: string | number | null | undefined;
  text?: string | null | undefined;
}

/** Lets the agent watch one more value of the device; without a reading the value is asked for. */
export async function addOidSensor(
  device: WatchedDevice,
  record: Omit<OidSensorRecord, 'id'>,
  { value, text }: Reading,
): Promise<void> {
  const { id } = await oidSensorHandler.createDeviceOidSensor(device.id, record, device.agent_id);
  noteWrite(`SNMP sensors of device ${device.id}`);
  const creation_time = new Date(now()).toISOString();
  const sensor = new OidSensor({ ...record, id, creation_time }, device.id);
  if (value) {
    sensor.latest_value = value;
    sensor.latest_enum_value = text;
  } else {
    // The sensor is there without its value, too, so nobody waits for it.
    readValue(sensor, device.agent_id).catch(() => {});
  }
  device.sensors = { ...device.sensors, oid: [...(device.sensors?.oid ?? []), sensor] };
}

async function readValue(sensor: OidSensor, siteId: number): Promise<void> {
  const answer = await oidValueHandler.getOidValue(sensor.parentDeviceId, sensor.oid, siteId);
  const reading = answer[sensor.oid];
  if (!reading) return;
  sensor.latest_value = reading.value;
  sensor.latest_enum_value = reading.enum_value;
}
