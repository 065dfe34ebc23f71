import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { columnOf } from './columnOf';
import * as storing from './storeColumns';
import { useColumnSaving } from './useColumnSaving';

const column = (id: string): WidgetColumn => ({
  ...{ id, label: id, type: 'STATIC' },
  pinned: 'NOT_PINNED',
});
const stored = [column('deviceName'), column('vendor')];
const widget: DashboardWidget = {
  ...{ id: 5, name: 'Switches', type: 'STATIC_TABLE' },
  configuration: { type: 'CUSTOM_OID', category: 'CUSTOM_OID', columns: stored },
};

it('an order that is chosen while a pinned column is being stored leaves it pinned', async () => {
  const store = vi.spyOn(storing, 'storeColumns').mockResolvedValue(true);
  const columns = stored.map((one) => columnOf(one, { widgetId: 5 }));
  const { result } = renderHook(() => useColumnSaving(1, widget, { columns, sortBy: [] }));
  const save = result.current;
  const pinning = save({ columns: columns.map((one) => ({ ...one, pinned: 'left' })) });
  await vi.waitFor(() => expect(store).toHaveBeenCalledTimes(1));
  await Promise.all([pinning, save({ sortBy: [{ id: 'vendor', desc: true }] })]);
  expect(store.mock.lastCall?.[2]).toEqual([
    { ...stored[0], pinned: 'LEFT' },
    { ...stored[1], pinned: 'LEFT', sort: { order: 'DESC', priority: 0 } },
  ]);
});
