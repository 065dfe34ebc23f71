import type { Device } from '@/domain/devices/Device';
import { isFromSubnet } from '@/domain/devices/facts/deriveDevice';
import { halvesOf } from '@/platform/addressHalves';
import type {
  DeviceAccessKey,
  DeviceInterface,
  OutletRecord,
} from '@/requests/devices/deviceRecord';
import { groomDto } from '../../core/groomDto';

/** A device as the store keeps it. What was loaded by a list's query holds only some of it. */
export interface DeviceState {
  id: number;
  agentId: number;
  name: string;
  icon: string;
  isOnline?: boolean | null;
  vendor?: string | null;
  model?: string | null;
  /** What the user typed; shown in place of `model`. */
  userModel?: string | null;
  protocol: Device['protocol'];
  importance?: Device['importance'];
  internalType?: number;
  firstSeenOn?: string;
  lastStatusChange?: string | null;
  hwAddress?: string | null;
  ipBlocks?: IpBlocks;
  ipAddresses?: string[] | null;
  mainIpAddress?: string | null;
  primaryIpAddress?: string | null;
  interfaces?: InterfaceState[];
  outlet?: Record<string, OutletRecord>;
  details?: Device['details'];
  deviceAccessKeys?: DeviceAccessKey[] | null;
  isAuthenticatedForGenericPurpose?: boolean;
  isExternalIPDevice?: boolean;
  isRebootable?: boolean;
  fromSubnet?: boolean;
}

/** Both halves of a dotted address: lists show the second one stronger. */
interface IpBlocks {
  first2: string;
  last2: string;
}

interface InterfaceState extends DeviceInterface {
  ipsBlocks: IpBlocks[];
  fromSubnet: boolean;
}

/** The store freezes what it keeps, so nothing in it may be shared with the live device. */
export const createDeviceDtoFromServiceToEntity = (device: Device): DeviceState =>
  structuredClone(deviceStateOf(device));

/** Only to look at: its inner records are those of the live device. */
export function deviceStateOf(device: Device): DeviceState {
  return {
    details: device.details,
    ipAddresses: device.ip_addresses,
    deviceAccessKeys: device.device_access_keys,
    outlet: device.outlet,
    interfaces: device.interfaces?.map(interfaceState),
    id: device.id,
    agentId: device.agent_id,
    firstSeenOn: device.first_seen_on,
    fromSubnet: device.fromSubnet,
    hwAddress: device.hw_address,
    icon: device.icon,
    importance: device.importance,
    internalType: device.internal_type,
    ipBlocks: groomDto(device.ip_blocks),
    isAuthenticatedForGenericPurpose: device.isAuthenticatedForGenericPurpose,
    isExternalIPDevice: device.isExternalIPDevice,
    isOnline: device.isOnline,
    isRebootable: device.isRebootable,
    lastStatusChange: device.last_status_change,
    mainIpAddress: device.main_ip_address,
    model: device.model,
    name: device.name,
    primaryIpAddress: device.primary_ip_address,
    protocol: device.protocol,
    userModel: device.user_model,
    vendor: device.vendor,
  };
}

const interfaceState = (item: DeviceInterface): InterfaceState => ({
  ...item,
  ipsBlocks: (item.ipAddresses ?? []).map((address) => groomDto(halvesOf(address))),
  fromSubnet: isFromSubnet(item.hwAddress),
});
