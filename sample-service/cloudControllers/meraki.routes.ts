/*
 * Connects a site to its cloud account in steps. POST checks the key and makes an INCOMPLETE
 * connection, the organization and network routes show what can be chosen, and PUT stores the
 * choice, brings its access points and can make the connection ACTIVE. Connections live in the
 * shared records, by site; keys stay in a map of this module's routes, and the answers do not
 * contain them.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { MerakiConnection } from './controllers.records';
import { learnDevices } from './learnedDevices';
import { networksOf, organizationsOf } from './merakiAccount';
import { statusAfter } from './statusAfter';

const PATH = '/remote-connection/cisco-meraki';

type Told = { api_key?: string } & Partial<MerakiConnection>;

/** The account of a site's networks in the cloud: its key first, then what of it belongs to the site. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  const { merakiConnections } = world.records;
  /** What the key of a connection opens; the key itself is kept nowhere else. */
  const keys = new Map<number, string>();
  // A connection that was in the records from the start has no key in the map, so it sees the
  // organizations of `sample`.
  const keyOf = (siteId: number) => keys.get(siteId) ?? 'sample';

  site.get(PATH, (c) => c.json([...merakiConnections.get(c.var.site.id).values()]));
  site.post(PATH, async (c) => {
    const connections = merakiConnections.get(c.var.site.id);
    // The body is awaited before the size is looked at. From there to `set` nothing waits, so two
    // requests at once cannot both find the site free.
    const { api_key } = await told(c.req.json());
    if (connections.size > 0) {
      throw new Refusal(409, 'ALREADY_EXISTS', 'The site is connected already');
    }
    keys.set(c.var.site.id, soundKey(api_key));
    const id = nextId(connections);
    connections.set(id, { id, status: 'INCOMPLETE', configuration_data: {} });
    return created(c, id);
  });

  site.put(`${PATH}/:connection{[0-9]+}`, async (c) => {
    const connection = merakiConnections.get(c.var.site.id).get(Number(c.req.param('connection')));
    if (!connection) throw notFound('connection');
    const { api_key, status, configuration_data } = await told(c.req.json());
    if (api_key !== undefined) keys.set(c.var.site.id, soundKey(api_key));
    if (configuration_data) {
      const { id = '', networks = [] } = configuration_data.organization ?? {};
      const known = networksOf(id).map((network) => network.id);
      // `every` is true for an empty list, so that case needs its own test. One foreign network
      // refuses the whole choice: N_51100200 does not pass under 549236.
      if (networks.length === 0 || !networks.every((one) => known.includes(one.id))) {
        throw new Refusal(400, 'INVALID_NETWORKS', 'These are no networks of the organization');
      }
      connection.configuration_data = configuration_data;
      const places = networks.map(({ name }) => name);
      // Replaces the access points of an earlier choice: two networks give two devices, named
      // after them, such as "MR46 Back office".
      learnDevices(world, c.var.site, 'meraki', { vendor: 'Cisco Meraki', model: 'MR46', places });
    }
    // The status sent only asks for activation; `statusAfter` decides. INCOMPLETE becomes ACTIVE
    // only if this same request brings the choice, and UNAUTHENTICATED stays as it is.
    if (status) connection.status = statusAfter(connection.status, Boolean(configuration_data));
    return c.json(connection);
  });
  site.delete(`${PATH}/:connection{[0-9]+}`, (c) => {
    const connections = merakiConnections.get(c.var.site.id);
    if (!connections.delete(Number(c.req.param('connection')))) throw notFound('connection');
    learnDevices(world, c.var.site, 'meraki');
    return done(c);
  });

  site.get(`${PATH}/organization`, (c) => {
    if (merakiConnections.get(c.var.site.id).size === 0) throw notFound('connection');
    return c.json(organizationsOf(keyOf(c.var.site.id)));
  });
  site.get(`${PATH}/organization/:organization/network`, (c) =>
    c.json(networksOf(c.req.param('organization'))),
  );
};

async function told(body: Promise<Told>): Promise<Told> {
  const changes = await body;
  refuseNonsense(changes, {
    api_key: (key) => typeof key === 'string',
    status: isOneOf('ACTIVE'),
    configuration_data: (data) => typeof data === 'object' && data !== null,
  });
  return changes;
}

/**
 * Hands the key back or throws, so callers can store the result directly and a refused key leaves
 * the old one in place.
 */
function soundKey(key = ''): string {
  if (organizationsOf(key)) return key;
  throw new Refusal(400, 'INVALID_API_KEY', 'The cloud does not accept this key');
}
