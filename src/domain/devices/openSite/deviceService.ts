import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import { inject, injectOptional } from '@/platform/injector';
import { renewable } from '@/platform/lifetime';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import { rtdHandler } from '@/requests/devices/deviceMonitoringHandlers';
import { deviceMultimediaHandler } from '@/requests/devices/deviceReadHandlers';
import type { DeviceCustomerData } from '@/requests/devices/deviceSettingHandlers';
import { agentTagHandler, type DeviceTag } from '@/requests/sites/siteSettingHandlers';
import { type Asked, beforeAsking } from '../../core/acceptedWrites';
import { siteLifetime } from '../../sites/siteLifetime';
import { createDeviceOutlets } from '../outlets/deviceOutlets';
import { changeDevices, devicesChanged } from './changeDevices';
import { createControllerPolls } from './controllerPolls';
import { clearDeviceData, createDeviceData } from './deviceData';
import { findDevice, siteOf } from './deviceList';
import { customerNews, takeInDelays, takeInTags } from './deviceMarks';
import { createDeviceWrites } from './deviceWrites';
import { type ConnectedInterface, nodesBehind } from './networkTopology';
import { createDeviceReads } from './readDevice';
import { readTopology } from './readLinks';
import { createDeviceRefresh } from './refreshDevices';
import { takeInDevices } from './takeInDevices';

declare module '@/platform/injector' {
  interface Services {
    deviceService: DeviceService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The site's devices were read again, or something about several of them changed. */
    DeviceListUpdatedEvent: [];
    DeviceDetailUpdatedEvent: [{ just_unlocked?: boolean }?];
    DeviceSensorsUpdatedEvent: [];
    /** The ports of a device were read again after somebody has said what hangs on one. */
    DeviceDetailInterfaceUpdatedEvent: [];
    NetworkTopologyUpdatedEvent: [];
  }
}

type DeviceService = ReturnType<typeof createDeviceService>;

/** Holds the devices of the open site as live objects. */
export function createDeviceService() {
  const data = createDeviceData();
  /** What was asked for before the devices were cleared reaches nobody. */
  const lifetime = renewable(siteLifetime);
  const controllerPolls = createControllerPolls(data, lifetime);
  const refresh = createDeviceRefresh(data, lifetime, controllerPolls);

  return {
    data,
    ...createDeviceReads(data, lifetime),
    ...createDeviceWrites(data),
    ...createDeviceOutlets(data),
    getDevices: refresh.getDevices,
    readZigbeeNodes: controllerPolls.readZigbeeNodes,
    readCresnetNodes: controllerPolls.readCresnetNodes,

    getDevice: (id: number | string): Device | undefined => findDevice(data, id),
    getDeviceByMac: (mac: string): Device | undefined =>
      data.devices.find((device) => device.mac === mac),
    getResolvedNodeConnectedDevices: (port: ConnectedInterface) => nodesBehind(data, port),
    getNetworkTopology: (siteId: number) => readTopology(data, siteId, lifetime.signal),

    /** What the site's customer was told about its devices. */
    setCustomerData: (rows: readonly DeviceCustomerData[], asked: Asked) =>
      takeInDevices(rows.map(customerNews), { asked, isPartial: true }),
    setTags: (tags: Record<string, DeviceTag[]>, asked: Asked) => takeInTags(data, tags, asked),
    /** A favourite is a tag among others: all of them come together. */
    async loadFavourites(): Promise<void> {
      const siteId = inject('agentService').getCurrentAgentID();
      if (siteId === undefined) return;
      const asked = beforeAsking();
      takeInTags(data, await agentTagHandler.getTags(siteId, lifetime.signal), asked);
    },
    /** How long each device takes to answer, where the collector measures it. */
    async loadDelays(): Promise<void> {
      const siteId = inject('agentService').getCurrentAgentID();
      if (siteId === undefined) return;
      takeInDelays(data, await rtdHandler.getRTD(siteId, lifetime.signal));
    },
    /** After devices were bound to other alert profiles: some of them, or all. */
    updateDevicesAlerts(ids?: readonly number[]): void {
      const alerts = injectOptional('alertService');
      const bound = ids?.flatMap((id) => findDevice(data, id) ?? []) ?? data.devices;
      changeDevices(bound, (device) =>
        device.setAlertProfileLocally(alerts?.getDeviceCurrentAlert(device.id) ?? null),
      );
    },

    async removeOfflineDevices(): Promise<void> {
      const siteId = inject('agentService').getCurrentAgentID();
      if (siteId === undefined) throw new Error('Agent undefined');
      await deviceHandler.deleteOfflineDevices(siteId);
      // The devices are removed even if the list can't be read right now: the next refresh shows it.
      await refresh.getDevices().catch((error) => logFailure('The devices were not read', error));
    },
    openC2eConnection: async (id: number, body: object) =>
      deviceC2eHandler.openC2eConnection(siteOf(data, id), id, body),
    getDeviceSnapshot: async (id: number) =>
      deviceMultimediaHandler.getDeviceSnapshot(siteOf(data, id), id, lifetime.signal),

    /** Everything of the site is forgotten: the next refresh is its first. */
    clearData(): void {
      lifetime.end();
      refresh.restart();
      clearDeviceData(data);
      devicesChanged([]);
    },
    clearTimeouts(): void {
      refresh.stop();
      controllerPolls.stop();
    },
  };
}
