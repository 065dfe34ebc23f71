import { Random } from '../core/random';
import { PASSWORD } from './createAccessKey';

/** Network equipment, servers, storage, printers and power supplies, as people see them. */
export const SPEAKS_SNMP = [2, 3, 4, 5, 10, 11, 22, 24, 52];

/** What the service tells of how a device is read. */
export interface SnmpCredentials {
  version?: string;
  snmp_read_community?: string;
  snmp_write_community?: string;
  username?: string;
  authentication_protocol?: string;
  encryption_protocol?: string;
  /** The same on two devices exactly when their credentials are. */
  fingerprint?: string;
}

/** The keys of a version 3 user are written, never told. */
export interface WrittenCredentials extends SnmpCredentials {
  authentication_key?: string;
  encryption_key?: string;
}

export function createSnmpCredentials({
  authentication_key,
  encryption_key,
  fingerprint: _,
  ...told
}: WrittenCredentials): SnmpCredentials {
  const keys = [authentication_key, encryption_key];
  const secret = [...keys, ...Object.entries(told).sort()];
  const created = { ...told, fingerprint: new Random(JSON.stringify(secret)).text(8) };
  const isLetIn = told.version?.startsWith('V3')
    ? keys.every((key) => key === undefined || key === PASSWORD)
    : COMMUNITIES.includes(told.snmp_read_community ?? '');
  if (isLetIn) fitting.add(created);
  return created;
}

const COMMUNITIES = [PASSWORD, 'quiet-harbour'];
const fitting = new WeakSet<SnmpCredentials>();

/** The devices let a collector in that has these. */
export const doFit = (credentials: SnmpCredentials | null): boolean =>
  credentials !== null && fitting.has(credentials);
