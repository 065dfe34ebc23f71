/*
 * Describes what three kinds of server tell about themselves. Each function returns nested
 * readings whose keys are later joined into paths such as `system/ram/usage`. Constants stand for
 * what doesn't change, while memory, logical disks and virtual machines bring in functions of
 * time. Renaming a key therefore changes the path under which clients find the value.
 */
import type { Device } from '../devices/devices.records';
import { logicalDisks, physicalDisks } from './disks';
import { memory } from './memory';
import type { Follow, Readings } from './reading';
import { virtualMachines } from './virtualMachines';

/**
 * Built once and shared by the three systems, which works because nothing in it depends on a
 * device or on time. The `on` lists below count from here: 0 is the SSD, 1 to 3 are the hard
 * disks.
 */
const physical = physicalDisks([
  { model: 'PM893 480 GB', vendor: 'Samsung', gib: 447, media: 'SSD', serial: 'S6KUNE0T41' },
  { model: 'ST2000NM 2 TB', vendor: 'Seagate', gib: 1863, media: 'HDD', serial: 'ZC22B7QK' },
  { model: 'ST2000NM 2 TB', vendor: 'Seagate', gib: 1863, media: 'HDD', serial: 'ZC22B9LM' },
  { model: 'ST2000NM 2 TB', vendor: 'Seagate', gib: 1863, media: 'HDD', serial: 'ZC23A10D' },
]);

/**
 * The callback for the disks gets their place in the list, so the order of the rows matters: 0 and
 * 1 are encrypted, and 3, which has no mount point, is overridden to be neither writable nor
 * mounted.
 */
export const windows = (follow: Follow): Readings => ({
  software: {
    os: {
      vendor: 'Microsoft',
      serial: '00454-40000-00001-AA471',
      architecture: '64-bit',
      name: 'Windows Server 2022 Standard',
      build: '20348.2113',
      version: '10.0.20348',
      family: 'windows',
    },
  },
  system: {
    ram: memory(64, follow),
    disk: {
      physical,
      logical: logicalDisks(
        [
          { name: 'System', mount_point: 'C:', gib: 446, use: [52, 68], on: [0] },
          { name: 'Projects', mount_point: 'D:', gib: 1863, use: [95, 99], on: [1, 2] },
          { name: 'Scans', mount_point: 'E:', gib: 1863, use: [30, 60], on: [3] },
          { name: 'Recovery', mount_point: '', gib: 1, use: [72, 73], on: [0] },
        ],
        follow,
        (place) => ({
          serial_number: `8C4E-21F${place}`,
          file_system: 'NTFS',
          bitlocker_status: place < 2 ? 'Encrypted' : 'Off',
          ...(place === 3 && { can_write: false, is_mounted: false }),
        }),
      ),
    },
  },
});

/**
 * There is no `build` among the readings, so `os_info` answers null for the build number. `md0`
 * lies on three disks of 1863 GiB and offers 3726, the room of two of them.
 */
export const linux = (follow: Follow): Readings => ({
  software: {
    os: { family: 'linux', name: 'Debian GNU/Linux', version: '12.5', architecture: 'x86_64' },
  },
  system: {
    ram: memory(32, follow),
    disk: {
      physical,
      logical: logicalDisks(
        [
          { name: 'sda2', mount_point: '/', gib: 92, use: [40, 60], on: [0] },
          { name: 'sda3', mount_point: '/var', gib: 340, use: [55, 97], on: [0] },
          { name: 'md0', mount_point: '/srv', gib: 3726, use: [20, 70], on: [1, 2, 3] },
        ],
        follow,
        () => ({ file_system: 'ext4' }),
      ),
    },
  },
});

/**
 * Needs the device, unlike the other two: its id goes into the uuids of the virtual machines,
 * which keeps those of different hosts apart.
 */
export const hypervisor = (follow: Follow, { id }: Device): Readings => ({
  software: {
    os: { family: 'esxi', name: 'Virtual machine host', version: '8.0.2', build: '22380479' },
  },
  system: {
    ram: memory(128, follow),
    disk: {
      physical,
      logical: logicalDisks(
        [{ name: 'datastore1', mount_point: '/datastore1', gib: 5589, use: [61, 83], on: [1, 2] }],
        follow,
        () => ({ file_system: 'VMFS-6' }),
      ),
    },
  },
  virtualization: { vm: virtualMachines(id) },
});
