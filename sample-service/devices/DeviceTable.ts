import { readEach } from '../core/eachRecord';
import type { World } from '../core/records';
import { importantOf, sitePlans } from '../equipment/sitePlan';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';
import { createDevice } from './createDevice';
import { deviceAt } from './deviceIds';
import type { Device } from './devices.records';
import { isMissed } from './isMissed';

/**
 * The devices of all sites. Those of a site are made when somebody looks at them; until then the
 * site is counted by its plan.
 */
export class DeviceTable {
  private readonly planned = new Map<number, number>();
  private readonly sites = new Map<number, Map<number, Device>>();

  constructor(private readonly world: World) {}

  /** How many devices a new site has. */
  plan(siteId: number, count: number): void {
    this.planned.set(siteId, count);
  }

  plannedOn(siteId: number): number {
    return this.planned.get(siteId) ?? 0;
  }

  /** By id. Adding to it and deleting from it changes the site. */
  of(siteId: number): Map<number, Device> {
    const devices = this.sites.get(siteId) ?? this.create(siteId);
    this.sites.set(siteId, devices);
    return devices;
  }

  /** Of all sites that somebody has looked at; the others are still as they were planned. */
  made(): Device[] {
    return [...this.sites.values()].flatMap((devices) => [...devices.values()]);
  }

  countAll(siteId: number): number {
    return this.sites.get(siteId)?.size ?? this.plannedOn(siteId);
  }

  countOnline(siteId: number): number {
    return (
      this.countMade(siteId, ({ status }) => status === 'ONLINE') ??
      this.plannedOn(siteId) - this.absentAmong(siteId, this.plannedOn(siteId)).length
    );
  }

  countImportant(siteId: number): number {
    return this.countMade(siteId, isImportant) ?? importantOf(this.plannedOn(siteId));
  }

  countImportantOffline(siteId: number): number {
    const count = this.countMade(siteId, (device) => isImportant(device) && isMissed(device));
    if (count !== undefined) return count;
    const absent = this.absentAmong(siteId, importantOf(this.plannedOn(siteId)));
    if (absent.length === 0) return 0;
    const plan = sitePlans.get(this.plannedOn(siteId));
    const isMissedAt = (place: number) =>
      plan[place] !== undefined && isMissed({ ...plan[place], status: 'OFFLINE' });
    return absent.filter(isMissedAt).length;
  }

  /** Hosts in other networks; at the start only the large site has any. */
  countExternal(siteId: number): number {
    if (siteId === HARBOUR_CLINIC) this.of(siteId);
    return this.countMade(siteId, ({ hw_address }) => hw_address.startsWith('EX:TN')) ?? 0;
  }

  private countMade(siteId: number, test: (device: Device) => boolean): number | undefined {
    const devices = this.sites.get(siteId);
    return devices && readEach(devices.values(), (device) => (test(device) ? device : [])).length;
  }

  private absentAmong(siteId: number, count: number): readonly number[] {
    const site = this.world.records.sites.get(siteId);
    return site ? this.world.records.timeline.absentAmong(site, count) : [];
  }

  private create(siteId: number): Map<number, Device> {
    const site = this.world.records.sites.get(siteId);
    if (!site) return new Map();
    const random = this.world.random(`devices of ${siteId}`);
    const devices = sitePlans.get(this.plannedOn(siteId)).map(({ importance }, index) => {
      const plan = { id: deviceAt(siteId, index), index, isImportant: importance === 'VITAL' };
      return createDevice(this.world, site, plan, random);
    });
    return new Map(devices.map((device) => [device.id, device]));
  }
}

const isImportant = ({ importance }: Device): boolean => importance === 'VITAL';
