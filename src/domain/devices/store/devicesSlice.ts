/*
 * Holds the store's copies of devices, plus three tables by device id for serial numbers, sensor
 * usage and TCP sensors. Loading merges into a copy, while `takenIn` replaces it whole. The tables
 * can hold entries for devices without a copy, but removing a device clears its entries there too.
 * Sensor usage is filled from outside the slice, by `sensorsCounted`.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import type { DeviceSensorsUsage } from '@/requests/sites/siteSensorRequests';
import { sensorsCounted } from '../sensors/sensorsConsumption';
import type { TcpSensor } from '../sensors/tcpSensor';
import type { DeviceState } from './deviceState';

declare module '../../core/store' {
  interface RootState {
    devices: DevicesState;
  }
}

export const deviceEntityAdapter = createEntityAdapter<DeviceState>();

/** What is read apart from the record, by device id; also of devices that aren't kept here. */
const nothingReadApart = {
  /** Null: the device has none. */
  serials: {} as Record<number, string | null>,
  sensorsUsage: {} as Record<number, DeviceSensorsUsage>,
  tcpSensors: {} as Record<number, TcpSensor[]>,
};

const initialState = deviceEntityAdapter.getInitialState(nothingReadApart);
type DevicesState = typeof initialState;

const devicesSlice = createSlice({
  name: 'devices',
  initialState,
  reducers: {
    /** A screen shows these devices; from now on their copies follow what the service says. */
    loadedOne: deviceEntityAdapter.upsertOne,
    loadedMany: deviceEntityAdapter.upsertMany,
    removedOne: (state, { payload: id }: PayloadAction<number>) => remove(state, [id]),
    removedMany: (state, { payload: ids }: PayloadAction<number[]>) => remove(state, ids),
    /** Only for `takeInDevices`, which keeps the live devices in step. */
    takenIn(state, { payload }: PayloadAction<{ updates: DeviceState[]; gone: number[] }>) {
      // Replaces whole records where the loading actions merge, so a field that the live device
      // lost doesn't linger. Removal comes second: an id in both lists ends up gone.
      deviceEntityAdapter.setMany(state, payload.updates);
      remove(state, payload.gone);
    },

    updateDevicesSerialNumber(
      { serials },
      { payload }: PayloadAction<{ devices: { id: number; serial: string | null }[] }>,
    ) {
      for (const { id, serial } of payload.devices) serials[id] = serial;
    },

    tcpSensorsRead(
      { tcpSensors },
      { payload }: PayloadAction<{ deviceId: number; sensors: TcpSensor[] }>,
    ) {
      tcpSensors[payload.deviceId] = payload.sensors;
    },
    tcpSensorAdded({ tcpSensors }, { payload }: PayloadAction<TcpSensor>) {
      // An entry with the same id is taken out first, so adding a sensor twice leaves one, at the
      // end of the list.
      const others = tcpSensors[payload.deviceId]?.filter(({ id }) => id !== payload.id);
      tcpSensors[payload.deviceId] = [...(others ?? []), payload];
    },
    tcpSensorRemoved(
      { tcpSensors },
      { payload }: PayloadAction<{ deviceId: number; sensorId: number }>,
    ) {
      const others = tcpSensors[payload.deviceId]?.filter(({ id }) => id !== payload.sensorId);
      // A list that was never read stays undefined and doesn't turn into an empty one, which would
      // claim that the device has no sensors.
      if (others) tcpSensors[payload.deviceId] = others;
    },
    tcpSensorAlertSet(
      { tcpSensors },
      { payload }: PayloadAction<{ sensor: TcpSensor; contactType: ContactType; isOn: boolean }>,
    ) {
      const { sensor, contactType, isOn } = payload;
      const stored = tcpSensors[sensor.deviceId]?.find(({ id }) => id === sensor.id);
      // Only the named contact type changes: { email: true, mobile: false } with mobile switched
      // on becomes true for both. A sensor without alerts starts from an empty record.
      if (stored) stored.alert = { ...stored.alert, [contactType]: isOn };
    },
  },
  extraReducers: (builder) =>
    builder.addCase(sensorsCounted, ({ entities, sensorsUsage }, { payload }) => {
      // A device that lost its last sensor may be left out.
      for (const { id, agentId } of Object.values(entities)) {
        // Clearing has to come before the new figures are written, or it would wipe them. Devices
        // of other sites keep theirs.
        if (agentId === payload.id) delete sensorsUsage[id];
      }
      for (const device of payload.devices) sensorsUsage[device.id] = device.sensorsUsage;
    }),
});

/**
 * The adapter knows only the records, so the tables are cleared by hand; otherwise a device
 * returning under the same id would show old figures.
 */
function remove(state: DevicesState, ids: number[]): void {
  deviceEntityAdapter.removeMany(state, ids);
  for (const id of ids) {
    delete state.serials[id];
    delete state.sensorsUsage[id];
    delete state.tcpSensors[id];
  }
}

export const devicesReducer = devicesSlice.reducer;
export const deviceActions = devicesSlice.actions;
