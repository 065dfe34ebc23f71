/*
 * Describes a Windows 11 computer with one 476 GiB SSD and one encrypted volume on it: its facts
 * are fixed, while `follow` is handed on to the memory and the logical disks for their readings.
 */
import { logicalDisks, physicalDisks } from './disks';
import { memory } from './memory';
import type { Follow, Readings } from './reading';

export const workstation = (follow: Follow): Readings => ({
  software: {
    os: { family: 'windows', name: 'Windows 11 Pro', version: '10.0.22631', vendor: 'Microsoft' },
  },
  system: {
    ram: memory(16, follow),
    disk: {
      physical: physicalDisks([
        { model: 'SN740 512 GB', vendor: 'WDC', gib: 476, media: 'SSD', serial: '22462X800' },
      ]),
      logical: logicalDisks(
        [{ name: 'Windows', mount_point: 'C:', gib: 475, use: [35, 80], on: [0] }],
        follow,
        () => ({ serial_number: '4A1B-9C02', file_system: 'NTFS', bitlocker_status: 'Encrypted' }),
      ),
    },
  },
});
