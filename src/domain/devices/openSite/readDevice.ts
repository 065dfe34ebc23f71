/*
 * Reads one device, its SNMP sensors or its variables from the service and puts the answer into
 * the live device object. The reads share the device list in data and a renewable lifetime, whose
 * current signal goes with each request. A device is looked up again after the wait, because it
 * may have left the site meanwhile; the read then rejects.
 */
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { Renewable } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { deviceVariableHandler } from '@/requests/devices/deviceMonitoringHandlers';
import { oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { askForLatest, beforeAsking } from '../../core/acceptedWrites';
import type { DeviceData } from './deviceData';
import { findDevice } from './deviceList';
import { takeInDevices } from './takeInDevices';

/** Reads about one device. Each answer goes to the device that has the id when it arrives. */
export function createDeviceReads(data: DeviceData, lifetime: Renewable) {
  const present = (id: number): Device => {
    const device = findDevice(data, id);
    if (!device) throw new Error(`The site has no device ${id}`);
    return device;
  };

  return {
    /** Leaves the device as it is while the user edits it, unless told otherwise. */
    async fetchDevice(
      id: number,
      isForced = false,
      siteId = inject('agentService').getCurrentAgentID(),
    ): Promise<Device> {
      if (data.editors.size > 0 && !isForced) {
        console.info('fetchDevice ignored, user is interacting');
        throw new Error('User is interacting');
      }
      if (siteId === undefined) throw new Error('Agent undefined');
      // Must come before the request: takeInDevices compares it with later writes and skips a
      // record that a write has made outdated.
      const asked = beforeAsking();
      const record = await deviceHandler.getDevice(siteId, id, lifetime.signal);
      // Comes before takeInDevices, which would otherwise add a device that the list no longer
      // has.
      const device = present(id);
      // An editor may have opened during the wait, so the check at the top isn't enough.
      if (isForced || data.editors.size === 0) {
        takeInDevices([record], { asked });
        rootScope.$broadcast('DeviceDetailUpdatedEvent');
      }
      // Rises even when the record was dropped because someone is editing.
      data.deviceDetailUpdateCounter.counter++;
      return device;
    },

    async fetchDeviceOidSensors(id: number): Promise<void> {
      const records = await askForLatest(`SNMP sensors of device ${id}`, () =>
        oidSensorHandler.getDeviceOidSensors(id, undefined, lifetime.signal),
      );
      const device = present(id);
      const { createOidSensor } = inject('oidSensorFactory');
      // A known sensor is updated in place, so whoever holds it sees the new values; sensors that
      // the answer lacks drop out.
      const known = new Map(device.sensors?.oid.map((sensor) => [sensor.id, sensor]));
      const oid = records.map(
        (record) =>
          known.get(record.id)?.updateOidSensorWith(record) ?? createOidSensor(record, device.id),
      );
      device.sensors = { ...device.sensors, oid };
      rootScope.$broadcast('DeviceSensorsUpdatedEvent');
    },

    async fetchDeviceVariables(id: number): Promise<void> {
      const { agent_id } = present(id);
      const { getDeviceVariables } = deviceVariableHandler;
      const variables = await getDeviceVariables(agent_id, id, lifetime.signal);
      present(id).setVariableData(variables);
    },
  };
}
