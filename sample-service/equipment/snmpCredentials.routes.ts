/*
 * Stores the SNMP credentials a site uses by default and tells whether a device can be read with
 * the ones that apply to it. The first route writes snmp_defaults, the second reads it, so a new
 * default counts from the next validation on.
 */
import { Refusal, refuseOtherFields, unreachable } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import {
  createSnmpCredentials,
  doFit,
  type SnmpCredentials,
  SPEAKS_SNMP,
} from './createSnmpCredentials';

const PROTOCOLS = ['MD5', 'SHA', 'SHA-224', 'SHA-256', 'SHA-384', 'SHA-512'];
const USER_FIELDS = [
  'username',
  'authentication_protocol',
  'authentication_key',
  'encryption_protocol',
  'encryption_key',
];

export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const { snmp_defaults, sites } = world.records;

  site.put('/default-snmp-credentials', async (c) => {
    const { version, ...body } = await c.req.json();
    // Decides the allowed fields and the stored shape; a missing version becomes the text
    // 'undefined' and so counts as a community version.
    const isUser = String(version).startsWith('V3');
    refuseOtherFields(body, isUser ? USER_FIELDS : ['read', 'write']);
    const { read, write, ...user } = body;
    const protocol = user.authentication_protocol;
    if (protocol && !PROTOCOLS.includes(protocol)) {
      throw new Refusal(400, 'UNKNOWN_PROTOCOL', `There is no protocol ${protocol}`);
    }
    const told = isUser ? user : { snmp_read_community: read, snmp_write_community: write };
    snmp_defaults.set(c.var.site.id, createSnmpCredentials({ version, ...told }));
    return done(c);
  });

  device.get('/snmp-status/validation', (c) => {
    const { agent_id, snmp_authentication } = c.var.device;
    if (sites.get(agent_id)?.status.value === 'OFFLINE') throw unreachable();
    // Comes after the offline test, so a check that the collector could not make is not noted.
    c.var.device.noteSnmpCheck();
    // The device's own credentials win over the site's default; null means that neither exists.
    const credentials = snmp_authentication ?? snmp_defaults.get(agent_id) ?? null;
    return c.json(validate(c.var.device, credentials));
  });
};

/** To a wrong community a device says nothing at all. */
function validate({ status, user_type }: Device, credentials: SnmpCredentials | null) {
  const isAnswering = status === 'ONLINE' && SPEAKS_SNMP.includes(user_type);
  if (isAnswering && doFit(credentials)) return { status: 'READING_DATA' };
  // Reached only when the credentials don't fit. A device that isn't answering times out below,
  // even with version 3.
  if (isAnswering && credentials?.version?.startsWith('V3')) {
    return { status: 'NOT_READING_DATA', error: 'Authentication failure: wrong user or key' };
  }
  return { status: 'NOT_FOUND', error: 'Request timed out' };
}
