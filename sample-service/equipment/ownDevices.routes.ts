import { notFound } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { changeDevice } from '../devices/changeDevice';
import { createDevice } from '../devices/createDevice';

const MAKERS: Record<string, string> = { IP: 'EX:TN:AA:AA:AA', DUMMY: 'DM:MY:AA:AA:AA' };

interface Cluster {
  /** The hardware address that the merged device goes by. */
  preferred: string;
  interface_addresses: string[];
}

/** Devices that people add by hand, and the address that they want to see of one with several. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  site.post('/device/protocol/:protocol{IP|DUMMY|PROXY}', async (c) => {
    const { name, type } = await c.req.json<{ name: string; type: number }>();
    const devices = world.records.devices.of(c.var.site.id);
    const protocol = c.req.param('protocol') as 'IP' | 'DUMMY' | 'PROXY';
    const id = nextId(devices);
    const plan = { id, index: devices.size, isImportant: false };
    const added = createDevice(world, c.var.site, plan, world.random(`device ${id}`));
    changeDevice(added, { name, protocol, user_type: type, vendor: '', model: '' });
    added.first_seen_on = new Date(world.now()).toISOString();
    added.hw_address = MAKERS[protocol] ?? added.hw_address;
    devices.set(id, added);
    return created(c, id);
  });

  site.post('/device/cluster', async (c) => {
    const { preferred, interface_addresses } = await c.req.json<Cluster>();
    const devices = [...world.records.devices.of(c.var.site.id).values()];
    const main = devices.find(({ hw_address }) => hw_address === preferred);
    const others = devices.filter(
      (one) => one !== main && interface_addresses.includes(one.hw_address),
    );
    if (!main || others.length === 0) throw notFound('devices with these addresses');
    main.protocol = 'CLUSTER';
    for (const other of others) other.main_id = main.id;
    return done(c);
  });
  // Its parts become devices of their own again.
  site.delete('/device/cluster/:merged{[0-9]+}', (c) => {
    const devices = world.records.devices.of(c.var.site.id);
    const merged = devices.get(Number(c.req.param('merged')));
    if (merged?.protocol !== 'CLUSTER') throw notFound('merged device');
    for (const device of devices.values()) {
      if (device.main_id === merged.id) device.main_id = null;
    }
    merged.protocol = 'IP';
    return done(c);
  });

  device.put('/main-ip-address', async (c) => {
    const { address } = await c.req.json<{ address: string }>();
    const others = c.var.device.ip_addresses.filter((other) => other !== address);
    c.var.device.ip_addresses = [address, ...others];
    return done(c);
  });
};
