/*
 * Runs the column-saving hook against a sample service and reads the dashboard back to see what
 * was stored. Both tests start a save, let it get under way and ask for another before the first
 * has been awaited, so they cover saves that overlap.
 */
import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { readDashboardWidgets } from '@/requests/dashboards/dashboards';
import { signInAs } from '../../../tests/support/sampleSession';
import { columnOf } from './columnOf';
import { useColumnSaving } from './useColumnSaving';

const OWNER = 71_001;
const DASHBOARD = 2;

async function openTable() {
  const service = await signInAs('owner', { sites: 1, devices: 5 });
  const read = async () => {
    const [widget] = (await readDashboardWidgets())[DASHBOARD] ?? [];
    if (!widget) throw new Error('There is no table');
    return widget;
  };
  const widget = await read();
  const columns = widget.configuration.columns.map((one) => columnOf(one, {}));
  return { service, read, widget, columns };
}

it('a change that is taken back while it is being stored is gone', async () => {
  const { read, widget, columns } = await openTable();
  const { result } = renderHook(() => useColumnSaving(DASHBOARD, widget, { columns, sortBy: [] }));
  const readSides = async () => (await read()).configuration.columns.map(({ pinned }) => pinned);
  const before = await readSides();
  const pinning = result.current({ columns: columns.map((one) => ({ ...one, pinned: 'right' })) });
  // After this one microtask the first save has taken its changes and no longer lets others join,
  // so the next call becomes a save of its own. Without it both calls would merge into one.
  await Promise.resolve();
  await Promise.all([pinning, result.current({ columns })]);
  expect(await readSides()).toEqual(before);
});

it('two changes in a row and what a colleague has chosen meanwhile are all there', async () => {
  const { service, read, widget, columns } = await openTable();
  const [first, second] = columns;
  // Put straight into the service's records after the widget was read, so the hook's widget
  // doesn't have this column.
  service.records.dashboards
    .get(OWNER)
    .get(DASHBOARD)
    ?.widgets.get(widget.id)
    ?.configuration.columns.push({
      field: 'theirs',
      label: 'Theirs',
      type: 'STATIC',
      pinned: 'NOT_PINNED',
    });

  const { result } = renderHook(() =>
    useColumnSaving(DASHBOARD, widget, { columns, sortBy: [{ id: first?.id ?? '', desc: false }] }),
  );
  // Both calls go through the same render, whose columns are still unpinned: the second save has
  // to build on what the first one asked for.
  const save = result.current;
  const pinning = save({ columns: columns.map((one) => ({ ...one, pinned: 'right' })) });
  await Promise.resolve();
  const sorting = save({ sortBy: [{ id: second?.id ?? '', desc: true }] });
  expect(await Promise.all([pinning, sorting])).toEqual([true, true]);

  const stored = (await read()).configuration.columns;
  expect(stored.map(({ label, pinned }) => [label, pinned])).toEqual([
    ...columns.map(({ title }) => [title, 'RIGHT']),
    ['Theirs', 'NOT_PINNED'],
  ]);
  // The hook started with the first column sorted ascending, so this also proves that the old
  // sorting was removed.
  expect(stored.flatMap(({ id, sort }) => (sort ? [[id, sort.order]] : []))).toEqual([
    [second?.id, 'DESC'],
  ]);
});
