import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { findSiteVariable } from '../dashboards/siteVariables.records';
import { siteOfDevice } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import { findScriptVariable } from '../scripts/readings';
import { ALWAYS } from '../timeline/spans';
import { type Follow, flatten, READ_EVERY, type Reading } from './reading';

/** A value that was read on a device, as the service sends it. */
export interface Variable {
  id: number;
  /** Absent when the site itself was measured. */
  device_id?: number;
  path: string;
  metric: string;
  save_history: 'ALWAYS' | 'ON_CHANGE' | 'NEVER';
  readonly value: string;
  readonly value_update_time: string;
  /** For how long the service could read it, in milliseconds. */
  readableFor(): number;
  /** What it was; null where it could not be read. */
  valueAt(at: number): string | null;
}

declare module '../core/records' {
  interface Records {
    variables: LazyMap<Device, readonly Variable[]>;
  }
}

/** Ids tell the device, so that one variable can be found without reading all devices. */
const IDS_OF_A_DEVICE = 1000;
const MONTH = 30 * 86_400_000;

const readVariables =
  (world: World) =>
  (device: Device): readonly Variable[] => {
    const { readings, now } = world;
    const { timeline } = world.records;
    /** An absent device keeps the values that were read last. */
    const lastRead = () => {
      const at = timeline.lastHeardOf(device);
      return at - (at % READ_EVERY);
    };
    const follow: Follow = (measure) => (at) =>
      timeline.valueOf(device, measure, at) ?? measure.low;
    const all = readings.flatMap((area) =>
      flatten(area.of(device, follow, world)).map(([path, reading]) => ({ area, path, reading })),
    );
    return all.map(({ area, path, reading }, place) => ({
      id: device.id * IDS_OF_A_DEVICE + place,
      device_id: device.id,
      path,
      metric: path.split('/').at(-1) ?? path,
      save_history: historyOf(reading, lastRead()),
      get value() {
        return textOf(reading, lastRead());
      },
      get value_update_time() {
        return new Date(lastChange(reading, lastRead())).toISOString();
      },
      readableFor: () => area.readableFor?.(device, path, now()) ?? ALWAYS,
      valueAt: (at) => (timeline.isHeard(device, at) ? textOf(reading, at) : null),
    }));
  };

const textOf = (reading: Reading, at: number): string =>
  String(typeof reading === 'function' ? reading(at) : reading);

/**
 * Since when a value is as it was read last. Figures and what can't change tell when they were read:
 * to look for the last change of all the ports that carry nothing would take seconds.
 */
function lastChange(reading: Reading, lastRead: number): number {
  if (typeof reading !== 'function' || typeof reading(lastRead) === 'number') return lastRead;
  const value = textOf(reading, lastRead);
  let at = lastRead;
  while (lastRead - at < MONTH && textOf(reading, at - READ_EVERY) === value) at -= READ_EVERY;
  return at;
}

function historyOf(reading: Reading, at: number): Variable['save_history'] {
  if (typeof reading !== 'function') return 'NEVER';
  return typeof reading(at) === 'number' ? 'ALWAYS' : 'ON_CHANGE';
}

interface Found {
  siteId: number;
  device?: Device;
  variable: Variable;
}

export function findVariable(records: World['records'], id: number): Found | undefined {
  const { devices, variables } = records;
  const ofSite = findSiteVariable(records, id);
  if (ofSite) return ofSite;
  const shown = findScriptVariable(records, id);
  if (shown) return { ...shown, siteId: shown.device.agent_id };
  const deviceId = Math.floor(id / IDS_OF_A_DEVICE);
  const siteId = siteOfDevice(deviceId);
  const device = devices.of(siteId).get(deviceId);
  const variable = device && variables.get(device)[id % IDS_OF_A_DEVICE];
  return variable && { siteId, device, variable };
}

export const records = { variables: (world: World) => new LazyMap(readVariables(world)) };
