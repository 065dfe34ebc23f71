/*
 * Keeps the access points of a cloud connection in step with what was chosen for it. Each call
 * first removes the devices that the same site and key brought before, then creates one for each
 * place and notes its id for the next call. Without `learned` only the removal is left, which is
 * how a deleted connection takes its devices along.
 */
import type { World } from '../core/records';
import { nextId } from '../core/resources';
import { changeDevice } from '../devices/changeDevice';
import { createDevice } from '../devices/createDevice';
import type { Site } from '../sites/sites.records';

interface Learned {
  vendor: string;
  model: string;
  /** Each has an access point there. */
  places: readonly string[];
}

const ACCESS_POINT = 5;

/** The devices that only a cloud controller knows: they come with its connection, and go with it. */
export function learnDevices(world: World, site: Site, key: string, learned?: Learned): void {
  const { devices, learnedDevices } = world.records;
  const list = devices.of(site.id);
  const known = learnedDevices.get(`${site.id} ${key}`);
  // `splice(0)` empties the stored array itself and hands out the old ids, so the new ones can be
  // pushed to the same array below.
  for (const id of known.splice(0)) list.delete(id);
  for (const place of learned?.places ?? []) {
    const id = nextId(list);
    const plan = { id, index: list.size, isImportant: false };
    const device = createDevice(world, site, plan, world.random(`device ${id}`));
    changeDevice(device, {
      name: `${learned?.model} ${place}`,
      vendor: learned?.vendor ?? '',
      model: learned?.model ?? '',
      user_type: ACCESS_POINT,
      protocol: 'PROXY',
    });
    list.set(id, device);
    known.push(id);
  }
}
