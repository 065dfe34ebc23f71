/*
 * Opens, lists and closes remote connections to the ports of a device. They are kept in one list
 * for each site, newest first, and the routes of a device filter or extend that same list. Closing
 * only marks a connection, so it stays in the list.
 */
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

const FIRST_PUBLIC_PORT = 20_000;

const SCHEMAS = ['http', 'https', 'rdp', 'ssh', 'telnet', 'tcp', 'rtsp'];
/** Cameras tell themselves where their picture comes from. */
const CAMERA_PORT = 554;

interface Wish {
  schema: string;
  authentication: string;
  port?: number;
}

/** Remote connections: the site's collector relays one port of a device to the outside. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const ofSite = (id: number) => world.records.sessions_to_devices.get(id);

  site.get('/c2e', (c) => c.json(ofSite(c.var.site.id)));
  device.get('/c2e', (c) =>
    c.json(ofSite(c.var.site.id).filter(({ device_id }) => device_id === c.var.device.id)),
  );
  device.post('/c2e', async (c) => {
    const wish = await c.req.json<Wish>();
    refuseOtherFields(wish, ['schema', 'authentication', 'port']);
    const { schema, authentication } = wish;
    // For rtsp the camera port replaces whatever port was sent; the other schemas must bring one,
    // and 0 counts as missing.
    const port = schema === 'rtsp' ? CAMERA_PORT : wish.port;
    if (!SCHEMAS.includes(schema) || authentication !== 'RSA' || !port) {
      throw new Refusal(400, 'INVALID_REQUEST', 'Tell schema, port and the authentication RSA');
    }
    const sessions = ofSite(c.var.site.id);
    // Counted before the new entry goes in: with two connections on the site, device 12 gets 12-3.
    const id = `${c.var.device.id}-${sessions.length + 1}`;
    sessions.unshift({
      id,
      device_id: c.var.device.id,
      device_port: port,
      protocol: schema,
      status: 'ACTIVE',
    });
    // Counted after it went in, so the first connection gets port 20001.
    const link = `${schema}://relay.sample.test:${FIRST_PUBLIC_PORT + sessions.length}`;
    const address = `${new URL(c.req.url).pathname}/${id}`;
    return c.json({ result: 'ok', connection: { link } }, 201, { Location: address });
  });
  device.delete('/c2e/:session', (c) => {
    const session = ofSite(c.var.site.id).find(({ id }) => id === c.req.param('session'));
    if (!session) throw notFound('connection');
    session.status = 'CLOSED';
    return done(c);
  });
};
