/*
 * Makes the readings of the virtual machines on a host from a fixed table. Power state and boot
 * time are functions of the moment asked for, so history and present agree without anything being
 * stored.
 */
import { DAY } from '../core/time';
import { GIB, listed, type Readings } from './reading';

/**
 * The last row is special by its position: it is mostly off and has neither host name nor address.
 * A new machine has to go before it.
 */
const MACHINES: readonly [name: string, system: string, gib: number, processors: number][] = [
  ['booking-db', 'Debian GNU/Linux 12 (64-bit)', 32, 8],
  ['booking-web', 'Debian GNU/Linux 12 (64-bit)', 8, 4],
  ['door-access', 'Microsoft Windows Server 2019 (64-bit)', 16, 4],
  ['mail-gateway', 'Ubuntu Linux (64-bit)', 8, 2],
  ['monitoring', 'Ubuntu Linux (64-bit)', 4, 2],
  ['till-sync', 'Microsoft Windows 10 (64-bit)', 8, 2],
  // People name things as they like.
  ['=old test <img src=x onerror=alert(1)>', 'Other (32-bit)', 2, 1],
];

/** The last one is only switched on for a day now and then. */
const isOn = (place: number, at: number): boolean =>
  place < MACHINES.length - 1 || Math.floor(at / DAY) % 5 === 0;

export const virtualMachines = (deviceId: number): Readings =>
  listed(
    MACHINES.map(([name, guest_full_name, gib, num_cpu], place) => ({
      name,
      // For the last machine day 20 is on and days 21 to 24 are off, counted from the epoch in
      // UTC.
      power_state: (at) => (isOn(place, at) ? 'poweredOn' : 'poweredOff'),
      guest_full_name,
      memory_size: gib * GIB,
      num_cpu,
      num_ethernet_cards: 1,
      num_virtual_disks: gib > 8 ? 2 : 1,
      host_name: place < MACHINES.length - 1 ? `${name}.lan` : '',
      ip_address: place < MACHINES.length - 1 ? `192.168.1.${201 + place}` : '',
      vm_path_name: `[datastore1] vm-${place}/vm-${place}.vmx`,
      instance_uuid: `5030${deviceId}-7c1e-4d2a-9b60-0000000000${place}1`,
      uuid: `4230${deviceId}-11aa-4f5c-8e21-0000000000${place}2`,
      // Rounded down to a multiple of 40 days, so it stays put between restarts: on day 100 it
      // tells day 80, and from day 120 on it tells day 120. A machine that is off has none.
      boot_time: (at) =>
        isOn(place, at) ? new Date(Math.floor(at / (40 * DAY)) * 40 * DAY).toISOString() : '',
      suspend_time: '',
      overall_status: 'green',
      version: 'vmx-19',
    })),
  );
