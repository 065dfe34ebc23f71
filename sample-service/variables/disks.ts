/*
 * Turns short tables of disks into numbered readings: physical disks with fixed values, and
 * logical ones whose usage and free space change with time. The two are tied by position, as `on`
 * holds indexes into the physical list and is sent as `physical_ids`.
 */
import { type Follow, GIB, listed, type Readings } from './reading';

interface Physical {
  model: string;
  vendor: string;
  gib: number;
  media: 'SSD' | 'HDD';
  serial: string;
}

export const physicalDisks = (disks: readonly Physical[]): Readings =>
  listed(
    disks.map(({ model, vendor, gib, media, serial }, id) => ({
      id,
      model,
      status: 'OK',
      size: gib * GIB,
      type: 'Fixed',
      media_type: media,
      vendor,
      serial_number: serial,
      firmware_version: media === 'SSD' ? 'JXTC404Q' : 'SN05',
      partitions: id === 0 ? 3 : 1,
      is_internal: true,
      protocol: media === 'SSD' ? 'NVMe' : 'SATA',
      is_removable: false,
    })),
  );

interface Logical {
  name: string;
  mount_point: string;
  gib: number;
  /** Percent in use, at least and at most. */
  use: readonly [low: number, high: number];
  /** The physical disks that it lies on. */
  on: readonly number[];
}

export const logicalDisks = (
  disks: readonly Logical[],
  follow: Follow,
  more: (place: number) => Readings,
): Readings =>
  listed(
    disks.map(({ name, mount_point, gib, use: [low, high], on }, id) => {
      const use = follow({ name: `disk ${name}`, low, high, rhythm: 'FILLING' });
      // What `more` returns is spread last, so it can replace values set here, such as
      // `can_write`.
      return {
        id,
        name,
        usage: (at) => Math.round(use(at)),
        size: gib * GIB,
        // Taken from the same `use` as the percentage, so the two agree except for rounding: 446
        // GiB at 60 percent leave 178.4 GiB, given in bytes.
        free_space: (at) => Math.round((1 - use(at) / 100) * gib * GIB),
        type: 'Fixed',
        can_write: true,
        physical_ids: on.join(', '),
        mount_point,
        is_mounted: true,
        ...more(id),
      };
    }),
  );
