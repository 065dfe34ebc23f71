import type { Device } from '../devices/devices.records';
import type { Follow, Readings } from './reading';
import { hardwareSensors } from './sensors';

/** Watches the hardware of a server, whatever system runs on it. */
export const managementBoard =
  (family: 'idrac' | 'hp_ilo', vendor: string) =>
  (follow: Follow, { details }: Device): Readings => ({
    software: {
      os: {
        family,
        name: 'Management board',
        version: '5.10',
        vendor,
        serial: details.serial ?? '',
      },
    },
    system: { sensor: hardwareSensors(follow) },
  });
