import type { DeviceRecord } from '@/api/deviceRecord';
import { type Authentication, authenticationOf } from './accessKeys';
import type { DeviceContext } from './deviceContext';
import { lookOf, ownBoxOf } from './deviceIcon';
import { displayNameOf, locationOf, modelOf, vendorOf } from './deviceNames';
import { type Connection, connectionOf } from './deviceStatus';
import { type IpBlocks, ipBlocksOf } from './ipBlocks';
import type { PluggedIn } from './outlets';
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

export function deriveDevice(
  device: Known,
  context: DeviceContext,
): DerivedFields & Partial<DeviceRecord> {
  const ownBox = ownBoxOf(device);
  const type = device.type && { ...device.type, id: ownBox?.id ?? device.type.id };
  const userType = context.userType(type?.id);
  const look = ownBox ?? lookOf(userType);
  const vendor = vendorOf(device);
  const maker = makerCodeOf(device);
  const isDummy = device.protocol === 'DUMMY';
  const isProxy = device.protocol === 'PROXY';
  const isExternalIPDevice = maker === 'ex:tn';
  const ip = addressOf(device);

  return {
    ...(type && { type }),
    device_id: device.id,
    ip,
    ip_blocks: ipBlocksOf(ip),
    is_blacklisted: Boolean(device.details?.is_blacklisted ?? device.is_blacklisted),
    enriched_vendor: { name: vendor },
    enriched_model: modelOf(device),
    partnerIdentifier: identifyPartner(device, context.partners),
    computed_name: device.name,
    computed_location: locationOf(device) || inheritedLocation(device, context),
    enriched_name: displayNameOf(device, vendor),
    enriched_type: { id: type?.id ?? 0, label: look.typeLabel, identifier: userType.identifier },
    typeLabel: look.typeLabel,
    icon: look.icon,
    typeGroupLabel: userType.group?.label ?? device.typeGroupLabel,
    customGracePeriod: userType.custom_grace_period,
    vital: device.importance ? device.importance === 'VITAL' : userType.vital,
    fromSubnet: maker === 'cs:tm',
    isExternalIPDevice,
    isDummy,
    isProxy,
    ...authenticationOf(device),
    ...connectionOf(device, Boolean(userType.custom_grace_period)),
    ...((isExternalIPDevice || isDummy || isProxy) && { is_blockable: false }),
    // Nothing of a device that isn't on the network was ever measured.
    ...((isDummy || isProxy) && {
      last_status_change: undefined,
      ip_addresses: undefined,
      mac: undefined,
      ip: undefined,
      ip_blocks: undefined,
    }),
  };
}

/** The application marks devices that the agent didn't find by a maker that doesn't exist. */
function makerCodeOf({ hw_address = '' }: Partial<DeviceRecord>): string {
  return hw_address.slice(0, 5).toLowerCase();
}

function addressOf({ main_ip_address, ip_addresses = [] }: Partial<DeviceRecord>) {
  return main_ip_address && ip_addresses.includes(main_ip_address)
    ? main_ip_address
    : ip_addresses[0];
}

/** A device without a place of its own is where its switch or access point is. */
function inheritedLocation({ plugged_in_outlet }: Known, context: DeviceContext): string {
  for (const { device_id } of plugged_in_outlet) {
    const host = context.device(device_id);
    const location = host && locationOf(host);
    if (location) return location;
  }
  return '';
}
