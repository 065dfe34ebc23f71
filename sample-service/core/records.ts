import type { DeviceFields } from '../devices/devices.records';
import type { Sandbox } from '../scripts/sandbox';
import type { SiteFields } from '../sites/sites.records';
import type { AreaReadings } from '../variables/reading';
import type { Random } from './random';

/** Everything the service knows. Each `*.records.ts` file declares its own members here. */
export interface Records {
  /** What the sample set was asked to hold. */
  size: { readonly sites: number; readonly devices: number };
}

/** What records are made from. */
export interface World {
  readonly records: Records;
  now(): number;
  /** When the service began to answer. */
  readonly start: number;
  /** From then on nothing changes by itself. */
  readonly isCalm: boolean;
  /** Whose company and which site the sample set is about: the first ones, unless it is the demo's. */
  readonly main: { readonly ownerId: number; readonly siteId: number; readonly isDemo: boolean };
  /** A generator of its own for each name: new records don't change the old ones. */
  random(name: string): Random;
  /** What the areas add to each new site and device. */
  readonly siteFields: readonly SiteFields[];
  readonly deviceFields: readonly DeviceFields[];
  /** Runs what people write. Without one, as on the page of the demo, kept results take its place. */
  readonly sandbox: { current: Sandbox | null; ready(): Promise<void> };
  /** What the areas read on devices. */
  readonly readings: readonly AreaReadings[];
}

export type RecordMakers = { [Name in keyof Records]?: (world: World) => Records[Name] };

/** Records are made on first use, so they may refer to one another in any order. */
export function addRecords(world: World, makers: RecordMakers): void {
  for (const [name, make] of Object.entries(makers)) {
    const put = (value: unknown) =>
      Object.defineProperty(world.records, name, { value, writable: true, enumerable: true });
    Object.defineProperty(world.records, name, {
      configurable: true,
      enumerable: true,
      get: () => {
        const value = (make as (world: World) => unknown)(world);
        put(value);
        return value;
      },
      set: put,
    });
  }
}
