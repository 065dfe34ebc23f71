import type { AreaReadings, Readings } from '../variables/reading';
import { OVERLAYS } from './overlays';

/** Values of a set come sooner than those of a system that was just unlocked. */
const HEAD_START = 80_000;

export const readings: AreaReadings = {
  of(device, follow, world): Readings {
    if (!device.snmp_authentication) return {};
    const sets = OVERLAYS.map((one) => [one.id, one.read(follow, device, world)]);
    return { snmp: { overlay: Object.fromEntries(sets) } };
  },
  readableFor(device, path, now) {
    const linkedAt = device.overlayLinks().get(Number(path.split('/')[2]));
    return linkedAt === undefined ? 0 : now - linkedAt + HEAD_START;
  },
};
