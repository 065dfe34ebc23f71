/*
 * Drives the classic selectable list through its check boxes and reads what `onSelectionChange`
 * was last told. One long test ticks items singly, selects all while some are disabled, deselects
 * all, and clears the list from outside. Each step starts from the selection that the one before
 * it left, so their order matters.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { rootScope } from '@/platform/rootScope';
import { SelectItemCheckbox } from './SelectItemCheckbox';
import { TvxSelectAll } from './TvxSelectAll';
import { TvxSelectableList } from './TvxSelectableList';

beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

it('tells its items in the order in which they were ticked, and all of them in their own', async () => {
  // user-event waits between its actions on timers, so it is handed the fake clock to move on.
  const user = userEvent.setup({ advanceTimers: (time) => vi.advanceTimersByTime(time) });
  const onSelectionChange = vi.fn();
  const devices = ['gateway', 'switch', 'camera', 'printer', 'phone'];
  const list = createRef<{ uncheckAll(): void }>();
  const draw = (isDisabled: (device: string) => boolean) => (
    <TvxSelectableList ref={list} onSelectionChange={onSelectionChange}>
      <TvxSelectAll />
      {devices.map((device) => (
        <SelectItemCheckbox
          key={device}
          item={device}
          isDisabled={isDisabled(device)}
          aria-label={device}
        />
      ))}
    </TvxSelectableList>
  );
  const { rerender } = render(draw(() => false));
  const press = async (name: string | RegExp) => {
    await user.click(screen.getByRole('checkbox', { name }));
    act(() => vi.advanceTimersByTime(100));
  };
  await press('camera');
  await press('gateway');
  await press('printer');
  expect(onSelectionChange).toHaveBeenLastCalledWith(['camera', 'gateway', 'printer']);
  // Disables the printer and the phone; the printer is still ticked from before.
  rerender(draw((device) => device.startsWith('p')));
  await press('Select All');
  // The camera was ticked before the gateway, yet now follows it: `TvxSelectAll` drops the
  // remembered order first. The printer loses its tick because it is disabled.
  expect(onSelectionChange).toHaveBeenLastCalledWith(['gateway', 'switch', 'camera']);
  const all = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Deselect All' });
  // Three of five are ticked, so the box stands between none and all.
  expect(all.indeterminate).toBe(true);
  await press('Deselect All');
  expect(onSelectionChange).toHaveBeenLastCalledWith([]);

  const clears = [
    () => list.current?.uncheckAll(),
    () => rootScope.$broadcast('CleanListSelection'),
  ];
  // Each way of clearing needs a tick of its own to take away, or the empty list would prove
  // nothing.
  for (const clear of clears) {
    await press('camera');
    expect(onSelectionChange).toHaveBeenLastCalledWith(['camera']);
    act(() => {
      clear();
      vi.advanceTimersByTime(100);
    });
    expect(onSelectionChange).toHaveBeenLastCalledWith([]);
  }
});
