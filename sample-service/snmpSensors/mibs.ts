/*
 * Holds the catalogue of SNMP nodes that devices here can answer, each with a read function that
 * works out its value from an Asked. The helper mib() turns short entries into full nodes by
 * adding what a group shares, and MIB_NODES joins the groups into one flat list. Building the list
 * reads nothing: a caller picks a node, fills an Asked for one device and row, and calls read.
 */
import type { PortTraffic } from '../ports/portTraffic';
import type { Measure } from '../timeline/measures';

type ValueType = 1 | 2 | 3;
/**
 * These numbers go out as value_type and are also the keys of ASN1, so changing one changes what
 * clients receive.
 */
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
  /** Of the port with the number of the row. */
  traffic(): PortTraffic;
  /**
   * Some readers take traffic and measure out of the object before calling them, so both must work
   * without a this.
   */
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

/**
 * A node as it is written below: at is its place under the OID of the group, and whatever the
 * whole group shares is left out.
 */
type Told = Pick<MibNode, 'name' | 'description' | 'read'> &
  Partial<Pick<MibNode, 'asn1' | 'possible_values'>> & { at: string; type: ValueType };

const ASN1 = { [TEXT]: 'OCTET STRING', [NUMBER]: 'Gauge32', [ENUM]: 'INTEGER' };

/**
 * The order matters: the default asn1 comes before the spread, so an entry's own wins, as
 * TimeTicks does over Gauge32 for sysUpTime. The oid joins group and place: 1.3.6.1.2.1.1 and 3
 * give 1.3.6.1.2.1.1.3, still without the final row, or 0 for a single value.
 */
const mib = (
  mib_name: string,
  mib_oid: string,
  node_type: MibNode['node_type'],
  nodes: readonly Told[],
): MibNode[] =>
  nodes.map(({ at, type, ...node }) => ({
    asn1: ASN1[type],
    ...node,
    oid: `${mib_oid}.${at}`,
    value_type: type,
    node_type,
    mib_oid,
    mib_name,
  }));

/**
 * Makes a reader of whole numbers for a load between low and high. The row becomes part of the
 * measure's name, so the processor, which has row 0, asks for 'cpu 0'.
 */
const busy = (name: string, low: number, high: number) => (asked: Asked) =>
  Math.round(asked.measure({ name: `${name} ${asked.row}`, low, high, rhythm: 'WORK' }));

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
      asn1: 'TimeTicks',
      name: 'sysUpTime',
      description: 'Hundredths of a second since the management part of the device was started.',
      // From milliseconds to hundredths of a second: 60,000 becomes 6,000.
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
      // The numbers are keys of UP_OR_DOWN; 3, testing, is never told.
      read: ({ isUp }) => (isUp ? 1 : 2),
    },
    {
      at: '10',
      type: NUMBER,
      name: 'ifInOctets',
      description: 'Bytes that come in at each port in a second, also those of its frames.',
      read: ({ traffic }) => traffic().in_octets,
    },
    {
      at: '13',
      type: NUMBER,
      name: 'ifInDiscards',
      description:
        'Packets that come in at each port in a second and are thrown away though nothing is wrong with them. One possible reason is that there is no room left to keep them until they can be passed on.',
      read: ({ traffic }) => traffic().in_discards,
    },
    {
      at: '14',
      type: NUMBER,
      name: 'ifInErrors',
      description: 'Packets that come in broken at each port in a second.',
      read: ({ traffic }) => traffic().in_errors,
    },
    {
      at: '16',
      type: NUMBER,
      name: 'ifOutOctets',
      description: 'Bytes that go out at each port in a second, also those of its frames.',
      read: ({ traffic }) => traffic().out_octets,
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
