/*
 * Creates an SNMP sensor on those of the given devices that lack it, and tells which devices are
 * watched for it afterwards. Failures are gathered by writeAll instead of ending the whole run,
 * and the questions listed under renews are those whose answers depend on the sensors.
 */
import { isFailure } from '@/api/failure';
import { writeAll } from '@/api/writeAll';
import { track } from '@/platform/track';
import { type NewOidSensor, oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { deviceRows } from '../../table/deviceRows';
import { offeredColumns } from '../offeredColumns';
import { type WatchedDevice, watchedDevices } from '../watchedDevices';
import './snmpValues.texts';

export const isWatchedFor = ({ oid_sensors }: WatchedDevice, wanted: string): boolean =>
  oid_sensors.some(({ oid }) => oid === wanted);

/** Watches a value on all of these devices. Resolves with those that are watched for it now. */
export async function addSensorToDevices(
  sensor: NewOidSensor,
  devices: readonly WatchedDevice[],
): Promise<WatchedDevice[]> {
  // Devices watched already are not written to again, yet they count in the result.
  const others = devices.filter((device) => !isWatchedFor(device, sensor.oid));
  const { failed } = await writeAll(
    others,
    async ({ id, agent_id }) => {
      try {
        await oidSensorHandler.createDeviceOidSensor(id, sensor, agent_id);
      } catch (error) {
        // A colleague watches it already.
        if (!isFailure(error, 409)) throw error;
      }
    },
    {
      failed: 'SNMP_VALUES.NOT_ADDED',
      names: { name: sensor.custom_name ?? sensor.name },
      nameOf: ({ name }) => name,
      siteOf: ({ agent_name }) => agent_name,
      renews: [watchedDevices, offeredColumns, deviceRows],
    },
  );
  // Matched by object identity, which works because the items written are the same objects as in
  // devices. With A watched before, B refused and C added, the result is [A, C].
  const refused = new Set(failed.map(({ item }) => item));
  const watched = devices.filter((device) => !refused.has(device));
  if (watched.length > 0) track('MONITORING_DASHBOARDS_ADD_SNMP_SENSOR');
  return watched;
}
