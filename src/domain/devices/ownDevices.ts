import { logFailure } from '@/api/failure';
import { deviceAdded } from '@/domain/devices/openSite/takeInDevices';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { deviceProtocolHandler } from '@/requests/devices/deviceHandler';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';

/** What people say about a device that the collector can't find by itself. */
export interface OwnDeviceForm {
  name: string;
  /** A type of the catalogue. */
  type: number;
  /** Where a device outside the site's network is found. */
  host?: string;
  location?: string;
  zone?: string;
  vendor?: string;
}

type Kind = 'IP' | 'DUMMY' | 'PROXY';

const CREATE = {
  IP: deviceProtocolHandler.createExternalIPDevice,
  DUMMY: deviceProtocolHandler.createDummyDevice,
  PROXY: deviceProtocolHandler.createProxyDevice,
};

/** The hardware addresses exist nowhere: the application knows these devices by them. */
const FIELDS: Record<Kind, (form: OwnDeviceForm) => Partial<DeviceRecord>> = {
  IP: ({ host }) => ({
    details: { room: '', ...(host && { user_host: host }) },
    hw_address: 'EX:TN:AA:AA:AA',
    mac: 'EX:TN:AA:AA:AA',
    status: 'OFFLINE',
  }),
  DUMMY: ({ location, zone }) => ({
    details: { room: location, zone },
    hw_address: 'DM:MY:AA:AA:AA',
    mac: 'DM:MY:AA:AA:AA',
  }),
  PROXY: ({ vendor, type }) => ({ vendor, internal_type: type }),
};

const logReading = (error: unknown) => logFailure('The devices were not read', error);

/** Creates the device on the service and, as long as its site is open, in the list of devices. */
export async function createOwnDevice(
  kind: Kind,
  siteId: number,
  form: OwnDeviceForm,
): Promise<{ id: number }> {
  const isOpen = () => inject('agentService').getCurrentAgentID() === siteId;
  const created = await CREATE[kind](siteId, form).catch((error) => {
    // It may be there all the same: a colleague was faster, or the answer was lost.
    if (isOpen()) void inject('deviceService').getDevices().catch(logReading);
    throw error;
  });
  if (!isOpen()) return created;
  const { identifier, label } = inject('userTypeService').getUserTypeInfo(form.type);
  const record: DeviceRecord = {
    id: created.id,
    agent_id: siteId,
    name: form.name,
    protocol: kind,
    type: { id: form.type, identifier, label },
    ...FIELDS[kind](form),
  };
  deviceAdded(record);
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  return created;
}
