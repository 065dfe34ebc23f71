/*
 * Fetches the SNMP sensors of a device with their alerts and shapes them for the views. The
 * questions resolve with a bare `true`, since what they fetch is kept at the device, where
 * `readSensors` and `findSensor` pick it up.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { DeletedMeanwhile } from '@/api/meanwhile';
import { question } from '@/api/question';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/** Alerts that one sensor can have. */
export const MAX_SENSOR_ALERT_NUM = 3;

/** The SNMP sensors of a device with their alerts. They stand at the device. */
export const sensorAlerts = question('sensorAlerts', async (_lifetime, deviceId: number) => {
  const { fetchDeviceOidSensors, getDevice } = inject('deviceService');
  const { fetchSensorFunctions, getSensorFunctions } = inject('sensorsService');
  await Promise.all([
    fetchDeviceOidSensors(deviceId),
    getSensorFunctions().length > 0 || fetchSensorFunctions(),
  ]);
  // Has to wait for the fetch above, which brings the sensors that are walked through here.
  await Promise.all(
    (getDevice(deviceId)?.sensors?.oid ?? []).map((sensor) => goneAnyway(sensor.getTriggers())),
  );
  return true;
});

/** The alerts of one sensor, for whoever shows no others. */
export const alertsOfSensor = question(
  'alertsOfSensor',
  async (_lifetime, deviceId: number, sensorId: number) => {
    await findSensor(deviceId, sensorId).getTriggers();
    return true;
  },
);

/**
 * A sensor whose triggers are not there yet counts as having no alerts. The condition joins label
 * and values: "between" with 5 and 10 reads "between 5, 10", and an empty part leaves no stray
 * space.
 */
export const readSensors = (device: Device) =>
  (device.sensors?.oid ?? []).map(({ id, name, custom_name, triggers = [] }) => ({
    id,
    name: custom_name || name,
    alerts: triggers.map((trigger) => ({
      id: trigger.id,
      name: trigger.name,
      told: { ...trigger.channel },
      condition: [trigger.function.label, trigger.function.value.join(', ')]
        .filter(Boolean)
        .join(' '),
    })),
  }));

/**
 * Throws rather than returning undefined, so callers can use the result at once.
 */
export function findSensor(deviceId: number, sensorId: number) {
  const sensors = inject('deviceService').getDevice(deviceId)?.sensors?.oid;
  const sensor = sensors?.find(({ id }) => id === sensorId);
  if (!sensor) throw new DeletedMeanwhile(`Device ${deviceId} has no sensor ${sensorId} any more`);
  return sensor;
}
