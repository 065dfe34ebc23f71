import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { TextKey } from '@/platform/texts';
import { manualLinkHandler } from '@/requests/devices/deviceInterfaceHandlers';
import { translate } from './interfaces.texts';
import { readNetworkAnew } from './readNetworkAnew';
import type { DeviceAtPort } from './readPorts';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** What hangs on a port has changed: what was told of it is over. */
    closeSnmpDetailsEvent: [];
  }
}

/** A port that something can be linked to. */
export interface PortPlace {
  siteId: number;
  hostId: number;
  outletId: string;
  number: string;
}

/** What the service knows an unmanaged switch as. */
const UNMANAGED_SWITCH = 81;

const create = ({ siteId, hostId, outletId }: PortPlace, deviceId: number) =>
  manualLinkHandler.createManualLink(siteId, deviceId, hostId, outletId);

/** Asks first; resolves with whether it was done. */
export async function mapDevice(place: PortPlace, device: DeviceAtPort): Promise<boolean> {
  const names = { device_name: device.name, outlet_number: place.number };
  const isSure = await inject('tvxPopup').confirm({
    cssClass: 'tvx-map-device',
    iconClass: 'online',
    title: translate('DEVICE.INTERFACES.MAP_DEVICE.TITLE', names),
    subTitle: translate('DEVICE.INTERFACES.MAP_DEVICE.SUBTITLE', names),
    okText: translate('DEVICE.INTERFACES.MAP_DEVICE.CONFIRM_BUTTON'),
  });
  if (!isSure) return false;
  return change(place, () => create(place, device.id), {
    failed: 'DEVICE.INTERFACES.DEVICE_NOT_MAPPED',
    done: 'DEVICE.INTERFACES.DEVICE_MAPPED',
  });
}

/** Without its link nobody would know what it is for, and the next try would make a second one. */
export async function createUnmanagedSwitch(place: PortPlace, name: string): Promise<void> {
  const site = inject('agentService').getAgent(place.siteId);
  if (!site) throw new Error(`Site ${place.siteId} is not there any more`);
  const { id } = await site.createDummyDevice({ name, type: UNMANAGED_SWITCH });
  try {
    await create(place, id);
  } catch (error) {
    inject('deviceService')
      .removeDevice(id, false, place.siteId)
      .catch((reason) => logFailure('A switch without a link was left behind', reason));
    throw error;
  }
}

export const removeLink = (place: PortPlace, deviceId: number): Promise<boolean> =>
  change(
    place,
    () =>
      goneAnyway(
        manualLinkHandler.deleteManualLink(place.siteId, deviceId, place.hostId, place.outletId),
      ),
    {
      failed: 'DEVICE.INTERFACES.INTERFACE_DETAIL.MANUAL_LINK_NOT_DELETED',
      done: 'DEVICE.INTERFACES.INTERFACE_DETAIL.MANUAL_LINK_DELETED',
    },
  );

/** The link goes with its device. */
export const removeUnmanagedSwitch = (place: PortPlace, deviceId: number): Promise<boolean> =>
  change(place, () => inject('deviceService').removeDevice(deviceId, false, place.siteId), {
    failed: 'DEVICE.INTERFACES.INTERFACE_DETAIL.HUB_NOT_DELETED',
    done: 'DEVICE.INTERFACES.INTERFACE_DETAIL.HUB_AND_LINK_DELETED',
  });

async function change(
  place: PortPlace,
  action: () => Promise<unknown>,
  { failed, done }: { failed: TextKey; done: TextKey },
): Promise<boolean> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('DEVICE.INTERFACES.WORKING'), false);
  const isDone = await write(action, { failed });
  if (isDone) await tellLinked(place, done);
  else hideLoader();
  return isDone;
}

/** The service has accepted it, whether or not the network can be read now. */
export async function tellLinked({ siteId, hostId }: PortPlace, done: TextKey): Promise<void> {
  await readNetworkAnew(siteId, hostId).catch((error) =>
    logFailure('The network was not read after a change', error),
  );
  rootScope.$broadcast('closeSnmpDetailsEvent');
  inject('globalLoaderService').showSuccess(translate(done));
}
