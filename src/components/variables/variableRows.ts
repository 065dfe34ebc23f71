import { soundFields } from '@/api/soundFields';
import {
  type Variable,
  type VariableTree,
  variableKinds,
} from '@/requests/variables/variableRequests';

/** One thing that a device tells of, such as a disk, with a variable for each of its facts. */
export interface VariableRow {
  id: string;
  cells: Readonly<Record<string, Variable | undefined>>;
}

/** The things at a place of a tree, such as "system/disk/logical". */
export function rowsAt(tree: VariableTree, path: string): VariableRow[] {
  const branch = path
    .split('/')
    .reduce<VariableTree | undefined>(
      (above, name) => above?.[name] as VariableTree | undefined,
      tree,
    );
  return Object.entries(branch ?? {}).map(([id, cells]) => ({
    id,
    cells: Object.fromEntries(
      Object.entries((cells ?? {}) as Record<string, Variable | null>).map(([name, variable]) => [
        name,
        variable ? soundFields(variable, variableKinds) : undefined,
      ]),
    ),
  }));
}

/** When the latest of the values was read. */
export function lastUpdateOf(rows: readonly VariableRow[]): number | undefined {
  const times = rows
    .flatMap(({ cells }) => Object.values(cells))
    .map((variable) => Date.parse(variable?.value_update_time ?? ''))
    .filter((time) => !Number.isNaN(time));
  return times.length > 0 ? times.reduce((a, b) => Math.max(a, b)) : undefined;
}
