import { Random } from '../core/random';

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
  const secret = [authentication_key, encryption_key, ...Object.entries(told).sort()];
  return { ...told, fingerprint: new Random(JSON.stringify(secret)).text(8) };
}
