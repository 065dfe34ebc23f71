import type { World } from '../core/records';
import { notFound, Refusal } from '../core/refusal';
import { DAY, HOUR, MINUTE } from '../core/time';
import type { Device } from '../devices/devices.records';
import { clockText } from './clockText';
import { configurationText, type Edition } from './configurationText';

export interface Texts {
  /** What the device goes by now. */
  running: string;
  /** What it begins with after a restart. */
  startup: string;
}

export interface Backup extends Texts {
  timestamp: string;
  label: string;
}

export interface Noticed {
  event: 'CONFIGURATION_CHANGE' | 'CONFIGURATION_MISALIGNMENT';
  at: number;
}

/** Something that was done on the device itself, or to its backups. */
interface Step {
  at: number;
  running?: Edition;
  startup?: Edition;
  /** Of a backup that somebody made then. */
  label?: string;
}

const EVERY = 6 * HOUR;
/** When a device doesn't answer, its collector tries again after this time. */
const RETRY = 10 * MINUTE;
const KEPT_FOR = 14 * DAY;

/** The configuration of one device, and what the service keeps of it. */
export class Configuration {
  /** The latest first, and before all others what the device has now. */
  readonly backups: Backup[] = [];
  /** What the service told of it. */
  readonly noticed: Noticed[] = [];
  lastCheck: number | null = null;
  private readonly steps: Step[];
  private present: Texts;
  private nextCheck: number;

  constructor(
    private readonly world: World,
    private readonly device: Device,
  ) {
    this.nextCheck = this.dueAfter(world.start - KEPT_FOR);
    this.steps = [...stepsOf(device.id, world.start), ...this.restores()].sort(
      (a, b) => a.at - b.at,
    );
    this.present = { running: this.text(0), startup: this.text(0) };
  }

  /** Takes the backups that were due since somebody last looked. */
  follow(): this {
    const { now, start, isCalm } = this.world;
    const until = isCalm ? start : now();
    while (this.nextCheck <= until) {
      const at = this.nextCheck;
      this.nextCheck = this.dueAfter(at);
      this.catchUp(at);
      if (!this.isOpen(at)) continue;
      if (this.isHeard(at)) {
        this.lastCheck = at;
        this.keep(at, '');
      } else this.nextCheck = Math.min(at + RETRY, this.nextCheck);
    }
    this.catchUp(until);
    return this;
  }

  find(timestamp: string): Backup {
    const found = this.backups.find((backup) => backup.timestamp === timestamp);
    if (!found) throw notFound('backup');
    return found;
  }

  backUp(label: string): void {
    this.keep(this.world.now(), label);
  }

  /** The device goes by these from now on. */
  become(texts: Partial<Texts>, label: string): void {
    this.present = { ...this.present, ...texts };
    this.backUp(label);
  }

  get texts(): Texts {
    return this.present;
  }

  /** A file that somebody had: the device never went by it, so it stands behind what it has now. */
  add(text: string, label: string): void {
    const timestamp = this.freeMoment(this.world.now());
    this.backups.splice(1, 0, { timestamp, label, running: text, startup: text });
  }

  delete(timestamp: string): void {
    const index = this.backups.indexOf(this.find(timestamp));
    if (index === 0) throw new Refusal(409, 'CURRENT_CONFIGURATION', 'The device has it now');
    this.backups.splice(index, 1);
  }

  private keep(at: number, label: string): void {
    const [last] = this.backups;
    const { running, startup } = this.present;
    const isChanged = last !== undefined && last.running !== running;
    if (isChanged) this.noticed.push({ event: 'CONFIGURATION_CHANGE', at });
    if (running !== startup && (isChanged || last?.running === last?.startup)) {
      this.noticed.push({ event: 'CONFIGURATION_MISALIGNMENT', at });
    }
    this.backups.unshift({ timestamp: this.freeMoment(at), label, running, startup });
  }

  /** Backups are known by their time, so no two have the same. */
  private freeMoment(at: number): string {
    const timestamp = new Date(at).toISOString();
    const isTaken = this.backups.some((backup) => backup.timestamp === timestamp);
    return isTaken ? this.freeMoment(at + 1) : timestamp;
  }

  private catchUp(at: number): void {
    while (this.steps[0] && this.steps[0].at <= at) {
      const { running, startup, label, ...step } = this.steps.shift() as Step;
      if (running !== undefined) this.present.running = this.text(running);
      if (startup !== undefined) this.present.startup = this.text(startup);
      const canRead = this.isOpen(step.at) && this.isHeard(step.at);
      if (label && canRead) this.keep(step.at, label);
    }
  }

  /** Whether the device let the collector read it then. */
  private isOpen(at: number): boolean {
    const { device_access_keys, details } = this.device;
    const key = device_access_keys.find(({ purpose }) => purpose === 'CONFIGURATION_MANAGEMENT');
    if (!key || details.configuration_management === 'INSUFFICIENT_PRIVILEGE') return false;
    return key.acceptedFor() > 0 && this.world.now() - key.acceptedFor() <= at;
  }

  /** What the log of the site tells of the time before: each went back to what was there already. */
  private restores(): Step[] {
    const { records, start } = this.world;
    const { id, agent_id } = this.device;
    const site = records.sites.get(agent_id);
    if (!site) return [];
    return records.activity
      .of(site)
      .filter(({ type, device_id, timestamp }) => {
        return type === 'device_configuration_restore' && device_id === id && timestamp < start;
      })
      .map(({ timestamp }) => {
        const restored = this.dueBefore(timestamp);
        return { at: timestamp, label: `Restore of ${clockText(restored, site.timezone)}` };
      });
  }

  /** Between two devices lie some seconds: the collector asks one after the other. */
  private dueBefore(at: number): number {
    const delay = (this.device.id % 50) * 1000;
    return Math.floor((at - delay) / EVERY) * EVERY + delay;
  }

  private dueAfter(at: number): number {
    return this.dueBefore(at) + EVERY;
  }

  private isHeard(at: number): boolean {
    return this.world.records.timeline.isHeard(this.device, at);
  }

  private text(edition: Edition): string {
    return configurationText(this.world, this.device, edition);
  }
}

/**
 * Some days ago every network got a VLAN for its phones; it was saved on the device some hours later. On
 * every fifth somebody has changed the way out since, and not saved it.
 */
function stepsOf(id: number, start: number): Step[] {
  const phones = start - (50 + (id % 40)) * HOUR;
  const steps: Step[] = [
    { at: phones - 20 * MINUTE, label: 'Before new phone VLAN' },
    { at: phones, running: 1 },
    { at: phones + EVERY, startup: 1 },
  ];
  return id % 5 === 0 ? [...steps, { at: start - EVERY, running: 2 }] : steps;
}
