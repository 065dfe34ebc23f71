/*
 * Makes up the pages that a device shows a script at a given moment. pageOf picks a page by
 * user_type and path; readPage then hands it a measure function bound to that world, device and
 * time. Pages keep no state between reads, as their values follow from the timeline, the device
 * and the time asked for. The lock is not looked at here: runScript compares isLocked with the
 * login between the two calls.
 */
import type { World } from '../core/records';
import { DAY, HOUR } from '../core/time';
import type { Device } from '../devices/devices.records';
import { isPortUp, portsOf } from '../ports/portTraffic';
import type { Measure } from '../timeline/measures';

/** What a device tells a script that reaches it: page by page, as data. */
export interface DevicePage {
  /** Only to who knows a user and its password. */
  isLocked?: boolean;
  read(asked: Asked): unknown;
}

interface Asked {
  world: World;
  device: Device;
  at: number;
  /** A whole number, unless told how many decimals. */
  measure(name: string, low: number, high: number, more?: More): number;
}

type More = Pick<Measure, 'rhythm'> & { decimals?: number };

const GB = 1024 ** 3;
const WORK = { rhythm: 'WORK' } as const;
const EVENING = { rhythm: 'EVENING' } as const;

const battery: DevicePage = {
  read: ({ measure }) => {
    // Measured once and used twice, so that minutes_left agrees with the load beside it: a load of
    // 18 leaves 50 minutes, one of 74 leaves 12.
    const load = measure('load', 18, 74, WORK);
    return {
      charge: measure('charge', 92, 100),
      minutes_left: Math.round(900 / load),
      load,
      input: measure('input', 226, 234),
      output: 230,
      temperature: measure('battery temperature', 24, 33, WORK),
    };
  },
};

/**
 * The position of a name gives its id, its measure and its range. File server, at place 1, has id
 * 2 and is read as "outlet 1" between 21 and 100, so reordering changes all three.
 */
const HANGS_ON_IT = ['Core switch', 'File server', 'Backup NAS', 'Door controller', 'Recorder', ''];

const outlets: DevicePage = {
  read: ({ measure }) =>
    HANGS_ON_IT.map((name, place) => ({
      id: place + 1,
      name: name || 'Not used',
      power: name ? measure(`outlet ${place}`, 9 + place * 12, 40 + place * 60, WORK) : 0,
      state: name ? 'On' : 'Off',
    })),
};

const supplies: DevicePage = {
  read: ({ measure, device }) => ({
    supplies: ['Black toner', 'Cyan toner', 'Magenta toner', 'Yellow toner', 'Drum'].map(
      (name) => ({ name, left: 100 - measure(name, 5, 96, { rhythm: 'FILLING' }) }),
    ),
    trays: [1, 2].map((id) => ({ id, size: id === 1 ? 'A4' : 'A3', state: 'Filled' })),
    pages: 18_000 + (device.id % 977) * 31,
  }),
};

const volumes: DevicePage = {
  isLocked: true,
  read: ({ measure }) =>
    [
      { id: 'data', size: 3726 },
      { id: 'backup', size: 7452 },
    ].map(({ id, size }) => {
      // A percentage, while free is in bytes: with 50 used, "data" has 1863 * GB left.
      const used = measure(`volume ${id}`, 35, 94, { rhythm: 'FILLING' });
      return { id, used, free: Math.round((1 - used / 100) * size * GB), state: 'Healthy' };
    }),
};

const backup: DevicePage = {
  isLocked: true,
  read({ device, at }) {
    // Two o'clock UTC on the day of `at`. Asked at 01:00, that is still to come, so the last
    // finished backup is the one of the day before.
    const night = Math.floor(at / DAY) * DAY + 2 * HOUR;
    const finished = night > at ? night - DAY : night;
    // The sum keeps a fraction of 2/24 from the hour, so a comparison with 0 would never match; "<
    // 1" accepts the whole day. Day 20,000 and id 9 add up to 20,009, a multiple of 11, so that
    // night fails.
    const hasFailed = (finished / DAY + device.id) % 11 < 1;
    return {
      finished: new Date(finished).toISOString(),
      result: hasFailed ? 'Target full' : 'Complete',
    };
  },
};

const ports: DevicePage = {
  isLocked: true,
  read: ({ world, device, at }) =>
    portsOf(device).map(({ id, name, details }, place) => ({
      id: Number(id),
      name,
      state: isPortUp(world, device, place + 1, at) ? 'Up' : 'Down',
      watts: isPortUp(world, device, place + 1, at)
        ? Math.round((details?.power_consumption ?? 0) / 100) / 10
        : 0,
    })),
};

const certificate: DevicePage = {
  // Adding the id before the division and taking it off afterwards shifts the cycle for each
  // device. On day 20,000 device 7 gets 222 * 90 + 90 - 7 = day 20,063. The end lies after `at`,
  // by ninety days at most.
  read: ({ device, at }) => ({
    issuer: device.id % 3 === 0 ? device.name : 'Northern Certificates',
    // Renewed every ninety days, each device on another day.
    ends: new Date(
      (Math.floor((at / DAY + device.id) / 90) * 90 + 90 - device.id) * DAY,
    ).toISOString(),
  }),
};

const PEOPLE = ['a.rahman', 'b.olsen', 'c.meyer', 'j.weber', 'l.novak'];

const vpnUsers: DevicePage = {
  isLocked: true,
  // The measure is rounded to a whole number, so it can serve as a count. People are taken from
  // the front: a count of 2 gives the first two names of the list.
  read: ({ measure }) =>
    PEOPLE.slice(0, measure('vpn users', 1, PEOPLE.length, WORK)).map((id) => ({
      id,
      minutes: measure(`vpn ${id}`, 5, 400),
      rate: measure(`vpn rate ${id}`, 20_000, 9_000_000, WORK),
    })),
};

const line: DevicePage = {
  read: ({ measure }) => ({
    provider: 'Main line',
    received: measure('received', 2_000_000, 480_000_000, WORK),
    sent: measure('sent', 400_000, 61_000_000, WORK),
  }),
};

const radios: DevicePage = {
  read: ({ measure }) =>
    ['2.4 GHz', '5 GHz'].map((id) => ({
      id,
      clients: measure(`clients ${id}`, 1, 24, WORK),
      air_time: measure(`air time ${id}`, 4, 71, WORK),
    })),
};

const climate: DevicePage = {
  read: ({ measure }) => ({
    temperature: measure('room', 18, 25, { ...WORK, decimals: 1 }),
    humidity: measure('humidity', 34, 58),
  }),
};

const recording: DevicePage = {
  isLocked: true,
  read: ({ measure, device }) => ({
    isRecording: device.id % 7 !== 0,
    days: measure('days kept', 9, 31),
    gaps: device.id % 5 === 0 ? measure('gaps', 0, 6, EVENING) : 0,
  }),
};

const hours: DevicePage = {
  // Grows by one for five hours of clock time and starts again from 0 at 6000. The id sets devices
  // 37 hours apart.
  read: ({ device, at }) => ({ hours: Math.floor((at / HOUR / 5 + device.id * 37) % 6000) }),
};

const services: DevicePage = {
  isLocked: true,
  // The five places are consecutive, so at most one service of a device is stopped: for id 11 it
  // is the database, at place 2.
  read: ({ measure, device }) =>
    ['backup-agent', 'booking', 'database', 'print-spooler', 'web-server'].map((id, place) => ({
      id,
      state: (device.id + place) % 13 === 0 ? 'Stopped' : 'Running',
      memory: measure(`memory of ${id}`, 40, 900, WORK) * 1024 ** 2,
    })),
};

const onSwitch = { '/ports': ports, '/certificate': certificate };

/** By the type that people see. */
const PAGES: Record<number, Record<string, DevicePage>> = {
  2: { '/line': line, '/vpn-users': vpnUsers, '/certificate': certificate },
  3: onSwitch,
  4: {
    ...onSwitch,
    '/power': {
      isLocked: true,
      read: ({ device }) => ({
        budget: ((device.details as { max_power?: number }).max_power ?? 65_000) / 1000,
      }),
    },
  },
  5: { '/radios': radios, '/certificate': certificate },
  6: { '/line': line, '/vpn-users': vpnUsers, '/certificate': certificate },
  10: {
    '/services': services,
    '/volumes': volumes,
    '/backup': backup,
    '/certificate': certificate,
  },
  11: { '/volumes': volumes, '/backup': backup, '/certificate': certificate },
  22: { '/supplies': supplies },
  24: { '/battery': battery, '/outlets': outlets, '/certificate': certificate },
  40: { '/hours': hours },
  41: { '/hours': hours },
  50: { '/recording': recording },
  55: { '/climate': climate },
};

export const pageOf = ({ user_type }: Device, path: string): DevicePage | undefined =>
  PAGES[user_type]?.[path];

export function readPage(world: World, device: Device, page: DevicePage, at: number): unknown {
  const measure: Asked['measure'] = (name, low, high, { rhythm, decimals = 0 } = {}) => {
    // Where the timeline has no value, the low bound stands in, so pages can calculate without a
    // check for null.
    const value = world.records.timeline.valueOf(device, { name, low, high, rhythm }, at) ?? low;
    return Math.round(value * 10 ** decimals) / 10 ** decimals;
  };
  return page.read({ world, device, at, measure });
}
