/*
 * Reads the four kinds of sensors of a device and brings them into one shape: an id, a name and a
 * way to remove the sensor. Each kind is removed through a different call, and `sensorsByKind`
 * hides that behind `remove`, so a screen can treat them alike. Removing a sensor doesn't alter
 * the lists already read.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { store } from '@/domain/core/store';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import { deviceOverlayApi } from '@/requests/devices/deviceOverlays';
import { oidSensorHandler } from '@/requests/devices/deviceSensorHandlers';
import { driverAssociationsActions } from '@/scripts/associations/driverAssociationsActions';
import type { ListedDevice } from '../listedRows';

const SENSORS = `query getDeviceSensors($deviceId: Int) {
  devices(filters: { device_ids: [$deviceId] }) {
    data {
      oid_sensors { id custom_name name }
      tcp_services { id port service { name } }
      mib_overlay { id is_linked display_name }
      custom_driver_association { id custom_driver { id name } }
    }
  }
}`;

/**
 * Each list may be null or missing; `sensorsByKind` turns both into an empty one.
 */
interface DeviceSensors {
  oid_sensors?: { id: number; custom_name?: string | null; name: string }[] | null;
  tcp_services?: { id: number; port: number; service?: { name: string } | null }[] | null;
  mib_overlay?: { id: number; is_linked: boolean; display_name: string }[] | null;
  custom_driver_association?: { id: number; custom_driver: { id: number; name: string } }[] | null;
}

/**
 * Spelled like the counters in the search of devices, so a kind can be used to look up its count.
 */
export type SensorKind = 'sensor_overlay' | 'sensor_snmp' | 'sensor_tcp' | 'sensor_custom_driver';

type Place = Pick<ListedDevice, 'id' | 'agent_id'>;

export interface RunningSensor {
  /**
   * Ids come from four separate lists, so one should be read together with its kind.
   */
  id: number;
  name: string;
  /**
   * The device is given at the time of the call, since the sensor remembers only its own ids.
   */
  remove: (place: Place) => Promise<unknown>;
}

/** What a device is watched with, by kind. */
export const deviceSensors = question('deviceSensors', async (lifetime, deviceId: number) => {
  const { data } = await graphqlQuery<{ devices: { data: DeviceSensors[] } }>(
    { query: SENSORS, variables: { deviceId }, fetchPolicy: 'no-cache', lifetime },
    'sensors_side_panel',
  );
  // A device that isn't found yields four empty lists instead of an error.
  return sensorsByKind(data.devices.data[0] ?? {});
});

/**
 * Overlays that aren't linked are left out. An empty custom name falls back to the sensor's own
 * name, and a TCP sensor is called by service and port, "http 80", or just "80" where the service
 * is unknown.
 */
const sensorsByKind = ({
  oid_sensors,
  tcp_services,
  mib_overlay,
  custom_driver_association,
}: DeviceSensors): Record<SensorKind, RunningSensor[]> => ({
  sensor_overlay: (mib_overlay ?? [])
    .filter(({ is_linked }) => is_linked)
    .map(({ id, display_name }) => ({
      id,
      name: display_name,
      remove: (device) =>
        goneAnyway(deviceOverlayApi.deleteOverlay(device.agent_id, device.id, id)),
    })),
  sensor_snmp: (oid_sensors ?? []).map(({ id, custom_name, name }) => ({
    id,
    name: custom_name || name,
    // The order of the ids differs from the overlays above: device, sensor, site here, but site,
    // device, sensor there. All are numbers, so the compiler wouldn't notice a swap.
    remove: (device) =>
      goneAnyway(oidSensorHandler.deleteDeviceOidSensor(device.id, id, device.agent_id)),
  })),
  sensor_tcp: (tcp_services ?? []).map(({ id, port, service }) => ({
    id,
    name: [service?.name, port].filter(Boolean).join(' '),
    // Removed through the store, unlike the two kinds above, which call the service's helpers
    // directly.
    remove: (device) =>
      store.dispatch(
        deviceThunks.removeTcpSensorFromDevice({
          agentId: device.agent_id,
          deviceId: device.id,
          sensorId: id,
        }),
      ),
  })),
  sensor_custom_driver: (custom_driver_association ?? []).map(({ id, custom_driver }) => ({
    id,
    name: custom_driver.name,
    // Takes no device: the ids of the driver and of the association are enough to remove the link.
    remove: () =>
      store.dispatch(
        driverAssociationsActions.removeAssociation({
          driverId: custom_driver.id,
          associationId: id,
        }),
      ),
  })),
});
