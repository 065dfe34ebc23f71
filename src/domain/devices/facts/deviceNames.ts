import { indefiniteArticle } from '@/platform/indefiniteArticle';
import { isPartnerEdition } from '@/platform/storedEntries';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';

/** What the user typed goes before what was discovered. */
export const vendorOf = ({ user_vendor, vendor }: Partial<DeviceRecord>): string =>
  user_vendor || vendor || '';

export const modelOf = ({ user_model, model }: Partial<DeviceRecord>): string =>
  user_model || model || '';

export function locationOf({ details }: Pick<DeviceRecord, 'details'>): string {
  return [details?.room, details?.zone].filter(Boolean).join(', ');
}

type Named = Pick<DeviceRecord, 'name' | 'mac' | 'customer_name'>;

/** What its customer calls a device goes before its own name, in the partner editions. */
export const customerNameOf = ({ customer_name }: Pick<DeviceRecord, 'customer_name'>) =>
  (isPartnerEdition() && customer_name) || undefined;

/** Nothing while nobody has named it. */
function givenNameOf(device: Named): string | undefined {
  const { name, mac } = device;
  return customerNameOf(device) ?? (name === mac ? undefined : name);
}

/** A device that nobody has named yet shows its type, or "A Cisco device". */
export function displayNameOf(device: Named & Pick<DeviceRecord, 'type'>, vendor: string): string {
  const { type } = device;
  const givenName = givenNameOf(device);
  if (givenName !== undefined) return givenName;
  if (type && type.id > 1) return type.label;
  return indefiniteArticle(`${readable(vendor)} device`.trim());
}

interface Listed extends Named {
  enriched_name: string;
  ip?: string | undefined;
}

/**
 * Where people choose one of many, those that nobody has named yet are told apart by their address. It comes
 * first, since a long name loses its end on phones.
 */
export function nameAmongOthers(device: Listed): string {
  const { mac, ip, enriched_name } = device;
  const address = givenNameOf(device) === undefined && (ip || mac);
  return [address, enriched_name].filter(Boolean).join(' · ');
}

const readable = (vendor: string): string =>
  vendor.length > 4 && vendor === vendor.toUpperCase()
    ? vendor.charAt(0) + vendor.slice(1).toLowerCase()
    : vendor;
