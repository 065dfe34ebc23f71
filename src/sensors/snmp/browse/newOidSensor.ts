import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import type { MibNode } from './supportedMibs';

export const rowOf = (oid: string): string => oid.slice(oid.lastIndexOf('.') + 1);

/** What a device has once stands in row 0. */
export const watchedOid = ({ oid, node_type }: Pick<MibNode, 'oid' | 'node_type'>): string =>
  node_type === 'SCALAR' ? `${oid}.0` : oid;

/** A node as the service takes it for a sensor; of a column it names one row. */
export function toNewOidSensor(node: MibNode): NewOidSensor {
  const { name, value_type, description, mib_oid, node_type, oid } = node;
  return {
    name,
    value_type,
    description: description ?? '',
    // What people enter by hand is its own MIB, too.
    mib_oid: mib_oid ?? oid,
    oid: watchedOid(node),
    custom_name: node_type === 'COLUMN' ? `${rowOf(oid)} | ${name}` : name,
  };
}

/** A suggestion names its place already. What else the service tells of it isn't sent back. */
export const fromSuggestion = (suggested: NewOidSensor): NewOidSensor => {
  const { name, value_type, description, mib_oid, oid, custom_name } = suggested;
  return { name, value_type, description, mib_oid, oid, custom_name: custom_name ?? name };
};
