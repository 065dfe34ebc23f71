import { wellKnownPorts } from './wellKnownPorts';

const ANSWERS_SNMP = ['READING_DATA', 'NOT_READING_DATA'];

/** What a device offers on its network, each once, by name. */
export function deviceServices(
  ports: readonly { port: number }[] | undefined,
  snmpStatus?: string | null,
): string[] {
  const names = (ports ?? []).flatMap(({ port }) => wellKnownPorts[port] ?? []);
  if (snmpStatus && ANSWERS_SNMP.includes(snmpStatus)) names.push('SNMP');
  return [...new Set(names)].sort();
}
