/*
 * Reads devices and the facts kept beside them from the store. Facts of the record go through
 * `selectById`; serial numbers, sensor usage and TCP sensors come from tables of their own and can
 * be there without the record. The lists by address build on `selectDevicesByIds`, so they share
 * its result.
 */
import { createSelector } from '@reduxjs/toolkit';
import { type AnyId, factsOf } from '../../core/factsOf';
import type { RootState } from '../../core/store';
import { agentsSelectors } from '../../sites/agentsSelectors';
import type { DeviceState } from './deviceState';

const selectById = ({ devices }: RootState, id: AnyId): DeviceState | undefined =>
  devices.entities[Number(id)];

const factOf = factsOf(selectById);

const selectAgentIdById = factOf((device) => device.agentId);

/**
 * Follows the order of the ids and drops those the store doesn't hold. A new array of ids gives a
 * new result, even with equal contents.
 */
const selectDevicesByIds = createSelector(
  [({ devices }: RootState) => devices.entities, (_state, ids: readonly number[]) => ids],
  (devices, ids) => ids.flatMap((id) => devices[id] ?? []),
);

const selectSensorsUsageById = ({ devices }: RootState, id: AnyId) =>
  devices.sensorsUsage[Number(id)];

/** The read side of the devices that screens have put into the store. */
export const deviceSelectors = {
  selectById,
  selectAgentIdById,
  selectDetailsById: factOf((device) => device.details),
  selectIconByDeviceId: factOf((device) => device.icon),
  selectIsOnlineById: factOf((device) => device.isOnline),
  selectIpAddressByDeviceId: factOf(ipAddressOf),
  selectAgentTimezoneById(state: RootState, id: AnyId): string | undefined {
    const siteId = selectAgentIdById(state, id);
    return siteId === undefined ? undefined : agentsSelectors.selectById(state, siteId)?.timezone;
  },

  selectDevicesByIds,
  selectDevicesWithIpAddressByIds: createSelector([selectDevicesByIds], (devices) =>
    devices.filter(ipAddressOf),
  ),
  selectDevicesWithoutIpAddressByIds: createSelector([selectDevicesByIds], (devices) =>
    devices.filter((device) => !ipAddressOf(device)),
  ),

  /** Null for a device without a serial number, nothing for one whose number was never set here. */
  selectSerialNumberById: ({ devices }: RootState, id: AnyId) => devices.serials[Number(id)],
  selectTcpSensorByDeviceId: ({ devices }: RootState, id: AnyId) => devices.tcpSensors[Number(id)],
  selectSensorsUsageById,
  selectTcpConsumptionById: (state: RootState, id: AnyId) => selectSensorsUsageById(state, id)?.tcp,
  selectSnmpConsumptionById: (state: RootState, id: AnyId) =>
    selectSensorsUsageById(state, id)?.snmp,
};

function ipAddressOf(device: DeviceState): string | undefined {
  const { mainIpAddress, primaryIpAddress, ipAddresses } = device;
  // Somebody may have chosen one that the device has no more.
  const isLost = mainIpAddress && ipAddresses?.includes(mainIpAddress) === false;
  return (!isLost && mainIpAddress) || primaryIpAddress || ipAddresses?.[0];
}
