import { changeRecord, refuseUnseen } from '@/api/changeRecord';
import { question } from '@/api/question';
import { renewAnswers } from '@/api/sessionAnswers';
import { joinLists } from '@/platform/joinLists';
import { readDashboardWidgets } from '@/requests/dashboards/dashboards';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { type CustomFilter, customFiltersAPI } from '@/requests/search/customFilters';
import { linkSensors } from '../overlayLinks/linkSensors';
import { attachFilter } from './attachFilter';
import { type ChosenFilter, pickedFilter, pickedIds } from './chosenFilter';
import { tablesOfFilters } from './tablesOfFilters';

const readFilter = async (id: number, lifetime?: AbortSignal): Promise<CustomFilter | undefined> =>
  (await customFiltersAPI.loadAll({ custom_filter_ids: [id] }, lifetime))[0];

/** Colleagues may have given the table another one since it was shown. */
async function readFilterOfTable(dashboardId: number, widgetId: number, lifetime?: AbortSignal) {
  const { [dashboardId]: tables } = await readDashboardWidgets(lifetime);
  const id = tables?.find((table) => table.id === widgetId)?.custom_filter?.id;
  return id === undefined ? undefined : readFilter(id, lifetime);
}

/**
 * The filter that chooses the rows of a table, also one that no list shows; null when it has none. Who
 * edits it needs it as it is now, so each time is a question of its own.
 */
export const filterOfTable = question(
  'filterOfTable',
  async (lifetime, dashboardId: number, widgetId: number, _openedAt: number) =>
    (await readFilterOfTable(dashboardId, widgetId, lifetime)) ?? null,
);

/** Changes what was picked by hand for a table, as colleagues have left it by now. */
export const changePicked = (
  filterId: number,
  change: (ids: number[]) => number[],
): Promise<CustomFilter> =>
  changeRecord(
    `custom filter ${filterId}`,
    () => readFilter(filterId),
    (filter) => ({
      ...filter,
      rule_filter: pickedFilter(filter.entity_name, change(pickedIds(filter))).rule_filter,
    }),
    customFiltersAPI.updateOne,
  );

/** Takes devices out of those that were picked for a table: never out of a saved filter, which others use, too. */
export async function removeRows(
  dashboardId: number,
  { id, custom_filter }: DashboardWidget,
  gone: ReadonlySet<number>,
): Promise<void> {
  const stored = await readFilterOfTable(dashboardId, id);
  refuseUnseen(
    `The filter of table ${id}`,
    [stored?.id, stored?.visibility],
    [[custom_filter?.id, 'HIDDEN']],
    () => renewAnswers(tablesOfFilters),
  );
  if (stored) await changePicked(stored.id, (ids) => ids.filter((one) => !gone.has(one)));
}

/** What was picked by hand stays in the same hidden filter: only this table has it. */
export async function changeRows(
  dashboardId: number,
  widget: DashboardWidget,
  chosen: ChosenFilter,
  /** The filter of the table when the person began to choose. */
  opened: ChosenFilter | undefined,
): Promise<void> {
  const stored = await readFilterOfTable(dashboardId, widget.id);
  if (stored?.visibility === 'HIDDEN' && chosen.visibility === 'HIDDEN') {
    await changePicked(stored.id, (ids) => joinLists(ids, pickedIds(opened), pickedIds(chosen)));
    await linkSensors({ ...widget, custom_filter: stored });
  } else await linkSensors(await attachFilter(dashboardId, widget, chosen));
}
