/*
 * Checks how stored columns become drawn ones and go back to storage, how changes by two people
 * are joined, when rows are asked for anew, and what filters, sorting and export make of a row.
 * Stored columns come from `column` and `builtIn`, rows from `device`, and many cases run them
 * through `columnOf` first. A small `userTypeService` is registered before the tests, so that code
 * which looks up a device type finds one.
 */
import { beforeAll, expect, it } from 'vitest';
import type { Column } from '@/kit/table/column';
import { passes, stillOffered } from '@/kit/table/columnFilter';
import { readTable } from '@/kit/table/exportTable';
import { registerServices } from '@/platform/injector';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { columnOf, sortingOf, widgetColumnsOf } from './columnOf';
import { joinArranged, joinChosen } from './joinColumns';
import type { MonitoredDevice, MonitoredRow } from './monitoredRow';
import { rowsQuestion } from './rowsQuestion';
import { IP_CONFLICT } from './siteVariables';

/**
 * With the default type `VARIABLE`, `columnOf` takes the column for a sensor's value, even if a
 * built-in column has the same id.
 */
const column = (id: string, more: Partial<WidgetColumn> = {}): WidgetColumn => ({
  id,
  label: id,
  type: 'VARIABLE',
  pinned: 'NOT_PINNED',
  ...more,
});
/**
 * Without an `entity`, `columnOf` looks among the columns of devices and not of sites.
 */
const table = { overlayId: 1 };
/**
 * `STATIC` without a path makes `columnOf` look the id up among the built-in columns.
 */
const builtIn = (id: string) => column(id, { type: 'STATIC' });

const PHONE = 30;
/**
 * Only this type has a grace period, which makes the last case of the offline filters expect
 * `Silent` without `has_custom_offline`.
 */
const getUserTypeInfo = (id: number) => (id === PHONE ? { custom_grace_period: 1800 } : {});
beforeAll(() => registerServices({ userTypeService: () => ({ getUserTypeInfo }) as never }));

it('stores columns as they are shown, and forgets an order that was taken back', () => {
  const stored = [
    column('deviceName', { pinned: 'LEFT', sort: { order: 'ASC', priority: 1 } }),
    column('in', { size: 222, units: 'Mbps', sort: { order: 'DESC', priority: 0 } }),
    column('out', { sort: { order: 'DESC', priority: 2 } }),
  ];
  const shown = stored.map((one) => columnOf(one, table));
  // Only `in` was stored with a width, 222, so it alone counts as sized; the others take the
  // declared width.
  expect(shown.map(({ isSized }) => isSized)).toEqual([false, true, false]);
  // `sortingOf` lines the rules up by priority as `in`, `deviceName`, `out`, and `widgetColumnsOf`
  // turns their places back into 0, 1 and 2. `units` survives because the stored record is the
  // starting point.
  expect(widgetColumnsOf(shown, sortingOf(stored), stored)).toEqual(stored);

  // The stored orders are stripped from what is expected, because the new sorting has a single
  // rule: `deviceName` gets priority 0, and `in` and `out` must come back without `sort`.
  const [name, ...others] = stored.map(({ sort: _, ...one }) => one);
  const sorted = { ...name, sort: { order: 'DESC', priority: 0 } };
  expect(widgetColumnsOf(shown, [{ id: 'deviceName', desc: true }], stored)).toEqual([
    sorted,
    ...others,
  ]);
});

const [a, b, c, theirs] = [
  column('a', { size: 90 }),
  column('b'),
  column('c', { pinned: 'RIGHT', sort: { order: 'ASC', priority: 0 } }),
  column('theirs'),
];

it('columns that stay keep their place and width when others are chosen, also by a colleague', () => {
  const chosen = [column('c'), column('d'), column('a')];
  // `b` isn't chosen and goes. `a` and `c` keep their order, width and pin although the choice
  // lists `c` first and bare, and the new `d` comes last.
  expect(joinChosen([a, b, c], [a, b, c], chosen)).toEqual([a, c, column('d')]);
  // Meanwhile a colleague has removed `a` and added `theirs`. The choice still names `a`, yet it
  // doesn't come back, and `theirs` stays though it wasn't chosen here.
  expect(joinChosen([theirs, b, c], [a, b, c], chosen)).toEqual([theirs, c, column('d')]);
});

// Each case gives what is stored now, what one person made of `[a, b, c]`, and the join of both.
// In the first, only the width of `b` became 200, so the colleague's order and the missing `a`
// stand. In the last, the sorting moved from `c` to `b`, so the colleague's sorting by `theirs`
// gives way, and no two columns share priority 0.
it.each<[string, WidgetColumn[], WidgetColumn[], WidgetColumn[]]>([
  ['a width', [c, theirs, b], [a, { ...b, size: 200 }, c], [c, theirs, { ...b, size: 200 }]],
  ['a place', [a, b, theirs, c], [c, a, b], [c, a, b, theirs]],
  ['that one is gone', [theirs, a, b, c], [a, c], [theirs, a, c]],
  [
    'the order of rows',
    [a, { ...theirs, sort: { order: 'ASC', priority: 0 } }, b],
    [a, { ...b, sort: { order: 'DESC', priority: 0 } }, column('c', { pinned: 'RIGHT' })],
    [a, theirs, { ...b, sort: { order: 'DESC', priority: 0 } }],
  ],
])('who changes %s leaves alone what a colleague has changed', (_, now, after, expected) => {
  expect(joinArranged(now, [a, b, c], after)).toEqual(expected);
});

it('asks anew for another column or filter, and not for another order', () => {
  // Gives the key of the question, or undefined where there is none. Without `filterId` the widget
  // has no `custom_filter` at all.
  const ask = (columns: WidgetColumn[], filterId?: number) =>
    rowsQuestion({
      id: 5,
      name: 'Ports',
      type: 'VARIABLE_TABLE',
      configuration: { type: 'OVERLAY', category: 'NETWORK', overlay_id: 1, columns },
      ...(filterId && { custom_filter: { id: filterId, name: '', visibility: 'HIDDEN' } }),
    })?.key;
  const columns = [column('rtd_loss'), column('1.3.6.1', { type: 'SNMP_SENSOR' })];
  const key = ask(columns, 7);
  // The copy matters, as `reverse` works in place and would turn the list that the later lines
  // build on.
  expect(ask([...columns].reverse(), 7)).toEqual(key);
  expect(ask([...columns, column('static_mainIp')], 7)).not.toEqual(key);
  expect(ask(columns, 8)).not.toEqual(key);
  // It would be the whole account.
  expect(ask(columns)).toBeUndefined();
});

it('who watches only what is offline keeps that filter when everything is back', () => {
  const sites = columnOf(builtIn('status'), { entity: 'AGENT' });
  const devices = columnOf(builtIn('static_status'), table);
  for (const shown of [sites, devices]) {
    // A site keeps its status in an object and a device as plain text, so the row takes the form
    // that the column under test reads.
    const online = { ...device({}), status: shown === sites ? { value: 'ONLINE' } : 'ONLINE' };
    // The only row is online, so choices gathered from the rows alone would lose `Offline`.
    expect(stillOffered(shown as Column<object>, [online], 'Offline')).toBe('Offline');
    expect(passes(shown as Column<object>, online, 'Offline')).toBe(false);
    expect(passes(shown as Column<object>, online, 'Online')).toBe(true);
  }
});

it.each<[string, Partial<MonitoredDevice>]>([
  ['Offline', { status: 'DOWN' }],
  ['Offline', { status: 'OFFLINE' }],
  ['Silent', { status: 'OFFLINE', has_custom_offline: true }],
  ['Silent', { status: 'OFFLINE', type: { id: PHONE, label: 'Phone', identifier: 'mobile' } }],
])('the filter %s finds a device that is told as such', (state, condition) => {
  const shown = columnOf(builtIn('static_status'), table) as Column<object>;
  // All three words are tried, so a device that passes a second filter fails the test just like
  // one that passes none.
  const found = ['Online', 'Offline', 'Silent'].filter((wanted) =>
    passes(shown, { ...device({}), ...condition }, wanted),
  );
  expect(found).toEqual([state]);
});

// Bounds are text as people type it, and each counts as inside the range. Both `1,250.5` and
// `1.250,500` reach 1250.5, so either sign may group thousands. `0,125` must be 0.125, since
// nothing here lies between 125 and 999.5, and `-0,125` keeps out -3, which -125 would let in. An
// empty bound sets no limit.
it.each<[string, string, string[]]>([
  ['1,000', '', ['1000', '1250.5']],
  ['', '1,250.5', ['-3', '0.125', '1000', '1250.5']],
  ['0,125', '999,5', ['0.125']],
  ['-0,125', '', ['0.125', '1000', '1250.5']],
  [',125', '1.250,500', ['0.125', '1000', '1250.5']],
])('from "%s" to "%s" are the values %j', (least, most, found) => {
  const id = '1.3.6.1';
  const shown = columnOf(column(id, { type: 'SNMP_SENSOR', value_type: 'INT' }), table);
  const values = ['-3', '0.125', '1000', '1250.5'].filter((latest_value) =>
    passes(shown as Column<object>, { ...device({}), oid_sensors: [{ oid: id, latest_value }] }, [
      least,
      most,
    ]),
  );
  expect(values).toEqual(found);
});

it('a device that was online when its site went down is not told as online', () => {
  const status = columnOf(builtIn('static_status'), table) as Column<object>;
  // The device itself is `ONLINE` in both rows and only its site differs, so the second wording
  // comes from `agent_status`.
  const told = (agent_status: string) =>
    readTable([status], [{ ...device({}), agent_status }]).data.flat();
  expect([told('ONLINE'), told('OFFLINE')]).toEqual([['Online'], ['Was online']]);
});

/**
 * `values` become the variables of the row, by field. `linkedAgo` is in minutes, and without it
 * the row has no link to a sensor. Tests above may use this constant inside their bodies, which
 * run after the module has loaded; in a table of cases up there it would throw.
 */
const device = (values: Record<string, string>, linkedAgo?: number): MonitoredRow => ({
  id: 1,
  key: '1',
  agent_id: 7,
  agent_name: 'Harbour Clinic',
  name: 'Switch',
  status: 'ONLINE',
  last_status_change: '',
  protocol: 'IP',
  type: { id: 4, internal_id: 4, user_type: 4, label: 'Switch', identifier: 'SWITCH' },
  variable_data: Object.entries(values).map(([field, value], id) => ({
    id,
    field,
    value,
    path: field,
    metric: field,
    value_update_time: '',
    save_history: 'NEVER',
  })),
  mib_overlay:
    linkedAgo === undefined
      ? []
      : [{ id: 1, link_creation_time: new Date(Date.now() - linkedAgo * 60_000).toISOString() }],
});

it.each([
  column('model'),
  column('status'),
  column('status', { type: 'CUSTOM_DRIVER', value_type: 'STRING' }),
  column('deviceName', { type: 'STATIC', path: 'os/deviceName' }),
])('a value that is named “$id” is shown as it was read', (stored) => {
  // The type `VARIABLE`, a type of values or a path each lead to the sensor's value. In the last
  // case the id is that of a built-in column, and only `path` keeps the device's own name,
  // `Switch`, from showing.
  const shown = columnOf(stored, table);
  expect(shown.text?.(device({ [stored.id]: 'as read' }))).toBe('as read');
});

it.each([
  ['static_vendor', 'Acme'],
  ['static_deviceName', 'Switch'],
  ['status', 'Online'],
  ['mainIp', '10.0.0.7'],
])('a column that was stored as “%s” shows what is known of the device', (id, expected) => {
  // These ids differ from the built-in names: `static_vendor` has to find `vendor`, and `status`
  // has to find `static_status`. `columnOf` compares both through `fieldOf`, as the column has no
  // type of values.
  const shown = columnOf(builtIn(id), table) as Column<object>;
  const row = { ...device({}), vendor: 'Acme', ip_addresses: ['10.0.0.7'] };
  expect(readTable([shown], [row]).data).toEqual([[expected]]);
});

it('a site that tells no values has no conflict, and is found as such', () => {
  const shown = columnOf(column(IP_CONFLICT), { entity: 'AGENT' });
  // A row without variables must read as `None` and not as missing data, hence no gap, and the
  // filter has to find it by the same word.
  const silent = device({});
  expect([shown.gap?.(silent), shown.text?.(silent)]).toEqual([undefined, 'None']);
  expect(passes(shown as Column<object>, silent, 'None')).toBe(true);
});

it('rows without data come first, then those that wait for it, then values as numbers', () => {
  const shown = columnOf(column('in', { value_type: 'INT', units: 'ms' }), table);
  // A link made 30 minutes ago still waits for its data, while one made 120 minutes ago tells `No
  // data`. Compared as text, `10` would stand before `9.5`, so the expected order needs numbers.
  const rows = [device({ in: '10' }), device({ in: '9.5' }), device({}, 30), device({}, 120)];
  const compare = shown.sort as (one: MonitoredRow, other: MonitoredRow) => number;
  const told = (row: MonitoredRow) => shown.gap?.(row)?.text ?? shown.text?.(row);
  expect(rows.toSorted(compare).map(told)).toEqual([
    'No data',
    'Fetching the data, up to an hour',
    '9.5 ms',
    '10 ms',
  ]);
});
