/*
 * Checks dashboards, tables and the sensor catalogue in two ways. The first three tests ask under
 * a sample session and look at what comes back; the listed cases at the end catch the outgoing
 * request and compare it as text.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { customFiltersAPI } from '../search/customFilters';
import {
  dashboardOrder,
  dashboardWidgetsApi,
  monitoringDashboardHandler,
  updateColumns,
} from './dashboardRequests';
import { dashboardWidgets, monitoringDashboards } from './dashboards';
import { fetchSupportedSensors } from './supportedSensors';
import type { SentConfiguration, WidgetColumn } from './widgetRecord';

/**
 * Nobody aborts it; it is there because `ask` takes a signal.
 */
const lifetime = new AbortController().signal;
const { createWidget } = dashboardWidgetsApi;

const grade: WidgetColumn = {
  id: 'agent_performance/bufferbloat',
  label: 'Grade',
  type: 'VARIABLE',
  value_type: 'INT',
  size: 130,
  pinned: 'LEFT',
  sort: { order: 'DESC', priority: 1 },
  path: 'agent_performance/bufferbloat',
};
const configuration: SentConfiguration = {
  type: 'OVERLAY',
  sub_type: 'TABLE',
  variable_prefix: 'snmp/overlay/1',
  overlay_id: 1,
};

// Runs once for all tests, so what one of them stores isn't reset here for the next.
beforeAll(async () => {
  await signInAs('owner', { sites: 12 });
});

it('a new dashboard with a table comes back as it was stored', async () => {
  const { id: dashboardId } = await monitoringDashboardHandler.createDashboard('Night shift');
  // Place 0 brings the new dashboard to the front, which `[first]` below relies on.
  await dashboardOrder(dashboardId, 0);
  const [first] = await monitoringDashboards().ask(lifetime);
  expect(first).toEqual({ id: dashboardId, name: 'Night shift', display_order: 0 });

  const widget = await createWidget(dashboardId, 'DEVICE', 'Ports', 'OVERLAY', 'VARIABLE_TABLE');
  const columns: WidgetColumn[] = [{ ...grade, id: 'in', path: 'in' }];
  // `createWidget` gives only the id, so the type is added by hand. With no `entity_name` the
  // table counts as one of devices, and its `variable_prefix` is sent.
  const kind = { ...widget, type: 'VARIABLE_TABLE' as const };
  await updateColumns({ dashboardId, widget: kind, columns, configuration });
  const place = { dashboardId, widgetId: widget.id, customFilterId: 1 };
  await customFiltersAPI.attachToWidget(place);

  const stored = (await dashboardWidgets().ask(lifetime))[dashboardId];
  expect(stored).toEqual([
    {
      ...kind,
      name: 'Ports',
      entity_name: 'DEVICE',
      custom_filter: { id: 1, name: 'Important devices', visibility: 'BUILT_IN' },
      // The service knows from its catalogue what nobody has sent.
      configuration: {
        ...configuration,
        name: 'NETWORK_TRAFFIC_1',
        category: 'NETWORK',
        overlay_name: 'Network Traffic',
        columns: [{ ...columns[0], units: 'Mb/s' }],
      },
    },
  ]);
});

it('a service that does not know what nobody sends still tells its tables', async () => {
  const serve = fetch;
  // Of the two queries behind `dashboardWidgets`, only the one for values has `possible_values` in
  // its text. That one gets a GraphQL error, while the query for the tables themselves goes
  // through.
  vi.stubGlobal('fetch', (input: string, init?: RequestInit) =>
    String(init?.body).includes('possible_values')
      ? Promise.resolve(Response.json({ errors: [{ message: 'There is no such field' }] }))
      : serve(input, init),
  );
  const tables = Object.values(await dashboardWidgets().ask(lifetime)).flat();
  // Put back before the assertion, so that a failing `expect` doesn't leave the stub to the tests
  // after it.
  vi.stubGlobal('fetch', serve);
  expect(tables.length).toBeGreaterThan(0);
});

it('an overlay and a script with the same number are two sensors', async () => {
  // Without this permission the scripts are filtered out, and 'CUSTOM_DRIVER 1' couldn't turn up.
  const all = await fetchSupportedSensors({ canSeeCustomDrivers: true });
  expect(new Set(all.map(({ sensorId }) => sensorId)).size).toBe(all.length);
  expect(all.map(({ sensorId }) => sensorId)).toEqual(
    expect.arrayContaining(['OVERLAY 1', 'CUSTOM_DRIVER 1']),
  );
});

const device = { id: 5, type: 'VARIABLE_TABLE' } as const;
const TABLE = 'PUT 71001/dashboard/2/widget/5/configuration/table';

// Each case pairs the expected request with the call that should cause it. The body is compared as
// text, so the order of its keys counts, too: moving a property in `createWidget` or
// `buildConfigurationObj` breaks a case.
it.each<[string, () => Promise<unknown>]>([
  [
    'POST 71001/dashboard/2/widget {"entity_name":"AGENT","configuration_type":"X","name":"n","type":"STATIC_TABLE"}',
    () => createWidget(2, 'AGENT', 'n', 'X'),
  ],
  [
    'POST 71001/dashboard/2/widget {"name":"n","type":"VARIABLE_TABLE"}',
    () => createWidget(2, 'DEVICE', 'n', 'OVERLAY', 'VARIABLE_TABLE'),
  ],
  [
    `${TABLE} {"columns":[{"field":"in","label":"In","type":"VARIABLE","pinned":"NOT_PINNED"}],"configuration":{"type":"OVERLAY","variable_prefix":"snmp/overlay/1","sub_type":"TABLE","overlay_id":1}}`,
    () => {
      // `units` and `possible_values` are given in order to be missing from the request, and `id`
      // has to arrive as `field`.
      const own = { id: 'in', label: 'In', type: 'VARIABLE', pinned: 'NOT_PINNED' } as const;
      const columns = [{ ...own, units: 'Mbps', possible_values: [{ value: '1' }] }];
      return updateColumns({ dashboardId: 2, widget: device, columns, configuration });
    },
  ],
  [
    `${TABLE} {"columns":[],"configuration":{"type":"GENERIC","variable_cluster_name":"lines"}}`,
    () => {
      // The prefix 'p' must not be sent, since the table is one of sites.
      const ofSites = { type: 'GENERIC', variable_cluster_name: 'lines', variable_prefix: 'p' };
      const widget = { ...device, entity_name: 'AGENT' } as const;
      return updateColumns({ dashboardId: 2, widget, columns: [], configuration: ofSites });
    },
  ],
  [
    `${TABLE} {"columns":[],"configuration":{"type":"CUSTOM_OID"}}`,
    () => {
      // A static table drops the cluster name 'x' and keeps only the type.
      const widget = { id: 5, type: 'STATIC_TABLE' } as const;
      const ofDevices = { type: 'CUSTOM_OID', variable_cluster_name: 'x' };
      return updateColumns({ dashboardId: 2, widget, columns: [], configuration: ofDevices });
    },
  ],
])('sends %s', async (request, ask) => {
  // `createWidget` takes an id from the answer, so the canned one has to carry one.
  const sent = keepRequests(() => Response.json({ id: 42 }));
  await ask();
  expect(sent).toEqual([request]);
});
