import type { World } from '../core/records';
import { DAY } from '../core/time';
import { delayOf } from '../devices/delays';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { deviceVariableData, siteVariableData } from './variableData';

/** Functions, so that only queries tell it. */
export const siteFields = (site: Site, world: World) => ({
  variable_data: siteVariableData(site, world),
});

export const deviceFields = (device: Device, world: World) => ({
  variable_data: deviceVariableData(device, world),
  /** How fast the device answers, in milliseconds and per cent. */
  rtd_stats() {
    const delay = delayOf(world.records.timeline, device, world.now());
    return (
      delay && { worst: delay.max, median: delay.median, loss: (100 * delay.lost) / delay.sent }
    );
  },
  /** How often it came and went in the last day. */
  count_status_change: () =>
    world.records.timeline.changesOf(device, world.now() - DAY, world.now()).length,
});
