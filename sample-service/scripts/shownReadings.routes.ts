/*
 * Tells what the scripts on a device read last, with one entry for each link. The latest run of a
 * link is split into single values and a table, both from the same run so that they fit together.
 * A link without a run gives an empty list and no table.
 */
import type { AddRoutes } from '../core/routes';
import { lookUp, ON_DEVICE } from './lookUp';
import { cellsOf, linksOn, pathOfTable, singleValues } from './readings';
import type { ScriptLink } from './ScriptLink';
import { withSandbox } from './withSandbox';

/** What scripts have read on a device, script by script. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { deviceFor } = lookUp(world);
  user.use('/custom-driver/*', withSandbox(world));
  user.get(`/custom-driver${ON_DEVICE}/variable`, (c) =>
    c.json(linksOn(world.records, deviceFor(c)).map(shownReadings)),
  );
};

function shownReadings(link: ScriptLink) {
  const { script } = link;
  const run = link.latest();
  return {
    driver_info: { driver_id: script.id, driverName: script.name },
    variables: (run ? singleValues(link, run) : []).map(({ label, variable }) => {
      const { id, value, unit, value_update_time, path, metric, save_history } = variable;
      // Only the setting "NEVER" means that there is no history.
      const has_history = save_history !== 'NEVER';
      return { id, label, value, unit, value_update_time, has_history, path, metric };
    }),
    table: run ? shownTable(link, run) : null,
  };
}

function shownTable(link: ScriptLink, run: NonNullable<ReturnType<ScriptLink['latest']>>) {
  // Further tables of a run are not told; a run without tables gives null.
  const [table] = run.tables;
  if (!table) return null;
  // The path keeps "{rowId}" as it stands, a place for the id of a row, and the id column has no
  // history. Cells are cut down to id and value.
  return {
    label: table.label,
    columnHeaders: table.columnHeaders.map(({ id, label, unit }) => ({
      id,
      label,
      unit,
      variable_path: `${pathOfTable(link, run)}/{rowId}/${id}`,
      has_history: id !== 'id',
    })),
    variableRows: cellsOf(link, run).map((row) =>
      Object.fromEntries(
        Object.entries(row).map(([column, { id, value }]) => [column, { id, value }]),
      ),
    ),
  };
}
