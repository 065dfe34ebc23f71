/*
 * Adds and deletes the TCP sensors of a device through the store, then tells the host of the
 * device what the store now holds. Adding leaves failures to the caller, who runs it with the
 * options from addingTcpSensor. Deleting asks the user first and runs its own write. In both cases
 * the host is told last, because tellHost reads the store and would otherwise report the old list.
 */
import { isFailure } from '@/api/failure';
import { type WriteOptions, write } from '@/api/write';
import { store } from '@/domain/core/store';
import type { TcpSensor } from '@/domain/devices/sensors/tcpSensor';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import type { TcpService } from '@/domain/organizations/tcpServiceTable';
import { inject } from '@/platform/injector';
import { sensorBudget } from '../budget/sensorBudget';
import { explainLimit } from '../budget/sensorLimit';
import type { SensorPlace } from '../sensorPlace';
import { translate } from './tcp.texts';
import { nameOfSensor } from './tcpNames';

export async function addTcpSensor(
  { agentId, deviceId, onDeviceUpdate }: SensorPlace,
  service: TcpService,
  port: number,
): Promise<void> {
  const { addTcpSensorToDevice, loadAllTcpSensorsForDevice } = deviceThunks;
  try {
    await store.dispatch(addTcpSensorToDevice({ agentId, deviceId, service, port }));
  } catch (error) {
    // Status 409 means that the port is taken, which is what the user wanted, so it counts as
    // success. Any other failure goes on to the caller, and the host is not told.
    if (!isFailure(error, 409)) throw error;
    // A colleague watches it already.
    await store.dispatch(loadAllTcpSensorsForDevice({ agentId, deviceId }));
  }
  // Reached after a normal add and after a 409 alike. In the second case the reload has just put
  // the existing sensor into the store.
  tellHost({ deviceId, onDeviceUpdate });
}

/** What a write that adds one needs, wherever its button stands. */
export const addingTcpSensor = ({ agentId, deviceId }: SensorPlace): WriteOptions => ({
  failed: 'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.NOT_ADDED',
  renews: [tcpSensors(agentId, deviceId), sensorBudget(agentId)],
  tracks: ['VIGILS_ADD_TCP_SERVICE'],
  explains: explainLimit(agentId),
});

/** Asks first: with the sensor go its alerts. */
export async function deleteTcpSensor(place: SensorPlace, sensor: TcpSensor): Promise<void> {
  const { agentId, deviceId } = place;
  // Nothing is sent until the question is answered, and a refusal ends here without a trace.
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DELETE_TCP_SERVICE.TITLE', {
      serviceName: nameOfSensor(sensor),
    }),
    subTitle: translate('DEVICE.DETAILS.VIGILS.WANT_REMOVE_TCP_SERVICE'),
    okText: translate('DEVICE.DETAILS.VIGILS.YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return;
  const { sensorId } = sensor;
  const isDeleted = await write(
    () => store.dispatch(deviceThunks.removeTcpSensorFromDevice({ agentId, deviceId, sensorId })),
    {
      failed: 'DEVICE.DETAILS.VIGILS.CANNOT_DELETE_SELECTED_TCP_SERVICE',
      renews: [sensorBudget(agentId)],
      tracks: ['VIGILS_REMOVE_TCP_SERVICE'],
    },
  );
  // After a failed write the host keeps what it had, as the sensor is still there.
  if (isDeleted) tellHost(place);
}

/**
 * Sends the list and its count together so that they agree: three sensors give sensor_tcp 3, and a
 * device without a list in the store gives an empty list and 0.
 */
function tellHost({ deviceId, onDeviceUpdate }: Omit<SensorPlace, 'agentId'>): void {
  const sensors = deviceSelectors.selectTcpSensorByDeviceId(store.getState(), deviceId) ?? [];
  onDeviceUpdate?.({ tcp_services: sensors, counters: { sensor_tcp: sensors.length } });
}
