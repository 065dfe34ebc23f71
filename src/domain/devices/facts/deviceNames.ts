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

type Named = Pick<DeviceRecord, 'name' | 'mac' | 'customer_name' | 'type'>;

/** A device that nobody has named yet shows its type, or "A Cisco device". */
export function displayNameOf(device: Named, vendor: string): string {
  const { name, mac, customer_name, type } = device;
  if (isPartnerEdition() && customer_name) return customer_name;
  if (name !== mac) return name;
  if (type && type.id > 1) return type.label;
  return indefiniteArticle(`${readable(vendor)} device`.trim());
}

type Listed = Pick<DeviceRecord, 'name' | 'mac'> & {
  enriched_name: string;
  ip?: string | undefined;
};

/**
 * Where people choose one of many, those that nobody has named yet are told apart by their address. It comes
 * first, since a long name loses its end on phones.
 */
export const nameAmongOthers = ({ name, mac, ip, enriched_name }: Listed): string =>
  [name === mac && (ip || mac), enriched_name].filter(Boolean).join(' · ');

const readable = (vendor: string): string =>
  vendor.length > 4 && vendor === vendor.toUpperCase()
    ? vendor.charAt(0) + vendor.slice(1).toLowerCase()
    : vendor;
