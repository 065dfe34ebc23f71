import type { Device } from '@/entities/Device';
import { createDeviceContext } from '@/entities/device/deviceContext';
import { devicePluggedToOutletHandler } from '@/requests/devices/deviceOutletHandlers';
import { derivePlugs } from './deriveFlags';
import type { DeviceData } from './deviceData';
import { findDevice, siteOf } from './deviceList';
import { buildOutletsList, type OutletAssociation } from './outletsList';

/** Which devices are plugged into which outlets. */
export function createDeviceOutlets(data: DeviceData) {
  return {
    getOutletAssoc: (hostId: number): OutletAssociation | undefined => data.outlet_assoc[hostId],

    setOutletAssoc: async (id: number, hostId: number, outletId: string) =>
      devicePluggedToOutletHandler.setOutletAssoc(siteOf(data, hostId), id, hostId, outletId),

    unsetOutletAssoc: async (id: number, hostId: number, outletId: string) =>
      devicePluggedToOutletHandler.unsetOutletAssoc(siteOf(data, hostId), id, hostId, outletId),

    /** After its links were changed here, before the service tells them. */
    initDeviceProperties(device: Device): void {
      const context = createDeviceContext();
      derivePlugs(data, device, context);
      device.setDeviceCapability(context);
      data.revision++;
    },

    buildOutletsList,

    /** A new check of credentials starts: the outlets of the former one prove nothing. */
    deleteOutlet(id: number): void {
      const device = findDevice(data, id);
      if (device) device.outlet = {};
    },
  };
}
