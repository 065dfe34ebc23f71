/*
 * Serves variables over HTTP: singly or as a tree for a device, as the history of one variable,
 * and as the ids that monitoring profiles watch. Device variables and those read by scripts are
 * put together wherever a device is asked. Only the first two routes wait until a value has been
 * readable long enough.
 */
import { notFound } from '../core/refusal';
import { siteFor } from '../core/rights';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { readByScripts } from '../scripts/readings';
import { pointsOf } from './history';
import { findVariable, type Variable } from './variables.records';

/** After an unlock the collector reads the facts first, and then everything that comes in lists. */
const SECONDS_TO_READ = { variable: 8, 'variable-tree': 90 };

interface Tree {
  [name: string]: Tree | Variable;
}

/** What is read on a device; of its system only once somebody has unlocked it. */
export const addRoutes: AddRoutes = ({ device, world, on }) => {
  const { records, now } = world;
  const variableApi = on('variable-api');

  // The slash added on both sides makes a path match whole parts: `system/ram` finds
  // `system/ram/usage` but not `system/ramdisk`. A list needs 8 seconds of being readable and a
  // tree 90, so a tree can still be empty when single values are there.
  const readOn = (one: Device, path: string, kind: keyof typeof SECONDS_TO_READ) =>
    [...records.variables.get(one), ...readByScripts(records, one)]
      .filter((variable) => `${variable.path}/`.startsWith(`${path}/`))
      .filter((variable) => variable.readableFor() >= SECONDS_TO_READ[kind] * 1000);

  variableApi.device.get('/variable/:path{.+}', (c) =>
    c.json(readOn(c.var.device, c.req.param('path'), 'variable')),
  );
  variableApi.device.get('/variable-tree/:path{.+}', (c) =>
    c.json(treeOf(readOn(c.var.device, c.req.param('path'), 'variable-tree'))),
  );

  variableApi.user.get('/variable/:variable{[0-9]+}/history', (c) => {
    const found = findVariable(records, Number(c.req.param('variable')));
    if (!found) throw notFound('variable');
    // The address names only the variable, so the site is known once that is found. The call must
    // stay although its result isn't used, as it ties the site to the rights of the user.
    siteFor(world, c.var.user, String(found.siteId));
    const { from, to } = c.req.query();
    // Queries count in seconds. A `to` that is missing, 0 or no number becomes now, and a later
    // one is cut to now. A missing `from` becomes NaN, for which `pointsOf` returns an empty list.
    const end = Math.min(Number(to) * 1000 || now(), now());
    return c.json(pointsOf(found.variable, Number(from) * 1000, end));
  });

  /** Those that somebody is told about. */
  device.get('/alerted-variable', (c) => {
    const profiles = records.monitoringProfiles.get(c.var.user.employer_id).values();
    // Several profiles may watch the same variable; the set holds its id once and makes the lookup
    // below quick.
    const watched = new Set([...profiles].flatMap(({ variable_ids }) => variable_ids));
    const own = [
      ...records.variables.get(c.var.device),
      ...readByScripts(records, c.var.device),
    ].map(({ id }) => id);
    return c.json(own.filter((id) => watched.has(id)));
  });
};

function treeOf(variables: readonly Variable[]): Tree {
  const tree: Tree = {};
  for (const variable of variables) {
    const parts = variable.path.split('/');
    const name = parts.pop() ?? '';
    // Walks down the path and creates the branches that don't exist yet, so `system/ram/usage`
    // ends up as `usage` inside `ram` inside `system`.
    const branch = parts.reduce((above, part) => {
      above[part] ??= {};
      return above[part] as Tree;
    }, tree);
    branch[name] = variable;
  }
  return tree;
}
