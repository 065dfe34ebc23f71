import type { AccessRecord } from '../accessHandlers';
import type { Manufacturer } from '../manufacturersService';

/** Whether a maker may work on a site, or since when no more. */
export interface ManufacturerAccess {
  state: 'NONE' | 'GRANTED' | 'STOPPED' | 'EXPIRED';
  /** When it ends or has ended, in milliseconds since 1970; NaN for an access without an end. */
  endTime: number;
}

/** As it is at a time: what has expired since the service was asked is over. */
export function accessOfManufacturer(
  { user }: Manufacturer,
  accesses: AccessRecord[],
  at: number,
): ManufacturerAccess {
  const access = accesses.findLast((one) => one.user.name === user?.name);
  const updated = Date.parse(access?.update_time ?? '');
  const expires = Date.parse(access?.expiration_time ?? '');
  switch (access?.status) {
    case 'GRANTED':
      return { state: expires <= at ? 'EXPIRED' : 'GRANTED', endTime: expires };
    case 'REVOKED':
      return { state: 'STOPPED', endTime: updated };
    case 'TERMINATED':
      return updated >= expires
        ? { state: 'EXPIRED', endTime: expires }
        : { state: 'STOPPED', endTime: updated };
    default:
      return { state: 'NONE', endTime: Number.NaN };
  }
}

/** By name; those that give no support here come last. */
export const sortedManufacturers = (manufacturers: Manufacturer[]): Manufacturer[] =>
  manufacturers.toSorted(
    (a, b) => Number(!a.user?.name) - Number(!b.user?.name) || a.name.localeCompare(b.name),
  );
