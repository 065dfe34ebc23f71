import type { Measure } from '../timeline/measures';

export type ValueType = 1 | 2 | 3;
export const [TEXT, NUMBER, ENUM] = [1, 2, 3] as const;

/** What a reading can depend on. */
export interface Asked {
  /** Of a table; 0 for what a device has once. */
  row: number;
  name: string;
  model: string;
  isUp: boolean;
  /** Milliseconds since it came online. */
  upFor: number;
  measure(measure: Measure): number;
}

export interface MibNode {
  oid: string;
  name: string;
  description: string;
  value_type: ValueType;
  node_type: 'SCALAR' | 'COLUMN';
  mib_oid: string;
  mib_name: string;
  asn1: string;
  possible_values?: Record<string, string>;
  read(asked: Asked): string | number;
}

type Told = Pick<MibNode, 'name' | 'description' | 'read'> &
  Partial<Pick<MibNode, 'possible_values'>> & { at: string; type: ValueType };

const ASN1 = { [TEXT]: 'OCTET STRING', [NUMBER]: 'Gauge32', [ENUM]: 'INTEGER' };

const mib = (
  mib_name: string,
  mib_oid: string,
  node_type: MibNode['node_type'],
  nodes: readonly Told[],
): MibNode[] =>
  nodes.map(({ at, type, ...node }) => ({
    ...node,
    oid: `${mib_oid}.${at}`,
    value_type: type,
    node_type,
    mib_oid,
    mib_name,
    asn1: ASN1[type],
  }));

const busy = (name: string, low: number, high: number) => (asked: Asked) =>
  Math.round(asked.measure({ name: `${name} ${asked.row}`, low, high, rhythm: 'WORK' }));

/** Nothing passes through a port that is down. */
const passing = (name: string, high: number) => {
  const read = busy(name, 0, high);
  return (asked: Asked) => (asked.isUp ? read(asked) : 0);
};

const UP_OR_DOWN = { 1: 'up', 2: 'down', 3: 'testing' };

/** What the network equipment here tells over SNMP. */
export const MIB_NODES: readonly MibNode[] = [
  ...mib('System', '1.3.6.1.2.1.1', 'SCALAR', [
    {
      at: '1',
      type: TEXT,
      name: 'sysDescr',
      description: 'What the device is, with the version of its software.',
      read: ({ model }) => `${model}, software 12.4.0`,
    },
    {
      at: '3',
      type: NUMBER,
      name: 'sysUpTime',
      description: 'Hundredths of a second since the management part of the device was started.',
      read: ({ upFor }) => Math.round(upFor / 10),
    },
    {
      at: '5',
      type: TEXT,
      name: 'sysName',
      description: 'The name that was given to the device.',
      read: ({ name }) => name.toLowerCase().replaceAll(' ', '-'),
    },
  ]),
  ...mib('Processor', '1.3.6.1.4.1.2021.11', 'SCALAR', [
    {
      at: '9',
      type: NUMBER,
      name: 'ssCpuUser',
      description: 'How busy the processor is, in percent, over the last minute.',
      read: busy('cpu', 3, 88),
    },
  ]),
  ...mib('Interfaces', '1.3.6.1.2.1.2.2.1', 'COLUMN', [
    {
      at: '2',
      type: TEXT,
      name: 'ifDescr',
      description: 'The name of each port, as its maker calls it.',
      read: ({ row }) => `Port ${row}`,
    },
    {
      at: '8',
      type: ENUM,
      name: 'ifOperStatus',
      description: 'Whether something can pass through each port now.',
      possible_values: UP_OR_DOWN,
      read: ({ isUp }) => (isUp ? 1 : 2),
    },
    {
      at: '10',
      type: NUMBER,
      name: 'ifInOctets',
      description: 'Bytes that came in at each port, also those of its frames.',
      read: passing('in', 400),
    },
    {
      at: '13',
      type: NUMBER,
      name: 'ifInDiscards',
      description:
        'Packets that came in at each port and were thrown away though nothing was wrong with them. One possible reason is that there was no room left to keep them until they could be passed on.',
      read: passing('discards', 3),
    },
    {
      at: '14',
      type: NUMBER,
      name: 'ifInErrors',
      description: 'Packets that came in broken at each port.',
      read: passing('errors', 12),
    },
    {
      at: '16',
      type: NUMBER,
      name: 'ifOutOctets',
      description: 'Bytes that went out at each port, also those of its frames.',
      read: passing('out', 400),
    },
  ]),
  ...mib('Disks', '1.3.6.1.4.1.2021.9.1', 'COLUMN', [
    {
      at: '9',
      type: NUMBER,
      name: 'dskPercent',
      description: 'How full each disk is, in percent.',
      read: ({ row, measure }) =>
        Math.round(measure({ name: `disk ${row}`, low: 30, high: 99, rhythm: 'FILLING' })),
    },
  ]),
];
