/*
 * Connects a site to controllers in its own network, of which it can have several. POST checks the
 * login, looks for the controller among the site's devices and makes an INCOMPLETE connection; PUT
 * can move it to another host, store the chosen sites and activate it; DELETE removes it. A choice
 * of sites also brings access points through `learnDevices`, under a key with the connection's id,
 * so that changing one controller leaves the devices of the others alone.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';
import type { UnifiConnection } from './controllers.records';
import { learnDevices } from './learnedDevices';
import { statusAfter } from './statusAfter';

const PATH = '/remote-connection/unifi';
const SITES = [
  { name: 'default', description: 'Clinic' },
  { name: 'k2x9', description: 'Staff house' },
  { name: 'p7m1', description: '' },
];

interface Login {
  host?: string;
  username?: string;
  password?: string;
}
type Told = Login & Partial<UnifiConnection>;

/** The controllers on a site's network that manage devices of their own. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  const { unifiConnections, devices } = world.records;
  const find = (siteId: number, id: string) => {
    const connection = unifiConnections.get(siteId).get(Number(id));
    if (!connection) throw notFound('connection');
    return connection;
  };

  /** The device with this address; a controller that the collector does not see has none. */
  function controllerAt(site: Site, login: Login) {
    // Throws on a bad login, so neither a new nor an existing connection is touched then.
    const hostname = hostOf(login);
    const device = [...devices.of(site.id).values()].find((one) =>
      one.ip_addresses.includes(hostname),
    );
    // Holds nothing of the user name or password, and callers copy only this into the connection.
    // Without a matching device the id is 0 and the address serves as the name.
    return {
      device_id: device?.id ?? 0,
      configuration_data: {
        controller: { hostname, id: `c-${hostname}`, name: device?.name ?? hostname },
      },
    };
  }

  site.get(PATH, (c) => c.json([...unifiConnections.get(c.var.site.id).values()]));
  site.post(PATH, async (c) => {
    const connections = unifiConnections.get(c.var.site.id);
    const found = controllerAt(c.var.site, await told(c.req.json()));
    const { hostname } = found.configuration_data.controller;
    // Compared after `hostOf` has cut the address down, so another scheme or port does not make
    // the same controller a new one. Nothing waits between this test and `set`, so two requests
    // cannot add it twice.
    const isKnown = [...connections.values()].some(
      (one) => one.configuration_data.controller.hostname === hostname,
    );
    if (isKnown) throw new Refusal(409, 'ALREADY_EXISTS', 'This controller is connected already');
    const id = nextId(connections);
    connections.set(id, { id, status: 'INCOMPLETE', ...found });
    return created(c, id);
  });

  site.put(`${PATH}/:connection{[0-9]+}`, async (c) => {
    const connection = find(c.var.site.id, c.req.param('connection'));
    const { status, configuration_data, ...login } = await told(c.req.json());
    // Replaces configuration_data as a whole, and with it the sites chosen before. It has to come
    // before the new sites are stored, or they would be lost.
    if (login.host !== undefined) Object.assign(connection, controllerAt(c.var.site, login));
    if (configuration_data) {
      const { sites = [] } = configuration_data;
      // An empty list would pass `every`, so it is refused by itself. Only the names are compared;
      // the descriptions are taken as they were sent.
      if (sites.length === 0 || !sites.every(({ name }) => SITES.some((one) => one.name === name)))
        throw new Refusal(400, 'INVALID_SITES', 'The controller has no such sites');
      connection.configuration_data.sites = sites;
      // A site without a description goes by its name: p7m1 gives the device "U6-Pro p7m1".
      const places = sites.map(({ name, description }) => description || name);
      learnDevices(world, c.var.site, `unifi ${connection.id}`, {
        vendor: 'Ubiquiti',
        model: 'U6-Pro',
        places,
      });
    }
    if (status) connection.status = statusAfter(connection.status, Boolean(configuration_data));
    return c.json(connection);
  });
  site.delete(`${PATH}/:connection{[0-9]+}`, (c) => {
    const { id } = find(c.var.site.id, c.req.param('connection'));
    unifiConnections.get(c.var.site.id).delete(id);
    learnDevices(world, c.var.site, `unifi ${id}`);
    return done(c);
  });
  site.get(`${PATH}/:connection{[0-9]+}/site`, (c) => {
    // Called only for its 404 on an unknown connection; the list is the same for every controller.
    find(c.var.site.id, c.req.param('connection'));
    return c.json(SITES);
  });
};

async function told(body: Promise<Told>): Promise<Told> {
  const changes = await body;
  // An empty text is refused here, while a field left out is judged later by `hostOf`, and only
  // where a login is needed.
  const isFilled = (text: unknown) => typeof text === 'string' && text !== '';
  refuseNonsense(changes, {
    host: isFilled,
    username: isFilled,
    password: isFilled,
    status: isOneOf('ACTIVE'),
    configuration_data: (data) => typeof data === 'object' && data !== null,
  });
  return changes;
}

/** Every controller takes the password that all devices take. */
function hostOf({ host = '', password }: Login): string {
  const hostname = host.replace(/^https?:\/\//, '').replace(/:\d*$/, '');
  if (!hostname) throw new Refusal(400, 'INVALID_HOST', 'No controller answers there');
  if (password === 'sample') return hostname;
  throw new Refusal(400, 'INVALID_CREDENTIALS', 'The controller refuses this name and password');
}
