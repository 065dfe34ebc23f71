import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { readByScripts } from '../scripts/readings';
import type { Asker } from '../search/schema';
import type { Site } from '../sites/sites.records';
import type { Variable } from '../variables/variables.records';

/** Values of a set of sensors come some minutes after the device was linked to it. */
const FIRST_VALUES = 4 * 60_000;

interface Wanted {
  data_source?: { overlay_id?: number | null } | null;
  prefix?: string | null;
  type?: string | null;
  subtype?: string | null;
}

/** By the beginning of their paths; all others are "GENERIC". */
const TYPES: Record<string, string> = {
  snmp: 'OVERLAY',
  custom_driver: 'CUSTOM_DRIVER',
  system: 'OS_INFO',
};
const typeOf = (path: string): string => TYPES[path.split('/')[0] ?? ''] ?? 'GENERIC';

function cellOf(variable: Variable, field: string, { world, user }: Asker) {
  const profiles = world.records.monitoringProfiles.get(user.employer_id).values();
  const { id, path, metric, value, save_history, value_update_time } = variable;
  return {
    id,
    field,
    path,
    metric,
    value,
    save_history,
    value_update_time,
    has_monitoring_profile: [...profiles].some(({ variable_ids }) => variable_ids.includes(id)),
  };
}

const rowsOf = (rows: Iterable<object[]>) => ({
  rows: [...rows].filter((columns) => columns.length > 0).map((columns) => ({ columns })),
});

export const siteVariableData =
  (site: Site, { records }: World) =>
  ({ paths }: { paths?: string[] | null }, asker: Asker) => {
    const wanted = records.siteVariables
      .get(site.id)
      .filter(({ path }) => paths?.includes(path) ?? true);
    const cells = wanted.map((one) => ({ ...cellOf(one, one.path, asker), label: one.label }));
    // An offline site keeps what was measured last; one that was never heard has nothing.
    return rowsOf(wanted.some((one) => one.readableFor() > 0) ? [cells] : []);
  };

/** The values of a sensor: one row of single ones, or a row for each line of its table. */
export const deviceVariableData =
  (device: Device, { records, now }: World) =>
  ({ data_source, prefix, type, subtype }: Wanted, asker: Asker) => {
    const overlayId = data_source?.overlay_id;
    const path = prefix ?? (overlayId ? `snmp/overlay/${overlayId}` : '');
    if (!path || type !== typeOf(path)) return rowsOf([]);
    if (overlayId) {
      const linkedAt = device.overlayLinks().get(overlayId);
      if (linkedAt === undefined || now() - linkedAt < FIRST_VALUES) return rowsOf([]);
    }
    const all = path.startsWith('custom_driver/')
      ? readByScripts(records, device)
      : records.variables.get(device);
    const rows = new Map<string, object[]>();
    for (const variable of all) {
      if (!variable.path.startsWith(`${path}/`) || variable.readableFor() <= 0) continue;
      const parts = variable.path.slice(path.length + 1).split('/');
      const field = parts.pop() ?? '';
      const row = parts.join('/');
      if ((subtype === 'TABLE') !== (row !== '')) continue;
      rows.set(row, [...(rows.get(row) ?? []), cellOf(variable, field, asker)]);
    }
    return rowsOf(rows.values());
  };
