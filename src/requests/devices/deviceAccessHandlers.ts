import { answeredRecord, createdName } from '@/api/created';
import { at, deviceResource } from './deviceResource';

const credentials = deviceResource('/credentials/:purpose');
const snmpValidation = deviceResource('/snmp-status/validation');
const sessions = deviceResource('/c2e', {
  open: { method: 'POST', timeout: 65_000, transform: readSession },
});
const session = deviceResource('/c2e/:session_id');

export const deviceCredentialsHandler = {
  setCredentials(
    siteId: number,
    deviceId: number,
    username: string,
    password: string,
    purpose = 'device-management',
    internal_type_id?: number,
    custom_port?: number,
    site?: string,
    custom_driver_id?: number,
  ) {
    const extra_data = { custom_port, site, custom_driver_id };
    const hasExtraData = Object.values(extra_data).some((value) => value !== undefined);
    return credentials.put(
      { ...at(siteId, deviceId), purpose },
      { username, password, internal_type_id, ...(hasExtraData && { extra_data }) },
    );
  },
  deleteCredential: (siteId: number, deviceId: number, purpose = 'device-management') =>
    credentials.delete({ ...at(siteId, deviceId), purpose }),
};

/** Whether the site's agent can read a device over SNMP. */
export interface SnmpStatus {
  status: 'CHECKING' | 'READING_DATA' | 'NOT_FOUND' | 'NOT_READING_DATA';
  error?: string | null;
}

export const snmpDeviceCredentialsValidationHandler = {
  validate: (siteId: number, deviceId: number) =>
    snmpValidation.get<SnmpStatus>(at(siteId, deviceId)),
};

/** A remote connection that the site's agent relays to one port of a device. */
export interface C2eSession {
  id: string;
  device_id: number;
  device_port: number;
  protocol: string;
  status: 'ACTIVE' | (string & {});
}

interface OpenedSession {
  sessionId: string;
  result?: string;
  connection?: { link: string };
}

export const deviceC2eHandler = {
  async openC2eConnection(siteId: number, deviceId: number, request: object) {
    const opened = await sessions.open<OpenedSession>(at(siteId, deviceId), request);
    // Without an address the session can neither be shown nor closed.
    return opened.sessionId ? opened : Promise.reject();
  },
  getC2eConnection: (siteId: number, deviceId: number, sessionId: string) =>
    session.get<C2eSession>({ ...at(siteId, deviceId), session_id: sessionId }),
  getLatestC2eConnections: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    sessions.query<C2eSession[]>(at(siteId, deviceId), undefined, lifetime),
  deleteC2eConnection: (siteId: number, deviceId: number, sessionId: string) =>
    session.delete({ ...at(siteId, deviceId), session_id: sessionId }),
};

function readSession(body: string, headers: Headers): Partial<OpenedSession> {
  return { ...answeredRecord(body), sessionId: createdName(headers) };
}
