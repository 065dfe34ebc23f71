import { LazyMap } from '../core/LazyMap';
import type { Device } from '../devices/devices.records';
import { productAt } from '../devices/products';
import { habitsOf } from '../timeline/habits';
import type { Place } from '../timeline/Outages';
import { roleOf } from './roles';
import { showcaseAt } from './showcase';
import { type Attachable, type Wire, wire } from './wiring';

type Known = 'importance' | 'has_custom_offline' | 'is_jammed';

/** As much of a device as tells how it is, so that a site is counted before its devices are made. */
interface PlannedDevice extends Attachable, Pick<Device, Known>, Place {
  wires: readonly Wire[];
}

const GATEWAY = 2;
const NETWORK = ['POE', 'ETHERNET', 'WIFI'];

export const importantOf = (count: number): number => Math.min(count, Math.ceil(count / 6) + 1);

/** What stands on a site with so many devices, in the order of their ids; important ones come first. */
export const sitePlans = new LazyMap((count: number): readonly PlannedDevice[] => {
  const important = importantOf(count);
  const devices = Array.from({ length: count }, (_, place) => planDevice(place, place < important));
  for (const [place, wires] of wire(devices).entries()) {
    const device = devices[place] as PlannedDevice;
    device.wires = wires;
    device.host = wires.find(({ type }) => NETWORK.includes(type))?.host;
  }
  return devices;
});

function planDevice(place: number, isImportant: boolean): PlannedDevice {
  const special = showcaseAt(0, place);
  const user_type = special.user_type ?? productAt(place, isImportant).type;
  const role = roleOf({ user_type, internal_type: special.internal_type ?? 0 });
  return {
    user_type,
    internal_type: special.internal_type || role.internal_type || 0,
    protocol: special.protocol ?? 'IP',
    importance: isImportant ? 'VITAL' : 'FLOATING',
    // Nobody allows that to something important.
    has_custom_offline: false,
    is_jammed: special.is_jammed ?? false,
    isPart: special.main_id !== undefined,
    outlets: role.outlets ?? [],
    managedThrough: special.managed_through,
    wires: [],
    host: undefined,
    isGateway: user_type === GATEWAY,
    // While the first gateway is away, so is the site: its line tells that.
    habits: place === 0 ? [] : habitsOf(user_type, isImportant),
  };
}
