/*
 * Tests when a dial shows its figure and when an interval of a schedule can be removed. Both
 * render a component, change its props with `rerender` and look at the same place again.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { TvxCircularProgressBar } from './progress/TvxCircularProgressBar';
import { ScheduleDayInterval } from './schedule/ScheduleDayInterval';

afterEach(cleanup);

// The text "null" counts as missing too, since the dial compares the figure as a string.
it.each([undefined, null, '', 'null'])('waits for the figure of a dial while it is %s', (text) => {
  const dial = { progressPerc: 25, sizeInPx: 120, progressWidth: 8 };
  const { rerender } = render(<TvxCircularProgressBar {...dial} infoText={text} />);
  expect(screen.getByTestId('spinner')).toBeDefined();
  // Zero is falsy but a figure: as "0" it is not among the texts that mean missing.
  rerender(<TvxCircularProgressBar {...dial} infoText={0} unit="ms" />);
  expect(screen.queryByTestId('spinner')).toBeNull();
  expect(screen.getByText('0')).toBeDefined();
});

it.each([
  [0, 'Monday'],
  [5, 'Saturday'],
  [6, 'Sunday'],
])('removes an interval of day %i', async (weekDay, name) => {
  const interval = { id: 3, start: '21:00', end: '01:00', nextDay: true };
  const remove = vi.fn();
  const draw = (disabled: boolean) => (
    <ScheduleDayInterval
      weekDay={weekDay}
      intervals={[interval]}
      deleteCallback={remove}
      disabled={disabled}
    />
  );
  const { rerender } = render(draw(true));
  // The button sits in a disabled `fieldset`, which disables it as well, so the click does not
  // reach the callback.
  await userEvent.click(screen.getByRole('button', { name: 'Remove 21:00 – 01:00' }));
  expect(remove).not.toHaveBeenCalled();
  rerender(draw(false));
  expect(screen.getByRole('group', { name })).toBeDefined();
  await userEvent.click(screen.getByRole('button', { name: 'Remove 21:00 – 01:00' }));
  expect(remove).toHaveBeenCalledWith({ interval, weekDay });
});
