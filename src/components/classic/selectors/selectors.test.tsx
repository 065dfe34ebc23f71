/*
 * Checks three rules of the classic selectors: when tabs take a second row, who keeps the chosen
 * time span, and which chart filters may be on together. The first two are checked on rendered
 * components, the last by calling `pressFilter` directly and feeding each result into the next
 * press.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { TimeIntervalUnits } from '../../selectors/TimeIntervalUnits';
import { pressFilter } from './chosenFilters';
import { MenuTab } from './MenuTab';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

// Each case holds the number of shown tabs, the window's width, words for the test's name and the
// columns expected. Seven tabs at 700 pixels exceed the limit of five and give ceil(7 / 2) = 4
// columns; ten at 1200 exceed nine and give 5.
it.each([
  [7, 700, 'in two rows', 4],
  [5, 700, 'in one row', undefined],
  [7, 1200, 'in one row', undefined],
  [10, 1200, 'in two rows', 5],
])('%i tabs in a window of %i pixels stand %s', (count, width, _, columns) => {
  // Answers any media query from the width alone; the EventTarget lets listeners be added to the
  // result.
  vi.spyOn(window, 'matchMedia').mockImplementation(
    () => Object.assign(new EventTarget(), { matches: width < 768 }) as MediaQueryList,
  );
  // The inactive tab must not count: with it, the case of five would come to six and break into
  // two rows.
  const names = ['Hidden', ...Array.from({ length: count }, (_, index) => `Tab ${index}`)];
  const tabs = names.map((label) => [label, { label, active: label !== 'Hidden' }]);
  render(<MenuTab tabs={Object.fromEntries(tabs)} value="Tab 0" onChange={() => {}} />);
  expect(screen.getAllByRole('tab')).toHaveLength(count);
  expect(screen.getByRole('tablist').style.gridTemplateColumns).toBe(
    columns ? `repeat(${columns}, minmax(0, auto))` : '',
  );
});

it('keeps the chosen span, unless its owner does', async () => {
  const onChange = vi.fn();
  const { rerender } = render(
    <TimeIntervalUnits title="Zoom" onChange={onChange} disabledUnits={['1y']} />,
  );
  const pressed = () => screen.getAllByRole('button', { pressed: true }).map((one) => one.title);
  for (const name of ['1M', '1Y', '7D']) {
    await userEvent.click(screen.getByRole('button', { name }));
  }
  // 1Y is disabled, so its click neither moves the choice nor reaches `onChange`.
  expect(pressed()).toEqual(['1 Week']);
  expect(onChange.mock.calls.map(([id, { offset }]) => [id, offset])).toEqual([
    ['1m', 30],
    ['1w', 7],
  ]);
  rerender(<TimeIntervalUnits title="Zoom" onChange={onChange} value="3m" />);
  await userEvent.click(screen.getByRole('button', { name: '1D' }));
  // With `value` given, a click on 1D leaves the owner's choice standing.
  expect(pressed()).toEqual(['3 Months']);
});

it('some filters are on together, others alone', () => {
  const filter = (canCombo: boolean) => ({ label: '', selected: false, canCombo });
  let filters = {
    down: filter(true),
    up: filter(true),
    outages: filter(false),
    all: filter(false),
  };
  const press = (key: keyof typeof filters) => {
    filters = pressFilter(filters, key);
    return Object.entries(filters).flatMap(([name, { selected }]) => (selected ? name : []));
  };
  expect(press('outages')).toEqual(['outages']);
  expect(press('all')).toEqual(['all']);
  // `down` can be combined but `all` cannot, so `all` goes off.
  expect(press('down')).toEqual(['down']);
  expect(press('up')).toEqual(['down', 'up']);
  expect(press('up')).toEqual(['down']);
  expect(press('outages')).toEqual(['outages']);
  expect(press('outages')).toEqual([]);
});
