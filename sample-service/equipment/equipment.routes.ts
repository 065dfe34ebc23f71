/*
 * Registers the routes that act on a device, its outlets and its access keys. Handlers change the
 * shared records in place and answer at once, while switching, cycling and trying credentials
 * settle later by the clock. The helpers find the outlet or key first and throw when there is
 * none, so a bad id changes nothing.
 */
import { notFound, Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { isPlayer, isSwitched, type Outlet, type SwitchedOutlet } from './createOutlet';
import { tell } from './deviceOrders';

/** What people make devices do: the records change as the devices would. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  const { devices, links } = world.records;

  // Gives back the record itself, not a copy, so what a handler sets on it lasts.
  const anyOutletOf = ({ outlet }: Device, id: string): Outlet => {
    const found = outlet.find((one) => one.id === id);
    if (!found) throw notFound('outlet');
    return found;
  };
  const outletOf = (host: Device, id: string): SwitchedOutlet => {
    const found = anyOutletOf(host, id);
    if (!isSwitched(found)) throw notFound('outlet that can be switched');
    return found;
  };
  // Compares outlets by identity, as ids are unique at most within their host. Links to a device
  // that the site does not have are dropped by the empty list.
  const pluggedInto = (host: Device, outlet: Outlet): Device[] =>
    links
      .get(host.agent_id)
      .filter((link) => link.outlet === outlet)
      .flatMap((link) => devices.of(host.agent_id).get(link.attached_device_id) ?? []);

  device.post('/action/:action', (c) => {
    tell(c.var.device, c.req.param('action'));
    return done(c);
  });
  // Wakes a device that sleeps.
  device.put('/status', (c) => {
    c.var.device.start();
    return done(c);
  });

  device.get('/outlet', (c) => c.json(c.var.device.outlet));
  device.put('/outlet/:outlet', async (c) => {
    const { power } = await c.req.json<{ power: 'ON' | 'OFF' }>();
    const outlet = outletOf(c.var.device, c.req.param('outlet'));
    // The outlet reports its old power for two more seconds, but the devices plugged into it
    // change in this same request.
    outlet.setPower(power);
    for (const plugged of pluggedInto(c.var.device, outlet)) {
      if (power === 'ON') plugged.start();
      else plugged.status = 'OFFLINE';
    }
    return done(c);
  });
  // A controller restarts the one device that it is told.
  device.put('/outlet/:outlet/cycle', (c) => {
    // Takes outlets of any kind, because those of controllers have no power to cycle and yet may
    // restart what hangs on them.
    const outlet = anyOutletOf(c.var.device, c.req.param('outlet'));
    const address = c.req.query('hw_address');
    if (isSwitched(outlet)) outlet.cycle();
    else if (!outlet.type.endsWith('_CONTROLLER')) throw notFound('outlet that can be cycled');
    for (const plugged of pluggedInto(c.var.device, outlet)) {
      // Without an address everything on the outlet restarts; with one, just the device whose
      // hardware address equals it exactly.
      if (!address || plugged.hw_address === address) plugged.restart();
    }
    return done(c);
  });
  device.put('/outlet/:outlet/custom-name', async (c) => {
    const name = (await c.req.json<{ 'custom-name': string }>())['custom-name'];
    // An empty name is refused here; taking a name away is left to the DELETE route, which stores
    // null.
    if (!name) throw new Refusal(400, 'NAME_MISSING');
    anyOutletOf(c.var.device, c.req.param('outlet')).custom_name = name;
    return done(c);
  });
  device.delete('/outlet/:outlet/custom-name', (c) => {
    anyOutletOf(c.var.device, c.req.param('outlet')).custom_name = null;
    return done(c);
  });

  const switchWifi = ({ outlet, model }: Device, status: 'ON' | 'OFF') => {
    const player = outlet.find(isPlayer);
    if (!player) throw notFound('player');
    // This one says yes and does nothing.
    if (model !== 'Five') player.setWifi(status);
  };
  device.post('/wifi/is-active', (c) => {
    switchWifi(c.var.device, 'ON');
    return done(c);
  });
  device.delete('/wifi/is-active', (c) => {
    switchWifi(c.var.device, 'OFF');
    return done(c);
  });

  device.put('/credentials/:purpose', async (c) => {
    const { username, password } = await c.req.json<{ username: string; password: string }>();
    // The answer does not tell whether the credentials fit. The key reports PENDING at first, and
    // callers have to read the device again later.
    for (const key of keysOf(c.var.device, c.req.param('purpose'))) {
      key.tryCredentials(username, password);
    }
    return done(c);
  });
  device.delete('/credentials/:purpose', (c) => {
    // Blank credentials make the key forget its user and ask for new ones at once, with no PENDING
    // in between.
    for (const key of keysOf(c.var.device, c.req.param('purpose'))) key.tryCredentials('', '');
    return done(c);
  });

  // The const assertion keeps the flags as literal names, which lets them index the device with
  // type checks.
  for (const [path, flag] of [
    ['/is-jammed', 'is_jammed'],
    ['/is-blockable', 'is_blockable'],
  ] as const) {
    device.post(path, (c) => {
      c.var.device[flag] = true;
      return done(c);
    });
    device.delete(path, (c) => {
      c.var.device[flag] = false;
      return done(c);
    });
  }
};

/**
 * Turns the spelling of the path into that of the keys: device-management becomes
 * DEVICE_MANAGEMENT. An empty result throws, so callers can loop without checking.
 */
function keysOf({ device_access_keys }: Device, purpose: string) {
  const keys = device_access_keys.filter(
    (key) => key.purpose === purpose.toUpperCase().replaceAll('-', '_'),
  );
  if (keys.length === 0) throw notFound('access key');
  return keys;
}
