import type { Records } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Variable } from '../variables/variables.records';
import type { Run } from './runScript';
import type { ScriptLink } from './ScriptLink';
import { siteOfLink } from './scriptLinks.records';

/** Above all that is read on devices otherwise. */
const FIRST_ID = 1e13;
const IDS_OF_A_LINK = 10_000;

/** What scripts show keeps its id, whatever they show before or after it. */
const idsOf = new WeakMap<ScriptLink, Map<string, number>>();

function idFor(link: ScriptLink, path: string): number {
  const ids = idsOf.get(link) ?? new Map<string, number>();
  idsOf.set(link, ids);
  const place = ids.get(path) ?? ids.size;
  ids.set(path, place);
  return FIRST_ID + link.id * IDS_OF_A_LINK + place;
}

export interface ScriptVariable extends Variable {
  unit: string;
}

/** A value that a script shows, with its past: the script tells what it would have shown. */
function scriptVariable(
  link: ScriptLink,
  path: string,
  unit: string,
  find: (run: Run) => string | undefined,
): ScriptVariable {
  const valueAt = (at: number): string | null => {
    if (at < link.createdAt || !link.world.records.timeline.isHeard(link.device, at)) return null;
    const run = link.runAt(at);
    return run.outcome === 'success' ? (find(run) ?? null) : null;
  };
  const value = () => find(link.latest() ?? NOTHING) ?? '';
  return {
    id: idFor(link, path),
    device_id: link.device.id,
    path,
    metric: path.split('/').at(-1) ?? path,
    unit,
    get save_history() {
      return Number.isNaN(Number.parseFloat(value())) ? 'ON_CHANGE' : 'ALWAYS';
    },
    get value() {
      return value();
    },
    get value_update_time() {
      return new Date(lastChange(link, valueAt)).toISOString();
    },
    readableFor: () => link.world.now() - link.createdAt,
    valueAt,
  };
}

const NOTHING: Run = { outcome: 'success', log: [], tables: [], variables: [] };
/** Nobody wants to wait while a script runs through a whole month. */
const RUNS_BACK = 12;

function lastChange(link: ScriptLink, valueAt: (at: number) => string | null): number {
  const last = link.lastRunAt();
  const value = valueAt(last);
  const period = link.sample_period * 1000;
  let at = last;
  while (last - at < RUNS_BACK * period && valueAt(at - period) === value) at -= period;
  return Math.max(at, link.createdAt);
}

/** What a script shows beside its table. */
export const singleValues = (link: ScriptLink, { variables }: Run) =>
  variables.map(({ uid, label, unit }) => ({
    label,
    variable: scriptVariable(
      link,
      `custom_driver/${link.script.id}/${uid}`,
      unit,
      (run) => run.variables.find((one) => one.uid === uid)?.value,
    ),
  }));

/** All that a script shows on its device, single values before those of its table. */
function variablesOf(link: ScriptLink): ScriptVariable[] {
  const run = link.latest();
  if (!run) return [];
  return [
    ...singleValues(link, run).map(({ variable }) => variable),
    ...cellsOf(link, run).flatMap((row) => Object.values(row)),
  ];
}

/** The script's table: its rows, with a variable in each cell. */
export function cellsOf(link: ScriptLink, run: Run): Record<string, ScriptVariable>[] {
  const [table] = run.tables;
  return (table?.rows ?? []).map((row, place) => {
    const name = row.id ?? String(place);
    const isRow = (one: Record<string, string>, at: number) =>
      row.id ? one.id === row.id : at === place;
    return Object.fromEntries(
      (table?.columnHeaders ?? []).map(({ id, unit }) => [
        id,
        scriptVariable(
          link,
          `${pathOfTable(link, run)}/${name}/${id}`,
          unit,
          ({ tables }) => tables[0]?.rows.find(isRow)?.[id],
        ),
      ]),
    );
  });
}

export const pathOfTable = ({ script }: ScriptLink, { tables }: Run): string =>
  `custom_driver/${script.id}/${(tables[0]?.label ?? '').toLowerCase()}`;

/** Those of all scripts on a device. */
export const readByScripts = (records: Records, device: Device): ScriptVariable[] =>
  linksOn(records, device).flatMap((link) => variablesOf(link));

export const linksOn = (records: Records, { id, agent_id }: Device): ScriptLink[] =>
  [...records.scriptLinks.get(agent_id).values()].filter(({ device }) => device.id === id);

export function findScriptVariable(records: Records, id: number) {
  if (id < FIRST_ID) return undefined;
  const linkId = Math.floor((id - FIRST_ID) / IDS_OF_A_LINK);
  const link = records.scriptLinks.get(siteOfLink(linkId)).get(linkId);
  const variable = link && variablesOf(link).find((one) => one.id === id);
  return variable && { device: link.device, variable };
}
