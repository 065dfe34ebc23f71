/*
 * Checks creating a table and changing its devices against a sample service that is signed in to
 * anew before each test. The tests create a table through both stages, change its rows through the
 * functions of the chooser, and then read the table and its filter back from the service instead
 * of trusting what the calls returned. Several of them keep an older copy of the table or filter
 * on purpose, to play somebody whose screen is behind.
 */
import { render, screen } from '@testing-library/react';
import { createElement } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import { fetchSupportedSensors } from '@/requests/dashboards/supportedSensors';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { signInAs } from '../../../tests/support/sampleSession';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';
import { changePicked, changeRows, filterOfTable, removeRows } from '../choose/changeRows';
import { pickedFilter, pickedIds } from '../choose/chosenFilter';
import { usualColumns } from '../columns/builtInColumns';
import { mibsOfDevices } from '../columns/snmp/mibsOfDevices';
import { rowsQuestion } from '../table/rowsQuestion';
import { createTable, fillTable } from './createTable';
import { kindOfSensor, plainKind, type TableKind } from './tableKind';

const { signal } = new AbortController();
const DASHBOARD = 3;
/**
 * Has an overlay, so filling this table also has to link sensors to its devices.
 */
const ENVIRONMENT: TableKind = {
  type: 'VARIABLE_TABLE',
  entity: 'DEVICE',
  name: 'Environment',
  configuration: { type: 'OVERLAY', category: 'COOLING', overlay_id: 2 },
};
/**
 * Has no overlay, for the tests that are about filters alone.
 */
const PERFORMANCE = plainKind('DEVICE_NETWORK_PERFORMANCE', 'Network performance');

let service: Awaited<ReturnType<typeof signInAs>>;
beforeEach(async () => {
  service = await signInAs('owner', { sites: 3 });
});

/**
 * Three devices at most for a site, in the order of the sample records.
 */
const devicesOf = (siteId: number) => [...service.records.devices.of(siteId).values()].slice(0, 3);
const idsOf = (siteId: number) => devicesOf(siteId).map(({ id }) => id);

/**
 * Waits for the filling too, which the name step doesn't, so the tests can read the result right
 * away.
 */
const create = async (kind: TableKind, ids: readonly number[]) =>
  fillTable(DASHBOARD, await createTable(DASHBOARD, kind, 'Mine'), {
    columns: usualColumns.devices,
    filter: pickedFilter('DEVICE', ids),
  });

/** The table as the service tells it after a reload. */
async function readTable() {
  // Takes the first table of the dashboard, which is enough as long as a test creates just one.
  const [widget] = (await dashboardWidgets().ask(signal))[DASHBOARD] ?? [];
  if (!widget) throw new Error('There is no table');
  return widget;
}
async function readFilter(id: number | undefined) {
  // A table without a filter asks for id 0 and is expected to end in the error below.
  const [filter] = await customFiltersAPI.loadAll({ custom_filter_ids: [id ?? 0] });
  if (!filter) throw new Error('There is no filter');
  return filter;
}

it('a table of a ready-made set keeps its devices, and has them read', async () => {
  const ids = idsOf(107_001);
  await create(ENVIRONMENT, ids);
  const { name, configuration, custom_filter } = await readTable();
  expect({ name, columns: configuration.columns.map(({ label }) => label) }).toEqual({
    name: 'Mine',
    columns: ['Site', 'Device', 'Type', 'IP address', 'Status'],
  });
  expect(configuration.overlay_id).toBe(2);
  expect(pickedIds(await readFilter(custom_filter?.id))).toEqual(ids);
  // Linking is the last thing `fillTable` waits for, so the links must be there by now.
  expect(devicesOf(107_001).map((device) => device.overlayLinks().has(2))).toEqual([
    true,
    true,
    true,
  ]);
});

it('a ready-made set and its devices are known by their ids, also where these come as texts', async () => {
  tellAsTexts('supported_sensors', 'id');
  tellAsTexts('/graphql', 'overlay_id', 'device_ids');
  const sensors = await fetchSupportedSensors();
  // The id may be the text '2' here, so it is made a number before it is compared.
  const environment = sensors.find(({ type, id }) => type === 'OVERLAY' && Number(id) === 2);
  const ids = idsOf(107_001);
  // The condition is for the types; if the sensor weren't found, `readTable` would throw as there
  // is no table.
  if (environment) await create(kindOfSensor(environment), ids);
  const widget = await readTable();
  const table = await rowsQuestion(widget)?.ask(signal);
  // Compared as sets, because the order of the rows doesn't matter here.
  expect(new Set(table?.rows.map(({ id }) => id))).toEqual(new Set(ids));
  const [mib] = await mibsOfDevices({ device_ids: ids, node_type: ['SCALAR'] }).ask(signal);
  expect(ids).toContain(mib?.device_ids[0]);
});

it('other devices of a table stay in its own filter; a saved one takes its place', async () => {
  await create(PERFORMANCE, idsOf(107_001));
  const widget = await readTable();
  const { custom_filter: own } = widget;
  const [first, second] = idsOf(107_001);
  const [theirs = 0, mine = 0] = idsOf(107_002);
  const opened = await readFilter(own?.id);
  // A colleague adds one while somebody chooses.
  await changePicked(opened.id, (ids) => [...ids, theirs]);
  // The third device is left out and `mine` is added. `Number` only turns the possibly undefined
  // entries into plain numbers for the types.
  const chosen = [first, second, mine].map(Number);
  await changeRows(DASHBOARD, widget, pickedFilter('DEVICE', chosen), opened);
  expect((await readTable()).custom_filter).toEqual(own);
  // The change is applied to what is stored, not written over it: the third device goes, `theirs`
  // stays, and `mine` comes last.
  expect(pickedIds(await readFilter(own?.id))).toEqual([first, second, theirs, mine]);

  const saved = await readFilter(1);
  await changeRows(DASHBOARD, await readTable(), saved, opened);
  expect((await readTable()).custom_filter).toMatchObject({ id: 1, name: saved.name });
});

it('what a colleague has picked stays, though the table was shown before', async () => {
  await create(PERFORMANCE, idsOf(107_001));
  const shown = await readTable();
  const theirs = idsOf(107_002);
  // From here on `shown` is out of date: it still names the table's own filter, while the service
  // has the saved one.
  await changeRows(DASHBOARD, shown, await readFilter(1), undefined);
  await changeRows(DASHBOARD, shown, pickedFilter('DEVICE', theirs), undefined);

  // Asked through the table's id, so the outdated filter in `shown` doesn't matter.
  const opened = await filterOfTable(DASHBOARD, shown.id, 0).ask(signal);
  expect(opened && pickedIds(opened)).toEqual(theirs);
  const chosen = [...theirs, ...idsOf(107_001)];
  await changeRows(DASHBOARD, shown, pickedFilter('DEVICE', chosen), opened ?? undefined);
  expect(pickedIds(await readFilter((await readTable()).custom_filter?.id))).toEqual(chosen);
});

it('devices leave what was picked for a table, and no filter that a colleague has chosen since', async () => {
  const ids = idsOf(107_001);
  const [first = 0, ...others] = ids;
  await create(PERFORMANCE, ids);
  const shown = await readTable();
  await removeRows(DASHBOARD, shown, new Set([first]));
  expect(pickedIds(await readFilter(shown.custom_filter?.id))).toEqual(others);

  const saved = await readFilter(1);
  await changeRows(DASHBOARD, shown, saved, undefined);
  // Removal is refused both for the copy that still names the old filter and for a fresh one that
  // names the saved filter.
  for (const table of [shown, await readTable()]) {
    const removal = removeRows(DASHBOARD, table, new Set(others));
    await expect(removal).rejects.toThrow('another one by now');
  }
  // The refusal must come before anything is written, since other tables may use a saved filter.
  expect(await readFilter(1)).toEqual(saved);
});

it('devices that were stored are not told as unchanged when only their sensors failed', async () => {
  // Messages are drawn by `Layers`, so without it the text below would never appear.
  render(createElement(Layers));
  await create(ENVIRONMENT, idsOf(107_001));
  const widget = await readTable();
  const opened = await readFilter(widget.custom_filter?.id);
  // Kept before the stub takes its place; calling `fetch` inside the stub would call the stub
  // again.
  const serve = fetch;
  vi.stubGlobal('fetch', (input: string, init?: RequestInit) =>
    String(init?.body).includes('add_overlay_links')
      ? Promise.resolve(new Response(null, { status: 500 }))
      : serve(input, init),
  );
  // Has to resolve even though the links fail, as the devices themselves were stored.
  await changeRows(DASHBOARD, widget, pickedFilter('DEVICE', idsOf(107_002)), opened);
  expect(pickedIds(await readFilter(widget.custom_filter?.id))).toEqual(idsOf(107_002));
  await screen.findByText('Devices of “Mine” may lack their sensors');
  expect(screen.getByRole('button', { name: 'Fix issues' })).toBeDefined();
});
