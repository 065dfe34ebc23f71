import { changeRecord } from '@/api/changeRecord';
import { question } from '@/api/question';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { type CustomFilter, customFiltersAPI } from '@/requests/search/customFilters';
import { attachFilter, linkSensors } from './attachFilter';
import type { ChosenFilter } from './chosenFilter';

const readFilter = async (id: number, lifetime?: AbortSignal): Promise<CustomFilter | undefined> =>
  (await customFiltersAPI.loadAll({ custom_filter_ids: [id] }, lifetime))[0];

/**
 * The filter that chooses the rows of a table, also one that no list shows; null when it has none. Who
 * edits it needs it as it is now, so each time is a question of its own.
 */
export const filterOfTable = question(
  'filterOfTable',
  async (lifetime, id: number | undefined, _openedAt: number) =>
    (id !== undefined && (await readFilter(id, lifetime))) || null,
);

/** What was picked by hand stays in the same hidden filter: only this table has it. */
export async function changeRows(
  dashboardId: number,
  { id, custom_filter: former, configuration }: DashboardWidget,
  chosen: ChosenFilter,
): Promise<void> {
  if (former?.visibility === 'HIDDEN' && chosen.visibility === 'HIDDEN') {
    await changeRecord(
      `custom filter ${former.id}`,
      () => readFilter(former.id),
      (filter) => ({ ...filter, rule_filter: chosen.rule_filter }),
      customFiltersAPI.updateOne,
    );
    return linkSensors(configuration, former.id);
  }
  const filterId = chosen.id ?? (await customFiltersAPI.create(chosen));
  await attachFilter(dashboardId, id, { ...chosen, id: filterId });
  await linkSensors(configuration, filterId);
}
