import { goneAnyway } from '@/api/goneAnyway';
import type { Device } from '@/domain/devices/Device';
import type { DeviceProperties } from '@/domain/devices/facts/deviceProperties';
import {
  deviceActionHandler,
  deviceIsBlockableHandler,
  deviceStatusHandler,
  deviceWifiHandler,
} from '@/requests/devices/deviceActionHandlers';
import { deviceHandler } from '@/requests/devices/deviceHandler';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import {
  deviceCustomerDataHandler,
  deviceTagHandler,
} from '@/requests/devices/deviceSettingHandlers';
import { noteWrite } from '../../core/acceptedWrites';
import { changeDevices } from './changeDevices';
import type { DeviceData } from './deviceData';
import { findDevice, siteOf } from './deviceList';
import { devicesRemoved, devicesWritten } from './takeInDevices';

type Removed = Pick<Device, 'isOnline'> &
  Partial<Pick<Device, 'isDummy' | 'isProxy' | 'isExternalIPDevice'>>;

/** A device that may answer again is only hidden, so that it comes back when it does. */
export const removalOf = ({ isOnline, isDummy, isProxy, isExternalIPDevice }: Removed) =>
  isOnline || isDummy || isProxy || isExternalIPDevice ? 'remove' : 'hide';

/** What is done to one device. What the service has accepted shows here at once. */
export function createDeviceWrites(data: DeviceData) {
  const setBlockable = (is_blockable: boolean) => async (id: number) => {
    const { setDeviceBlockable, unsetDeviceBlockable } = deviceIsBlockableHandler;
    await (is_blockable ? setDeviceBlockable : unsetDeviceBlockable)(siteOf(data, id), id);
    devicesWritten([{ id, is_blockable }]);
  };

  return {
    /** Only sends the properties; `setProperties` of the device also applies them. */
    updateDevice: async (id: number, properties: DeviceProperties): Promise<DeviceChanges> =>
      deviceHandler.updateDevice(siteOf(data, id), id, properties),

    async removeDevice(id: number, isOnline: boolean, siteId = siteOf(data, id)): Promise<void> {
      const { isDummy, isProxy, isExternalIPDevice } = findDevice(data, id) ?? {};
      const removal = removalOf({ isOnline, isDummy, isProxy, isExternalIPDevice });
      await goneAnyway(deviceHandler.deleteDevice(siteId, id, removal));
      devicesRemoved([id]);
    },

    performAction: async (
      id: number,
      action: 'reboot' | 'update-firmware' | 'terminate-application',
    ) => deviceActionHandler.performAction(siteOf(data, id), id, action),

    wakeOnLanDevice: async (id: number) =>
      deviceStatusHandler.wakeOnLanDevice(siteOf(data, id), id),

    async autoWakeOnLanDevice(id: number, auto_wol: boolean): Promise<void> {
      await deviceHandler.updateDevice(siteOf(data, id), id, { details: { auto_wol } });
      devicesWritten([{ id, details: { auto_wol } }]);
    },

    wifiControl: async (id: number, isOn: boolean) =>
      deviceWifiHandler.wifiControl(siteOf(data, id), id, isOn),

    setDeviceBlockable: setBlockable(true),
    unsetDeviceBlockable: setBlockable(false),

    /** One value for each key: a device has one category. */
    async setTag(id: number, value: string, key: string): Promise<void> {
      await deviceTagHandler.setTag(siteOf(data, id), id, value, key);
      noteWrite(`device ${id}`, ['tags']);
      const device = findDevice(data, id);
      if (!device) return;
      changeDevices([device], () => {
        device.keyed_tags = { ...device.keyed_tags, [key]: value };
      });
    },

    async setDeviceCustomerData(id: number, property: string, value: unknown): Promise<void> {
      const { setDeviceCustomerData } = deviceCustomerDataHandler;
      await setDeviceCustomerData(siteOf(data, id), id, property, value);
      const known = property === 'customer_type' ? { id: Number(value) } : value;
      devicesWritten([{ id, [property]: known }]);
    },
  };
}
