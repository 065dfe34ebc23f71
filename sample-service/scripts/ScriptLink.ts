import type { World } from '../core/records';
import { DAY, HOUR } from '../core/time';
import type { Device } from '../devices/devices.records';
import type { Run } from './runScript';
import type { Script, ScriptParameter } from './scripts.records';

const FAILURES_TO_STOP = 3;
/** Of what is long ago only some runs are played again: all of a month would take seconds. */
const LONG_AGO_EVERY = 3 * HOUR;
/** More than a month of history needs. */
const MOST_KEPT = 4000;

export type Values = Map<number, ScriptParameter['value']>;

/** A script on a device. It runs once it is added, and then again and again. */
export class ScriptLink {
  status: 'ENABLED' | 'DISABLED' = 'ENABLED';
  /** In seconds. */
  sample_period: number;
  /** How many readings the last run showed. */
  used_variables = 0;
  private readonly runs = new Map<number, Run>();
  private runCode = '';
  /** Runs count from here. Whoever starts it again or changes its code sees at once what it shows now. */
  private since: number;

  constructor(
    readonly world: World,
    readonly id: number,
    readonly script: Script,
    readonly device: Device,
    /** Those that differ from the script's own, by parameter. */
    readonly values: Values,
    readonly createdAt: number,
    private readonly run: (link: ScriptLink, at: number) => Run,
  ) {
    this.since = createdAt;
    this.sample_period = script.minimal_sample_period;
  }

  /** When it ran last at or before a moment; an absent device is asked in vain. */
  lastRunAt(at = this.world.now()): number {
    const heard = this.world.records.timeline.lastHeardOf(this.device, at);
    const period = this.sample_period * 1000;
    const first = this.createdAt;
    return first + Math.max(0, Math.floor((heard - first) / period)) * period;
  }

  runAt(at: number): Run {
    this.noticeNewCode();
    const isLongAgo = this.world.now() - at > 2 * DAY;
    const time = this.lastRunAt(isLongAgo ? at - (at % LONG_AGO_EVERY) : at);
    const known = this.runs.get(time);
    if (known) return known;
    if (this.runs.size > MOST_KEPT) this.runs.clear();
    const run = this.run(this, time);
    // A kept result only stands in until scripts can run.
    if (this.world.sandbox.current) this.runs.set(time, run);
    return run;
  }

  /** What it showed last. After several failures in a row it stops, and shows nothing. */
  latest(): Run | undefined {
    if (this.status === 'DISABLED') return undefined;
    const last = this.lastRunAt();
    const period = this.sample_period * 1000;
    const times = Array.from({ length: FAILURES_TO_STOP }, (_, place) => last - place * period);
    const runs = times.filter((at) => at >= this.since).map((at) => () => this.runAt(at));
    const shown = runs.find((run) => run().outcome === 'success')?.();
    if (shown) this.used_variables = countShown(shown);
    else if (runs.length === FAILURES_TO_STOP) this.status = 'DISABLED';
    return shown;
  }

  forgetRuns(): void {
    this.runs.clear();
  }

  start(): void {
    this.status = 'ENABLED';
    this.since = this.lastRunAt();
    this.forgetRuns();
  }

  private noticeNewCode(): void {
    if (this.runCode === this.script.code) return;
    if (this.runCode) this.since = this.lastRunAt();
    this.runCode = this.script.code;
    this.forgetRuns();
  }
}

export const countShown = ({ variables, tables }: Run): number =>
  variables.length +
  tables.reduce((sum, { columnHeaders, rows }) => sum + columnHeaders.length * rows.length, 0);
