/*
 * Makes one device from its place on the site. The place and importance choose product and name,
 * and `random` chooses among that product's models and rooms. The base device is then handed
 * through `world.deviceFields`, where other modules add their own fields. Some properties are
 * getters, so they follow later changes of the site or the device.
 */
import { USER_TYPES } from '../catalogues/userTypes';
import { merge } from '../core/merge';
import type { Random } from '../core/random';
import type { World } from '../core/records';
import type { Site } from '../sites/sites.records';
import { deviceCounters } from './deviceCounters';
import type { BaseDevice, Device } from './devices.records';
import { hardwareAddress } from './hardwareAddress';
import { nameAt, productAt, ZONES } from './products';

interface Plan {
  id: number;
  /** Its place among the site's devices. */
  index: number;
  isImportant: boolean;
}

export function createDevice(world: World, site: Site, plan: Plan, random: Random): Device {
  const { id, index, isImportant } = plan;
  const product = productAt(index, isImportant);
  const name = nameAt(index, isImportant);
  // The draws from `random` happen in a fixed order, and `DeviceTable` shares one source among all
  // devices of a site. A draw added, removed or moved here changes the later values of this device
  // and of those after it.
  const model = random.pick(product.models);
  const serial = random.chance(0.7) ? random.text(10).toUpperCase() : null;
  const room = random.pick(product.rooms);
  // People have allowed it to some.
  const mayBeSilent = !isImportant && index % 9 === 4;
  // The gateway gets the first address, and the others start at place 10: index 1 ends in .11,
  // which leaves .2 to .10 unused.
  const ip = addressIn(site, index === 0 ? 0 : index + 9);

  const device: BaseDevice = {
    id,
    agent_id: site.id,
    // Read from the site at each access, so a renamed site shows at once on its devices.
    get agent_name() {
      return site.display_name;
    },
    get agent_status() {
      return site.status.value;
    },
    name,
    names: { host: name },
    vendors: { discovered: product.vendor },
    models: { discovered: model },
    hw_address: hardwareAddress(id, product.maker),
    get mac() {
      return device.hw_address;
    },
    ip_addresses: [ip],
    get main_ip_address() {
      return device.ip_addresses?.[0] ?? null;
    },
    get primary_ip_address() {
      return device.ip_addresses?.[0] ?? null;
    },
    protocol: 'IP',
    first_seen_on: site.creation_time,
    importance: isImportant ? 'VITAL' : 'FLOATING',
    user_type: product.type,
    internal_type: 0,
    // Derived from `user_type`, so changing that number is enough to change label and identifier.
    // A number missing from the catalogue reads as generic.
    get type() {
      const { user_type, internal_type } = device;
      const { label, identifier } = USER_TYPES[user_type] ?? {
        label: 'Generic',
        identifier: 'generic',
      };
      return { id: user_type, internal_id: internal_type, user_type, label, identifier };
    },
    vendor: product.vendor,
    model,
    details: {
      room,
      zone: ZONES[room] ?? 'Ground Floor',
      serial,
      serials: { discovered: serial },
      is_blacklisted: false,
    },
    grace_period: mayBeSilent ? 5400 : 30,
    has_custom_offline: mayBeSilent,
    // "Important device", where the site belongs to the account.
    event_profile_ids:
      isImportant && index % 3 === 1 && site.access_right.status === 'OWNED' ? [902] : [],
    visibility: true,
    is_blockable: !isImportant,
    counters: deviceCounters(isImportant ? random : null),
  };
  // Each function receives the device with what the earlier ones added. `merge` writes into its
  // first argument, which keeps the getters above, bound to `device`, in step with the merged
  // fields.
  return world.deviceFields.reduce(
    (all, fields) => merge(all, fields(all, world)),
    device as Device,
  );
}

/** The gateway's place is 0; large sites go on in the next network. */
function addressIn(site: Site, place: number): string {
  const [first, second, third = 0] = site.ip_address.split('.').map(Number);
  // Each network holds 254 places, which avoids the endings .0 and .255. Place 253 ends in .254;
  // place 254 goes on at .1 with the third number raised by one.
  return `${first}.${second}.${third + Math.floor(place / 254)}.${(place % 254) + 1}`;
}
