/*
 * Opens, lists and closes remote connections. A new one passes the checks of its fields, the site
 * and the port, then goes to the front of the site's list as a session made by relay(), which ends
 * by the clock. The answer holds a link; except for tcp it leads to the relay page, which finds
 * the session by the same id in the same list.
 */
import { isOneOf, isWhole, refuseNonsense } from '../core/changes';
import { notFound, Refusal, unreachable } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { roleOf } from '../equipment/roles';
import { type RemoteConnection, relay } from './sessions.records';

const FIRST_PUBLIC_PORT = 20_000;
/** Up to here a port is open only if the collector has found it so. */
const LAST_WELL_KNOWN_PORT = 1023;
/** Cameras tell themselves where their picture comes from. */
const CAMERA_PORT = 554;

const MEMBERS = {
  schema: isOneOf('http', 'https', 'rdp', 'ssh', 'telnet', 'tcp', 'rtsp'),
  authentication: isOneOf('RSA'),
  port: isWhole(1, 65_535),
};

/** Remote connections: the site's collector relays one port of a device to the outside. */
export const addRoutes: AddRoutes = ({ site, device, world: { records, now } }) => {
  const ofSite = (id: number) => records.sessions_to_devices.get(id);
  const ofDevice = ({ id, agent_id }: Device) =>
    ofSite(agent_id).filter(({ device_id }) => device_id === id);
  // The filter copies the list but not the sessions, so a status set on the result changes the
  // stored one.
  const sessionOf = (on: Device, id: string): RemoteConnection => {
    const session = ofDevice(on).find((one) => one.id === id);
    if (!session) throw notFound('connection');
    return session;
  };

  site.get('/c2e', (c) => c.json(ofSite(c.var.site.id)));
  device.get('/c2e', (c) => c.json(ofDevice(c.var.device)));
  device.get('/c2e/:session', (c) => c.json(sessionOf(c.var.device, c.req.param('session'))));

  device.post('/c2e', async (c) => {
    const wish = await c.req.json<{ schema: string; authentication: string; port?: number }>();
    refuseNonsense(wish, MEMBERS);
    const { schema, authentication } = wish;
    // For rtsp a port in the request is ignored and may be missing; for the rest a missing one is
    // refused below.
    const port = schema === 'rtsp' ? CAMERA_PORT : wish.port;
    if (!schema || !authentication || !port) {
      throw new Refusal(400, 'INVALID_REQUEST', 'Tell schema, port and the authentication RSA');
    }
    if (c.var.site.status.value === 'OFFLINE') throw unreachable();
    refuseClosed(c.var.device, port);

    const { id: device_id, agent_id } = c.var.device;
    const sessions = ofSite(agent_id);
    // Counts the sessions of the whole site: with four in the list, device 20001 gets 20001-5.
    // Closing removes nothing from the list, so numbers aren't given twice.
    const id = `${device_id}-${sessions.length + 1}`;
    sessions.unshift(relay({ id, device_id, device_port: port, protocol: schema }, now));
    // The length is read after the new session went in, so the fifth one gets port 20005, the same
    // number as in its id.
    const link =
      schema === 'tcp'
        ? `tcp://relay.sample.test:${FIRST_PUBLIC_PORT + sessions.length}`
        : `${new URL(c.req.url).origin}/sample/relay/${agent_id}/${id}`;
    const address = `${new URL(c.req.url).pathname}/${id}`;
    return c.json({ result: 'ok', connection: { link } }, 201, { Location: address });
  });

  device.delete('/c2e/:session', (c) => {
    // Ends the session at once but leaves it in the list, where it is told as CLOSED.
    sessionOf(c.var.device, c.req.param('session')).status = 'CLOSED';
    return done(c);
  });

  // Silence is looked at before the port, so a device that is down gives 504 whatever port is
  // asked for.
  function refuseClosed(target: Device, port: number): void {
    if (!records.timeline.isHeard(target)) {
      throw new Refusal(504, 'DEVICE_UNREACHABLE', 'The device does not answer');
    }
    const isFound = roleOf(target).ports?.includes(port);
    // Port 8080 passes for any device that is heard, whereas 25 needs to be among the ports of its
    // role. A role without ports counts as having none open.
    if (port === CAMERA_PORT || isFound || port > LAST_WELL_KNOWN_PORT) return;
    const what = `${target.name} lets nobody in on port ${port}`;
    throw new Refusal(409, 'CONNECTION_REFUSED', what);
  }
};
