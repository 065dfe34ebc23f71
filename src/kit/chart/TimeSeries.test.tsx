/*
 * Checks that the chart and its table follow new data through one mounted component: from no
 * values to one, to another at the same time, then to a further time.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import '@/kit/kit.texts';
import { TimeSeries } from './TimeSeries';

afterEach(cleanup);

const draw = (labels: number[], data: (number | null)[]) => (
  <TimeSeries
    aria-label="Delay of Core switch"
    timezone="Europe/Rome"
    unitOfMeasure={{ y: 'ms' }}
    data={{ labels, datasets: [{ label: 'Median', data }] }}
  />
);
/**
 * The first row holds the column headings and is dropped; the others become "time value".
 */
const rows = () =>
  screen
    .getAllByRole('row')
    .slice(1)
    .map((row) => [...row.children].map((cell) => cell.textContent).join(' '));

it('shows the latest values, also for the same times and where there is no canvas', async () => {
  const { rerender, container } = render(draw([1_700_000_000], [null]));
  expect(screen.getByText('Nothing was measured in this period')).toBeDefined();
  rerender(draw([1_700_000_000], [5]));
  // The plot is loaded on demand, so its element appears some time after the render.
  await expect.poll(() => container.querySelector('.tvx-plot')).toBeTruthy();
  expect(screen.queryByText('Nothing was measured in this period')).toBeNull();
  // The time is 22:13 in UTC and 23:13 in Rome.
  expect(rows()).toEqual(['2023 Nov 14 23:13 5 ms']);
  rerender(draw([1_700_000_000], [7]));
  expect(rows()).toEqual(['2023 Nov 14 23:13 7 ms']);
  rerender(draw([1_700_000_000, 1_700_000_060], [7, 9]));
  expect(rows()).toEqual(['2023 Nov 14 23:13 7 ms', '2023 Nov 14 23:14 9 ms']);
});
