import type { Device } from '@/domain/devices/Device';
import { isFoundIn } from '@/platform/pastedText';

/** A test for devices: a part of what names them, or one of their addresses in full. */
export function matchesSearch(text: string): (device: Device) => boolean {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return () => true;
  return ({ ip, name, computed_location, enriched_vendor, customer_name, ip_addresses }) =>
    [ip, name, computed_location, enriched_vendor?.name, customer_name].some((value) =>
      isFoundIn(value, wanted),
    ) || Boolean(ip_addresses?.includes(wanted));
}
