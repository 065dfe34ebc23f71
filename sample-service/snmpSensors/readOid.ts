import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { isPortUp, portsOf, trafficAt } from '../ports/portTraffic';
import { MIB_NODES, type MibNode } from './mibs';

const DISKS = 2;

/** The rows of the table that a column belongs to. */
export function rowsOf(device: Device, { node_type, mib_name }: MibNode): number[] {
  if (node_type === 'SCALAR') return [0];
  const count = mib_name === 'Disks' ? DISKS : Math.max(portsOf(device).length, 1);
  return Array.from({ length: count }, (_, place) => place + 1);
}

/** The kind of value that an address such as "1.3.6.1.2.1.1.3.0" stands for, and its row. */
export function findNode(oid: string): { node: MibNode; row: number } | undefined {
  const end = oid.lastIndexOf('.');
  const node = MIB_NODES.find((one) => one.oid === oid.slice(0, end));
  return node && { node, row: Number(oid.slice(end + 1)) };
}

/** What a device told at a time; without one that it could be asked at, nothing. */
export function readOid(
  world: World,
  device: Device,
  oid: string,
  at: number,
): { value: string; enum_value: string | null } | null {
  const { timeline } = world.records;
  const found = findNode(oid);
  if (!found || !timeline.isHeard(device, at)) return null;
  const { node, row } = found;
  const value = node.read({
    row,
    name: device.name,
    model: device.model ?? 'Device',
    isUp: isPortUp(world, device, row, at),
    upFor: at - timeline.conditionOf(device, at).since,
    traffic: () => trafficAt(world, device, row, at),
    measure: (measure) => timeline.valueOf(device, measure, at) ?? measure.low,
  });
  return { value: String(value), enum_value: node.possible_values?.[value] ?? null };
}
