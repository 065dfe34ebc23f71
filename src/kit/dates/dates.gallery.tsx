/*
 * Shows the date pickers in the gallery, each in a small component that keeps the state the picker
 * needs. SimpleDatePicker keeps its own date, so its example holds none.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { PeriodPicker } from './PeriodPicker';
import { RangeDatePicker } from './RangeDatePicker';
import { SimpleDatePicker } from './SimpleDatePicker';

/**
 * The examples can be named before they are written below, because function declarations are
 * hoisted.
 */
export const entry: GalleryEntry = {
  name: 'Dates',
  use: 'For a day that somebody looks up. For a fixed period back from now: the zoom choices of a chart.',
  examples: {
    'One date: SimpleDatePicker': One,
    'A period in one field, above a chart: PeriodPicker': ShortPeriod,
    'A period: RangeDatePicker': Period,
  },
};

/**
 * One function for all renders: SimpleDatePicker reports again whenever `onChange` is another one.
 */
const nothing = () => {};

function One() {
  return (
    <div className="gallery-row">
      <SimpleDatePicker title="Date of occurrence" onChange={nothing} maxDate={new Date()} />
      <SimpleDatePicker title="Until" onChange={nothing} isDisabled />
    </div>
  );
}

/**
 * A day is taken as 24 hours, 86,400,000 milliseconds, so the time of day can shift by an hour
 * over a clock change.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000);

function ShortPeriod() {
  // `as const` makes this a pair and not an array of any length, which is what `onChange` hands
  // back.
  const [[first, last], setPeriod] = useState([daysAgo(30), new Date()] as const);
  return (
    <div className="gallery-row">
      <PeriodPicker
        aria-label="Dates"
        first={first}
        last={last}
        max={new Date()}
        onChange={(...days) => setPeriod(days)}
      />
    </div>
  );
}

function Period() {
  const [period, setPeriod] = useState([daysAgo(30), new Date()] as (Date | undefined)[]);
  return (
    <div className="gallery-row">
      <RangeDatePicker
        selectedStart={period[0]}
        selectedEnd={period[1]}
        onChange={(...chosen) => setPeriod(chosen)}
        minDate={daysAgo(365)}
        maxDate={new Date()}
      />
    </div>
  );
}
