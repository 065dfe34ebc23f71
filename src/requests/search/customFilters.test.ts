import { expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { dashboardWidgetsApi, monitoringDashboardHandler } from '../dashboards/dashboardRequests';
import {
  customFilters,
  customFiltersAPI,
  customFilterUsage,
  type NewCustomFilter,
} from './customFilters';
import { graphqlHandler } from './graphqlHandler';

const OFFLINE: NewCustomFilter = {
  entity_name: 'AGENT',
  name: 'Offline',
  visibility: 'VISIBLE',
  rule_filter: { fields: [[{ field: 'status.value', values: ['OFFLINE'] }]] },
  rule_sort: [],
};

const SITES = `query sitesOfFilter($id: Int) {
  agents(filters: { custom_filter_id: $id }) { data { status { value } } }
}`;

const statusesIn = async (id: number) => {
  const query = { query: SITES, variables: { id } };
  const { data } = await graphqlHandler.customQuery<{
    agents: { data: { status: { value: string } }[] };
  }>(query);
  return new Set(data.agents.data.map(({ status }) => status.value));
};

it('keeps a selection, and finds by it what it selects now', async () => {
  await signInAs('owner', { sites: 30 });
  const id = await customFiltersAPI.create(OFFLINE);
  expect(await statusesIn(id)).toEqual(new Set(['OFFLINE']));

  const [saved] = await customFiltersAPI.loadAll({ custom_filter_ids: [id] });
  if (!saved) throw new Error('The new filter is missing');
  const rule_filter = { fields: [[{ field: 'status.value', values: ['ONLINE'] }]] };
  await customFiltersAPI.updateOne({ ...saved, rule_filter });
  expect(await statusesIn(id)).toEqual(new Set(['ONLINE']));

  await customFiltersAPI.removeOne(id);
  expect(await statusesIn(id)).toEqual(new Set());
});

it('a selection by words alone, or by a field that is empty, goes back as it came', async () => {
  const { records } = await signInAs('owner', { sites: 1 });
  const noOwner = { field: 'keeper.name', operation: 'IS_NULL' } as const;
  const rules = [{ text_match: 'harbour' }, { fields: [[noOwner]] }];
  for (const rule of rules) {
    const id = await customFiltersAPI.create({ ...OFFLINE, rule_filter: { fields: [], ...rule } });
    const [saved] = await customFiltersAPI.loadAll({ custom_filter_ids: [id] });
    expect(saved?.rule_filter).toEqual({ fields: [], ...rule });
    if (!saved) throw new Error('The new filter is missing');
    await customFiltersAPI.updateOne({ ...saved, name: 'Renamed' });
    const stored = records.savedFilters.get(saved.user_id).get(id);
    expect([stored?.name, stored?.rule_filter]).toEqual(['Renamed', rule]);
  }
});

it('lists built-in ones first, then the latest, and none of a single table', async () => {
  await signInAs('owner', { sites: 1 });
  const hidden = await customFiltersAPI.create({ ...OFFLINE, visibility: 'HIDDEN' });
  const latest = await customFiltersAPI.create(OFFLINE);

  const listed = await customFilters().ask(new AbortController().signal);
  const [first, second, ...others] = listed.map(({ id }) => id);
  expect(listed[0]?.visibility).toBe('BUILT_IN');
  expect([first, second]).toEqual([1, latest]);
  expect(others).toEqual(others.toSorted((one, other) => other - one));
  expect(others).not.toContain(hidden);
});

it('tells which tables show what it selects', async () => {
  await signInAs('owner', { sites: 1 });
  const { id: dashboardId } = await monitoringDashboardHandler.createDashboard('Night shift');
  const create = dashboardWidgetsApi.createWidget;
  const widget = await create(dashboardId, 'AGENT', 'Gone', 'OVERLAY', 'VARIABLE_TABLE');
  const id = await customFiltersAPI.create(OFFLINE);
  const usage = () => customFilterUsage(id).ask(new AbortController().signal);
  expect(await usage()).toEqual({ monitoringTables: [], monitoringProfiles: [] });

  await customFiltersAPI.attachToWidget({ dashboardId, widgetId: widget.id, customFilterId: id });
  expect((await usage()).monitoringTables).toEqual([{ id: widget.id, name: 'Night shift - Gone' }]);
});
