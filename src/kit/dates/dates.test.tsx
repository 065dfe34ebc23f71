/*
 * Drives the pickers as a user does, through the names of their buttons, and checks what reaches
 * `onChange`. Most tests open a calendar, pick days and press "OK"; the last one takes the phone's
 * input instead. The `onChange` mocks never feed a new value back, so a picker that gets its dates
 * from outside goes on showing the first ones.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { now } from '@/platform/dates';
import { DatePicker } from './DatePicker';
import { PeriodPicker } from './PeriodPicker';
import { RangeDatePicker } from './RangeDatePicker';
import { SimpleDatePicker } from './SimpleDatePicker';

// Takes away what a test drew, or the next one would find buttons of both.
afterEach(cleanup);

// The calendar's script is compiled on the way, which no test means to time.
const findButton = (name: RegExp | string) => screen.findByRole('button', { name });
/**
 * Waits for the button first, since the calendar arrives later than the click that opens it.
 */
const press = async (name: RegExp | string) => userEvent.click(await findButton(name));

it('reports its date at once, and another one after "OK" only, at the same time of day', async () => {
  const onChange = vi.fn();
  // Months count from 0, so this is January 31. The 14:30 has to survive the choice of another
  // day.
  const january = new Date(2026, 0, 31, 14, 30);
  render(<SimpleDatePicker title="Date" defaultSelectedDate={january} onChange={onChange} />);
  expect(onChange.mock.calls).toEqual([['customDateSelected', january]]);

  await press('Date: 2026 Jan 31');
  await press('Go to the Next Month');
  await press(/February 15/);
  await press('Cancel');
  // Still the one call from the start: "Cancel" has dropped February 15.
  expect(onChange).toHaveBeenCalledOnce();

  // The draft went with the calendar, so it opens in January again.
  await press('Date: 2026 Jan 31');
  await press('Go to the Next Month');
  await press(/February 15/);
  await press('OK');
  expect(onChange).toHaveBeenLastCalledWith('customDateSelected', new Date(2026, 1, 15, 14, 30));
});

it('offers no end before the start, and no day outside of its bounds', async () => {
  const onChange = vi.fn();
  const start = new Date(2026, 2, 10, 12);
  const end = new Date(2026, 2, 20, 12);
  // Ends at 9:00, earlier in the day than the 12:00 of the two dates, which matters for March 25
  // below.
  const latest = new Date(2026, 2, 25, 9);
  render(
    <RangeDatePicker
      selectedStart={start}
      selectedEnd={end}
      maxDate={latest}
      onChange={onChange}
    />,
  );
  await press(/To: 2026 Mar 20/);
  // The start is the earliest end. March 10 itself stays free, though its midnight lies before the
  // start at 12:00.
  expect(await findButton(/March 9/)).toHaveProperty('disabled', true);
  expect(await findButton(/March 10/)).toHaveProperty('disabled', false);
  expect(await findButton(/March 26/)).toHaveProperty('disabled', true);
  await press(/March 25/);
  // One Tab too many loses no choice.
  act(() => screen.getByRole('button', { name: /From: / }).focus());
  await press('OK');
  // March 25 at 12:00 would be past the latest moment, so `withTimeOf` gives that moment, 9:00,
  // instead.
  expect(onChange).toHaveBeenLastCalledWith(start, latest);

  await press(/From: 2026 Mar 10/);
  await press(/March 22/);
  await press('OK');
  // The end is still March 20 here, so a start on March 22 takes it along, at the same 12:00.
  const moved = new Date(2026, 2, 22, 12);
  expect(onChange).toHaveBeenLastCalledWith(moved, moved);
});

it('takes both ends of a period in one calendar', async () => {
  const onChange = vi.fn();
  const [first, last] = [new Date(2025, 1, 10), new Date(2025, 1, 20)];
  render(<PeriodPicker aria-label="Days" first={first} last={last} onChange={onChange} />);
  await press('Days: 2025 Feb 10 to 2025 Feb 20');
  // The later day is pressed first; the period comes out in order all the same.
  await press(/February 12/);
  await press(/February 3/);
  await press('OK');
  expect(onChange.mock.calls).toEqual([[new Date(2025, 1, 3), new Date(2025, 1, 12)]]);
});

it('names the year of both ends over New Year', () => {
  // Reckoned from the present year, because the text depends on it and fixed years would stop
  // fitting.
  const year = new Date(now()).getFullYear();
  const [first, last] = [new Date(year - 1, 11, 20), new Date(year, 0, 10)];
  render(<PeriodPicker aria-label="Days" first={first} last={last} onChange={vi.fn()} />);
  screen.getByRole('button', { name: `Days: ${year - 1} Dec 20 to ${year} Jan 10` });
});

it("is the phone's own calendar on a phone", () => {
  // The phone's input needs a mobile device and a narrow window, so both are stubbed before
  // drawing.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.stubGlobal('innerWidth', 390);
  const onChange = vi.fn();
  const january = new Date(2026, 0, 31, 14, 30);
  render(<DatePicker aria-label="Until" value={january} onChange={onChange} />);
  const input = screen.getByLabelText<HTMLInputElement>('Until');
  expect(input.value).toBe('2026-01-31');
  fireEvent.change(input, { target: { value: '2026-02-15' } });
  fireEvent.change(input, { target: { value: '' } });
  // One call for two changes: the cleared input is passed over.
  expect(onChange.mock.calls).toEqual([[new Date(2026, 1, 15, 14, 30)]]);
  vi.unstubAllGlobals();
});
