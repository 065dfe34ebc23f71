/*
 * Finds the label and icon for a device's type. `ownBoxOf` answers only for the maker's own boxes
 * and is undefined otherwise, which lets a caller fall back on `lookOf` and its icon named after
 * the identifier.
 */
import type { DeviceRecord } from '@/requests/devices/deviceRecord';

interface TypeLook {
  typeLabel: string;
  icon: string;
}

type Known = Pick<DeviceRecord, 'user_type' | 'vendor' | 'model'> & {
  type?: Pick<NonNullable<DeviceRecord['type']>, 'internal_id' | 'user_type'> | undefined;
};

/** The maker's own boxes have types of their own, which the service does not send. */
export function ownBoxOf({
  user_type,
  type,
  vendor,
  model,
}: Known): (TypeLook & { id: number }) | undefined {
  const userType = user_type ?? type?.user_type;
  // Both ids must be exactly 0, so a device without a type is no box.
  if (userType !== 0 || type?.internal_id !== 0 || vendor !== 'Tarvex') return undefined;
  return model?.startsWith('Norbek')
    ? { id: 76, typeLabel: 'Norbek', icon: 'icon-norbek' }
    : { id: 77, typeLabel: 'Tarvex Box', icon: 'icon-tarvex-box' };
}

export const lookOf = ({ label, identifier }: { label: string; identifier: string }): TypeLook => ({
  typeLabel: label,
  icon: `icon-${identifier}`,
});
