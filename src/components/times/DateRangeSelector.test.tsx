/*
 * Drives the two date fields in their phone form and checks which dates they show and which
 * callbacks run.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { DateRangeSelector } from './DateRangeSelector';

// A phone's own calendar is a plain field.
beforeEach(() => {
  // Answers yes to every media query, whatever it asks.
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  vi.stubGlobal('innerWidth', 390);
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Months count from 0, so 2 is March. The hour matters too: the calls expected below are at 9, so
 * a changed date must keep its time of day.
 */
const day = (date: number) => new Date(2026, 2, date, 9);
const dates = () =>
  [/From/, /To/].map((name) => screen.getByLabelText<HTMLInputElement>(name).value);

it('tells both dates when the start takes the end along, and none at the beginning', () => {
  const told = vi.fn();
  render(
    <DateRangeSelector
      initStartDate={day(10)}
      initEndDate={day(20)}
      maxAvailableDate={day(30)}
      minDateSelectedCallback={(date) => told('start', date)}
      maxDateSelectedCallback={(date) => told('end', date)}
    />,
  );
  expect(told).not.toHaveBeenCalled();
  // The 22nd lies after the end on the 20th, so the end moves along and both callbacks run, the
  // start's first.
  fireEvent.change(screen.getByLabelText(/From/), { target: { value: '2026-03-22' } });
  expect(told.mock.calls).toEqual([
    ['start', day(22)],
    ['end', day(22)],
  ]);
  expect(dates()).toEqual(['2026-03-22', '2026-03-22']);
});

it('never begins after an end that is given alone', () => {
  // Month 4 is May. The start would be today, which is later than this end, so it becomes the day
  // before it.
  render(<DateRangeSelector initEndDate={new Date(2020, 4, 6)} />);
  expect(dates()).toEqual(['2020-05-05', '2020-05-06']);
});
