import type { SnmpAuthentication } from '@/requests/devices/deviceRecord';
import {
  AUTHENTICATION_PROTOCOL,
  AUTHENTICATION_PROTOCOL_REST,
  ENCRYPTION_METHOD,
  protocolId,
} from './snmpProtocols';

/** What people enter. Protocols go by their names; an empty one is none. */
export interface SnmpForm {
  version: '1' | '2' | '3';
  readCommunity: string;
  writeCommunity: string;
  user: string;
  authentication: string;
  password: string;
  encryptionType: string;
  encryptionKey: string;
}

const EMPTY: SnmpForm = {
  version: '2',
  readCommunity: '',
  writeCommunity: '',
  user: '',
  authentication: '',
  password: '',
  encryptionType: '',
  encryptionKey: '',
};

/** Credentials as the service takes them for devices; what is undefined is not sent. */
export interface SnmpChanges extends SnmpAuthentication {
  authentication_key?: string;
  encryption_key?: string;
}

export function getSnmpInfoFromEntity(stored?: SnmpAuthentication | null) {
  return {
    version: stored?.version?.slice(0, 2),
    readCommunity: stored?.snmp_read_community,
    writeCommunity: stored?.snmp_write_community,
    username: stored?.username,
    authenticationProtocolId: protocolId(AUTHENTICATION_PROTOCOL, stored?.authentication_protocol),
    encryptionProtocolId: protocolId(ENCRYPTION_METHOD, stored?.encryption_protocol),
  };
}

/** The communities that devices have now. A device that was given a user may still tell its old ones. */
export function storedCommunities(stored?: SnmpAuthentication | null) {
  const { version, readCommunity, writeCommunity } = getSnmpInfoFromEntity(stored);
  return version && version !== 'V3' ? { readCommunity, writeCommunity } : {};
}

/** Secrets are never filled in: a community that is left empty stays as it is. */
export function toSnmpForm(stored?: SnmpAuthentication | null): SnmpForm {
  const info = getSnmpInfoFromEntity(stored);
  const version = info.version?.[1];
  if (version !== '3') return { ...EMPTY, version: version === '1' ? '1' : '2' };
  return {
    ...EMPTY,
    version,
    user: info.username ?? '',
    authentication: AUTHENTICATION_PROTOCOL[info.authenticationProtocolId ?? 0] ?? '',
    encryptionType: ENCRYPTION_METHOD[info.encryptionProtocolId ?? 0] ?? '',
  };
}

/** Several devices start with their common credentials, or with what most networks use. */
export function toCommonForm(
  devices: readonly { snmp_authentication?: SnmpAuthentication | null }[],
) {
  const [first, ...others] = devices.map(({ snmp_authentication }) => snmp_authentication);
  const isShared = others.every((other) => other?.fingerprint === first?.fingerprint);
  if (isShared) return { stored: first, form: toSnmpForm(first) };
  const version = first?.version?.slice(0, 2);
  const isSameVersion = others.every((other) => other?.version?.slice(0, 2) === version);
  const form: SnmpForm = {
    ...EMPTY,
    version: isSameVersion ? toSnmpForm(first).version : EMPTY.version,
    readCommunity: 'public',
    writeCommunity: 'private',
  };
  return { stored: undefined, form };
}

/** A community that is left empty stays as it is. */
export const leavesCommunity = ({ version, readCommunity, writeCommunity }: SnmpForm): boolean =>
  version !== '3' && !(readCommunity.trim() && writeCommunity.trim());

/** A blank that was pasted along would lock everybody out; only keys may have some. */
export function toDeviceCredentials(
  form: SnmpForm,
  stored?: SnmpAuthentication | null,
): SnmpChanges {
  if (form.version !== '3') {
    const known = storedCommunities(stored);
    return {
      version: `V${form.version}`,
      snmp_read_community: form.readCommunity.trim() || known.readCommunity,
      snmp_write_community: form.writeCommunity.trim() || known.writeCommunity,
    };
  }
  const { user, authentication, password, encryptionType, encryptionKey } = form;
  return {
    username: user.trim(),
    version: 'V3_NO_AUTH',
    ...(authentication && {
      version: 'V3_AUTH_NO_PRIV',
      authentication_protocol: authentication,
      authentication_key: password,
    }),
    ...(encryptionType && {
      version: 'V3_AUTH_PRIV',
      encryption_protocol: encryptionType,
      encryption_key: encryptionKey,
    }),
  };
}

/** The keys of a user are written, never kept. */
export function withoutKeys({
  authentication_key: _,
  encryption_key: __,
  ...known
}: SnmpChanges): SnmpAuthentication {
  return known;
}

/** The same credentials as the default of a site, where the service names some things otherwise. */
export function toSiteDefault(credentials: SnmpChanges): object {
  const { version, snmp_read_community, snmp_write_community, ...user } = credentials;
  if (!version?.startsWith('V3')) {
    return { version, read: snmp_read_community, write: snmp_write_community };
  }
  const id = protocolId(AUTHENTICATION_PROTOCOL, user.authentication_protocol) ?? 0;
  return { ...user, version, authentication_protocol: AUTHENTICATION_PROTOCOL_REST[id] };
}
