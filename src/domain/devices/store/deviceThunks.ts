/*
 * Carries out what screens ask about devices: loading list rows, setting a serial number, and
 * reading, adding, removing and alerting on watched TCP services. Each write goes to the service
 * first and reaches the store only after it was accepted, so a rejection leaves the store as it
 * was. Reads and writes of a device's TCP services name that list with the same text, in
 * `askForLatest` and in `noteWrite`.
 */
import { createdId } from '@/api/created';
import { goneAnyway } from '@/api/goneAnyway';
import { graphqlQuery } from '@/api/graphql';
import type { GraphqlOptions } from '@/api/host/httpClientService';
import { soundRecords } from '@/api/soundRecords';
import { devicesWritten } from '@/domain/devices/openSite/takeInDevices';
import { sessionLifetime } from '@/platform/lifetime';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import {
  addDeviceTcpService,
  addTcpServiceAlert,
  type ContactType,
  deleteDeviceTcpService,
  deleteTcpServiceAlert,
  getDeviceTcpService,
  tcpServiceKinds,
} from '@/requests/devices/deviceTcpServices';
import { askForLatest, noteWrite } from '../../core/acceptedWrites';
import type { AppThunk } from '../../core/store';
import { selectTcpService } from '../../organizations/tableSelectors';
import type { TcpService } from '../../organizations/tcpServiceTable';
import { buildLoadDevicesQueryFilters } from '../facts/loadDevicesFilters';
import { mergeTcpServiceWithSensor, type TcpSensor } from '../sensors/tcpSensor';
import { type DeviceRow, deviceStateFromRow } from './deviceRow';
import { deviceActions } from './devicesSlice';

interface DevicePlace {
  agentId: number;
  deviceId: number;
}

interface DeviceQuestion {
  /** Filters by the names that screens use. */
  filters: Record<string, unknown>;
  /** Makes the query for the filters that the service understands. */
  query: (filters: Record<string, unknown>) => GraphqlOptions;
}

/** Puts the devices that a list shows into the store, whatever site they belong to. */
const loadDevices =
  ({ filters, query }: DeviceQuestion): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await graphqlQuery<{ devices: { data: DeviceRow[] } }>({
      ...query(buildLoadDevicesQueryFilters(filters)),
      lifetime: sessionLifetime.signal,
    });
    // Rows are merged into devices already kept, so fields that this query didn't ask for stay.
    dispatch(deviceActions.loadedMany(data.devices.data.map(deviceStateFromRow)));
  };

/** Null takes the number back that the user has typed. */
const updateDeviceSerialNumber =
  ({
    agentId,
    deviceId,
    serial,
  }: DevicePlace & { serial: string | null }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Taken before the write, so that the check below is about the session that sent it. If that
    // session ends meanwhile, the answer no longer touches the store.
    const session = sessionLifetime.signal;
    await deviceHandler.updateDevice(agentId, deviceId, { user_serial: serial });
    if (session.aborted) return;
    devicesWritten([{ id: deviceId, user_serial: serial }]);
    dispatch(deviceActions.updateDevicesSerialNumber({ devices: [{ id: deviceId, serial }] }));
  };

const loadAllTcpSensorsForDevice =
  ({ agentId, deviceId }: DevicePlace): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // This text must stay equal to the one the writes below pass to `noteWrite`; a different
    // spelling would name another list.
    const { data } = await askForLatest(`TCP services of device ${deviceId}`, () =>
      getDeviceTcpService(agentId, deviceId, undefined, sessionLifetime.signal),
    );
    const sound = soundRecords(data, 'TCP services', ['id', 'service_id', 'port'], tcpServiceKinds);
    // The record's id is that of the sensor, while `service_id` points into the catalogue. A
    // record with id 31 and service_id 4 becomes a sensor with id and sensorId 31 and serviceId 4.
    const sensors = sound.map(({ id: sensorId, service_id, ...sensor }) =>
      mergeTcpServiceWithSensor(
        deviceId,
        // A service that has left the catalogue is still watched.
        selectTcpService(getState(), service_id) ?? { id: service_id, name: '', description: '' },
        { ...sensor, sensorId },
      ),
    );
    dispatch(deviceActions.tcpSensorsRead({ deviceId, sensors }));
  };

const addTcpSensorToDevice =
  ({
    agentId,
    deviceId,
    service,
    port,
  }: DevicePlace & { service: TcpService; port: number }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The service assigns the id, so the sensor can't be shown before the answer. Status, last
    // update and alert stay undefined until the list is read again.
    const sensorId = createdId(await addDeviceTcpService(agentId, deviceId, service.id, port));
    noteWrite(`TCP services of device ${deviceId}`);
    const sensor = mergeTcpServiceWithSensor(deviceId, service, { sensorId, port });
    dispatch(deviceActions.tcpSensorAdded(sensor));
  };

const removeTcpSensorFromDevice =
  ({ agentId, deviceId, sensorId }: DevicePlace & { sensorId: number }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The sensor leaves the store only once this resolves; if it rejects, the list still shows it.
    await goneAnyway(deleteDeviceTcpService(agentId, deviceId, sensorId));
    noteWrite(`TCP services of device ${deviceId}`);
    dispatch(deviceActions.tcpSensorRemoved({ deviceId, sensorId }));
  };

/**
 * Makes both alert thunks, which differ only in the request sent and the value stored.
 */
const setAlert =
  (isOn: boolean) =>
  ({
    agentId,
    deviceId,
    sensor,
    contactType,
  }: DevicePlace & { sensor: TcpSensor; contactType: ContactType }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const send = isOn ? addTcpServiceAlert : deleteTcpServiceAlert;
    await send(agentId, deviceId, sensor.id, contactType);
    noteWrite(`TCP services of device ${deviceId}`);
    // The reducer finds the list by `sensor.deviceId`, whereas the request used `deviceId`, so
    // both must name the same device.
    dispatch(deviceActions.tcpSensorAlertSet({ sensor, contactType, isOn }));
  };

/** Each rejects with what the service said, for its screen to show. */
export const deviceThunks = {
  loadDevices,
  updateDeviceSerialNumber,
  loadAllTcpSensorsForDevice,
  addTcpSensorToDevice,
  removeTcpSensorFromDevice,
  addAlertToTcpSensor: setAlert(true),
  removeAlertFromTcpSensor: setAlert(false),
};
