import { quickGet, siteResource } from '../sites/siteResource';
import { at, deviceResource } from './deviceResource';

const timed = { put: { method: 'PUT', timeout: 15_000 } } as const;

const customOffline = deviceResource('/custom-offline', timed);
const gracePeriod = deviceResource('/grace-period', timed);
const mainIpAddress = deviceResource('/main-ip-address');
const snmpCommunity = deviceResource('/snmp-community');
const tag = deviceResource('/tag/:tag_name');
const customerData = deviceResource('/customer-data', quickGet);
const customerValue = deviceResource('/customer-data/:property', timed);
const customerDataOfSite = siteResource('/device/customer-data');
const group = siteResource('/group/:group_id/device/:device_id');

export const deviceCustomOfflineHandler = {
  setDeviceCustomOffline: (siteId: number, deviceId: number, has_custom_offline: boolean) =>
    customOffline.put(at(siteId, deviceId), { has_custom_offline }),
};

export const deviceGracePeriodHandler = {
  setDeviceGracePeriod: (siteId: number, deviceId: number, grace_period: number) =>
    gracePeriod.put(at(siteId, deviceId), { grace_period }),
};

export const mainIpAddressHandler = {
  setMainIpAddress: (address: string, siteId: number, deviceId: number) =>
    mainIpAddress.put(at(siteId, deviceId), { address }),
};

export const deviceSnmpCommunityHandler = {
  /** An empty community is a setting of its own here: it is sent as it is. */
  setDeviceCommunities: (
    siteId: number,
    deviceId: number,
    { read, write }: { read?: string; write?: string },
  ) => snmpCommunity.put(at(siteId, deviceId), { read, write }),
};

const ofTag = (siteId: number, deviceId: number, name: string, key?: string) => ({
  ...at(siteId, deviceId),
  tag_name: name && key ? `${key}:${name}` : name,
});

export const deviceTagHandler = {
  setTag: (...of: Parameters<typeof ofTag>) => tag.put(ofTag(...of), {}),
  deleteTag: (...of: Parameters<typeof ofTag>) => tag.delete(ofTag(...of)),
};

/** A row of what a site's customers were told about its devices. */
export interface DeviceCustomerData {
  device_id: number;
  visibility?: boolean | null;
  power_management?: boolean | null;
  customer_name?: string | null;
  customer_type?: { id?: number } | null;
}

export const deviceCustomerDataHandler = {
  getCustomerData: (siteId: number, lifetime?: AbortSignal) =>
    customerDataOfSite.query<DeviceCustomerData[]>({ agent_id: siteId }, undefined, lifetime),
  getDeviceCustomerData: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    customerData.get<DeviceCustomerData>(at(siteId, deviceId), undefined, lifetime),
  setDeviceCustomerData: (siteId: number, deviceId: number, property: string, value: unknown) =>
    customerValue.put({ ...at(siteId, deviceId), property }, { value }),
};

const inGroup = (siteId: number, deviceId: number, groupId: number | string) => ({
  ...at(siteId, deviceId),
  group_id: groupId,
});

export const deviceGroupHandler = {
  addDeviceToGroup: (...of: Parameters<typeof inGroup>) => group.post(inGroup(...of), {}),
  removeDeviceFromGroup: (...of: Parameters<typeof inGroup>) => group.delete(inGroup(...of)),
};
