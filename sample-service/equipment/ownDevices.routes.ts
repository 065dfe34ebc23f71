/*
 * Adds devices by hand, merges several into one and parts them again, and chooses the address that
 * a device shows first. An added device is checked, made by the common factory, overwritten with
 * what was told and only then put into the records of its site. A merge leaves the parts in those
 * records: each part points to the main device by main_id, and the main device gets a list of
 * interfaces. Parting undoes both.
 */
import { USER_TYPES } from '../catalogues/userTypes';
import { isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { changeDevice } from '../devices/changeDevice';
import { checkHost } from '../devices/checkHost';
import { createDevice } from '../devices/createDevice';
import type { Device } from '../devices/devices.records';
import type { NetworkInterface } from './showcase';

/**
 * PROXY has no entry, so such a device keeps the hardware address that createDevice gave it.
 */
const MAKERS: Record<string, string> = { IP: 'EX:TN:AA:AA:AA', DUMMY: 'DM:MY:AA:AA:AA' };

interface NewDevice {
  name?: string;
  type?: number;
  host?: string;
  location?: string;
  zone?: string;
  vendor?: string;
}

const isName = (name: unknown) => typeof name === 'string' && name.trim() !== '';
/**
 * Type 0 is let through by itself, whether or not the catalogue has it.
 */
const isType = (type: unknown) => type === 0 || (typeof type === 'number' && type in USER_TYPES);

/** What is told of each kind beside its name and type. */
const TOLD = {
  IP: { host: isText },
  DUMMY: { location: isText, zone: isText },
  PROXY: { vendor: isText, location: isText, zone: isText },
};

/** A name stands for some address on the internet. */
const addressOf = (host: string, id: number) =>
  /^[\d.]+$/.test(host) ? host : `198.51.100.${id % 250}`;

interface Cluster {
  /** The hardware address that the merged device goes by. */
  preferred: string;
  interface_addresses: string[];
}

/**
 * The online state is read from the part at each query, while the addresses are copied once, at
 * the merge, and do not follow later changes of the part.
 */
const interfaceOf =
  (main: Device) =>
  (part: Device): NetworkInterface => ({
    id: part.id,
    hw_address: part.hw_address,
    ip_addresses: [...part.ip_addresses],
    get is_online() {
      return part.status === 'ONLINE';
    },
    is_preferred: part === main,
  });

/** Only queries tell them. */
const tellInterfaces = (device: Device, interfaces: NetworkInterface[] | null) =>
  Object.defineProperty(device, 'interfaces', { value: interfaces, configurable: true });

/** Devices that people add by hand, and the address that they want to see of one with several. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  site.post('/device/protocol/:protocol{IP|DUMMY|PROXY}', async (c) => {
    const protocol = c.req.param('protocol') as keyof typeof TOLD;
    const told = await c.req.json<NewDevice>();
    refuseNonsense(told, { name: isName, type: isType, ...TOLD[protocol] });
    if (!told.name) throw new Refusal(400, 'MISSING_FIELD', 'A device needs a name');
    const devices = world.records.devices.of(c.var.site.id);
    if (protocol === 'IP') {
      checkHost(String(told.host ?? ''), c.var.site);
      // Hosts are compared as they were typed and only within this site, so a name and the address
      // behind it count as two hosts.
      const isKnown = [...devices.values()].some(({ details }) => details.user_host === told.host);
      if (isKnown) throw new Refusal(409, 'NETWORK_OVERLAP', 'This host is watched already');
    }
    const id = nextId(devices);
    // The index is the number of devices before this one joins them, so it has to be read before
    // the device is put into the map.
    const plan = { id, index: devices.size, isImportant: false };
    const added = createDevice(world, c.var.site, plan, world.random(`device ${id}`));
    changeDevice(added, {
      name: told.name,
      protocol,
      user_type: told.type,
      vendor: told.vendor ?? '',
      model: '',
      room: told.location ?? null,
      zone: told.zone ?? null,
      ...(told.host && { user_host: told.host }),
    });
    added.first_seen_on = new Date(world.now()).toISOString();
    added.hw_address = MAKERS[protocol] ?? added.hw_address;
    added.ip_addresses = protocol === 'IP' ? [addressOf(String(told.host), id)] : [];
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
    // One other device has to be found besides the main one. Addresses that match nothing are
    // otherwise passed over.
    if (!main || others.length === 0) throw notFound('devices with these addresses');
    main.protocol = 'CLUSTER';
    for (const other of others) other.main_id = main.id;
    tellInterfaces(main, [main, ...others].map(interfaceOf(main)));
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
    // This second definition of the property works because tellInterfaces makes it configurable.
    tellInterfaces(merged, null);
    return done(c);
  });

  device.put('/main-ip-address', async (c) => {
    const { address } = await c.req.json<{ address: string }>();
    // The chosen address is taken out before it is put in front, so it does not appear twice:
    // choosing b from a, b, c gives b, a, c.
    const others = c.var.device.ip_addresses.filter((other) => other !== address);
    c.var.device.ip_addresses = [address, ...others];
    return done(c);
  });
};
