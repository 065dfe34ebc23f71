/*
 * Plugs devices into outlets and out of them at the service, and renews what the local devices
 * derive from that. Setting or unsetting an association doesn't touch outlet_assoc here; the
 * change shows once a later refresh takes in the links.
 */
import type { Device } from '@/domain/devices/Device';
import { devicePluggedToOutletHandler } from '@/requests/devices/deviceOutletHandlers';
import { noteWrite } from '../../core/acceptedWrites';
import { setCapabilities } from '../facts/deviceCapabilities';
import { changeDevices } from '../openSite/changeDevices';
import { derivePlugs } from '../openSite/deriveFlags';
import type { DeviceData } from '../openSite/deviceData';
import { findDevice, siteOf } from '../openSite/deviceList';
import { buildOutletsList, type OutletAssociation } from './outletsList';

/** Which devices are plugged into which outlets. */
export function createDeviceOutlets(data: DeviceData) {
  const { setOutletAssoc, unsetOutletAssoc } = devicePluggedToOutletHandler;
  const change =
    (send: typeof setOutletAssoc) => async (id: number, hostId: number, outletId: string) => {
      const siteId = siteOf(data, hostId);
      await send(siteId, id, hostId, outletId);
      // Noted only after the service has accepted: a refresh that asked earlier then ignores its
      // links, and the next one reads them again. The text must match the one that the refresh
      // checks.
      noteWrite(`links of site ${siteId}`);
    };

  return {
    getOutletAssoc: (hostId: number): OutletAssociation | undefined => data.outlet_assoc[hostId],

    setOutletAssoc: change(setOutletAssoc),
    unsetOutletAssoc: change(unsetOutletAssoc),

    /** After its links were changed here, before the service tells them. */
    initDeviceProperties(device: Device): void {
      changeDevices([device], (_, context) => {
        // Plugs come first, so the capabilities are set on a device whose plugs are up to date.
        derivePlugs(data, device, context);
        setCapabilities(device, context);
      });
    },

    buildOutletsList,

    /** A new check of credentials starts: the outlets of the former one prove nothing. */
    deleteOutlet(id: number): void {
      const device = findDevice(data, id);
      if (device)
        changeDevices([device], () => {
          // Empty rather than undefined, so looking up an outlet by its id still works.
          device.outlet = {};
        });
    },
  };
}
