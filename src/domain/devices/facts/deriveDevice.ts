import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { PluggedIn } from '../outlets/outlets';
import { type Authentication, authenticationOf } from './accessKeys';
import { type Connection, connectionOf } from './connectionOf';
import type { DeviceContext } from './deviceContext';
import { lookOf, ownBoxOf } from './deviceIcon';
import { displayNameOf, locationOf, modelOf, vendorOf } from './deviceNames';
import { type IpBlocks, ipBlocksOf } from './ipBlocks';
import { identifyPartner, type PartnerIdentifier } from './partnerIdentifier';

/** What the application works out from a device's record: lists sort, group and filter by it. */
export interface DerivedFields extends Authentication, Connection {
  /** The same as `id`; lists that mix devices with others go by it. */
  device_id: number;
  ip?: string | undefined;
  ip_blocks?: IpBlocks | undefined;
  enriched_vendor: { name: string };
  enriched_model: string;
  partnerIdentifier: PartnerIdentifier;
  computed_name: string;
  computed_location: string;
  /** The name to show: a device without one shows what it is. */
  enriched_name: string;
  enriched_type: { id: number; label: string; identifier: string };
  typeLabel: string;
  icon: string;
  typeGroupLabel?: string | undefined;
  /** Seconds that devices of this type may be silent. */
  customGracePeriod?: number | undefined;
  vital: boolean;
  fromSubnet: boolean;
  isExternalIPDevice: boolean;
  isDummy: boolean;
  isProxy: boolean;
}

type Known = Omit<DeviceRecord, 'outlet'> & {
  typeGroupLabel?: string | undefined;
  plugged_in_outlet: PluggedIn[];
};

/** Every field is set where it belongs: ten thousand records made only to be copied cost too much. */
export function deriveDevice(device: Known & DerivedFields, context: DeviceContext): void {
  const ownBox = ownBoxOf(device);
  if (ownBox && device.type) {
    Object.assign(device.type, { id: ownBox.id, label: ownBox.typeLabel });
  }
  const userType = context.userType(device.type?.id);
  const { typeLabel, icon } = ownBox ?? lookOf(userType);
  const vendor = vendorOf(device);

  device.device_id = device.id;
  device.is_blacklisted = Boolean(device.details?.is_blacklisted ?? device.is_blacklisted);
  device.fromSubnet = isFromSubnet(device.hw_address);
  device.isExternalIPDevice = makerCodeOf(device.hw_address) === 'ex:tn';
  device.isDummy = device.protocol === 'DUMMY';
  device.isProxy = device.protocol === 'PROXY';
  if (device.isDummy || device.isProxy) {
    // Nothing of a device that isn't on the network was ever measured.
    device.last_status_change = undefined;
    device.ip_addresses = undefined;
    device.mac = undefined;
  }
  if (device.isDummy || device.isProxy || device.isExternalIPDevice) device.is_blockable = false;
  device.ip = addressOf(device);
  device.ip_blocks = ipBlocksOf(device.ip);

  device.enriched_vendor = { name: vendor };
  device.enriched_model = modelOf(device);
  device.partnerIdentifier = identifyPartner(device, context.partners);
  device.computed_name = device.name;
  deriveLocation(device, context);
  device.enriched_name = displayNameOf(device, vendor);
  device.typeLabel = typeLabel;
  device.icon = icon;
  device.enriched_type = {
    id: device.type?.id ?? 0,
    label: typeLabel,
    identifier: userType.identifier,
  };
  device.typeGroupLabel = userType.group?.label ?? device.typeGroupLabel;
  device.customGracePeriod = userType.custom_grace_period;
  device.vital = device.importance ? device.importance === 'VITAL' : userType.vital;
  Object.assign(device, authenticationOf(device));
  Object.assign(device, connectionOf(device, Boolean(userType.custom_grace_period)));
}

/** The application marks devices that the agent didn't find by a maker that doesn't exist. */
const makerCodeOf = (hwAddress: string | null | undefined): string | undefined =>
  hwAddress?.slice(0, 5).toLowerCase();

/** It answers in a network behind a router of the site. */
export const isFromSubnet = (hwAddress: string | null | undefined): boolean =>
  makerCodeOf(hwAddress) === 'cs:tm';

/** Stands in for an address that nobody knows, so it is no use to people. */
export const isMadeUp = (hwAddress: string | null | undefined): boolean =>
  ['cs:tm', 'ex:tn', 'dm:my'].includes(makerCodeOf(hwAddress) ?? '');

/** The one that people have chosen, as long as the device has it. */
export function addressOf({
  main_ip_address,
  ip_addresses,
}: Pick<DeviceRecord, 'main_ip_address' | 'ip_addresses'>): string | undefined {
  return main_ip_address && ip_addresses?.includes(main_ip_address)
    ? main_ip_address
    : ip_addresses?.[0];
}

/** A device without a place of its own is where its switch or access point is. */
export function deriveLocation(device: Known & DerivedFields, context: DeviceContext): void {
  device.computed_location = locationOf(device) || locationOfHost(device, context);
}

function locationOfHost({ plugged_in_outlet }: Known, context: DeviceContext): string {
  for (const { device_id } of plugged_in_outlet) {
    const host = context.device(device_id);
    const location = host && locationOf(host);
    if (location) return location;
  }
  return '';
}
