import type uPlot from 'uplot';
import { formatInTimezone } from '@/platform/dates';
import { axisRange, ticksBetween, tickTexts } from './axisScale';
import type { PlotColors } from './plotColors';
import { type Dataset, firstAxis, type TimeSeriesOptions, type ValueAxis } from './timeSeriesData';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Pixels between two texts of a value axis. */
const LEAST_SPACE = 26;

/** Which part of the height belongs to an axis: [from, to], counted from the bottom. */
type Share = readonly [number, number];
const whole: Share = [0, 1];
const above: Share = [0.26, 1];
const below: Share = [0, 0.18];

function shareOf(axis: ValueAxis, all: readonly ValueAxis[]): Share {
  if (axis.isBelow) return below;
  return all.some(({ isBelow }) => isBelow) ? above : whole;
}

export const valueAxes = ({ yAxes = [firstAxis] }: TimeSeriesOptions) => yAxes;

/** Between 2 and 3 devices there is nothing to write beside an axis. */
function leastStep(axis: ValueAxis, datasets: readonly Dataset[]): number {
  const isCounted = datasets
    .filter(({ yAxisID = firstAxis.id }) => yAxisID === axis.id)
    .every(({ data }) => data.every((value) => value === null || Number.isInteger(value)));
  return isCounted ? 1 : 0;
}

/** Lets the values of an axis fill its share of the height. What it covers is asked anew each time. */
export function valueScale(
  axis: ValueAxis,
  options: TimeSeriesOptions,
  datasets: readonly Dataset[],
  covers: () => readonly number[] | undefined,
): uPlot.Scale {
  const [from, to] = shareOf(axis, valueAxes(options));
  const least = leastStep(axis, datasets);
  return {
    range(_plot, lowest, highest) {
      const unit = options.unitOfMeasure?.[axis.id];
      const covered = covers();
      const bottom = Math.min(lowest ?? 0, ...(covered ?? []));
      const top = Math.max(highest ?? 0, ...(covered ?? []));
      const range = axisRange(bottom, top, covered ? '' : unit, least);
      const [min, end] = axis.endsAt && top > bottom ? [bottom, axis.endsAt(top)] : range;
      // Nobody loses more than everything.
      const max = unit === '%' ? Math.min(end, Math.max(top, 100)) : end;
      const height = (max - min) / (to - from);
      return [min - height * from, min - height * from + height];
    },
  };
}

/**
 * The time, then the values. At the left stand the axes below as well, closer to the lines. All lines are
 * translucent ink: a pale colour would glare where the browser darkens the page.
 */
export function plotAxes(
  options: TimeSeriesOptions,
  datasets: readonly Dataset[],
  colors: PlotColors,
): uPlot.Axis[] {
  const axes = valueAxes(options);
  const draw = (axis: ValueAxis, isRight: boolean) =>
    valueAxis(axis, isRight, options, leastStep(axis, datasets), colors);
  return [
    timeAxis(options, colors),
    ...axes.filter(({ isBelow }) => isBelow).map((axis) => draw(axis, false)),
    ...axes.filter(({ isBelow }) => !isBelow).map((axis, place) => draw(axis, place > 0)),
  ];
}

function valueAxis(
  axis: ValueAxis,
  isRight: boolean,
  options: TimeSeriesOptions,
  least: number,
  { role, font }: PlotColors,
): uPlot.Axis {
  const unit = options.unitOfMeasure?.[axis.id];
  const all = valueAxes(options);
  const [from, to] = shareOf(axis, all);
  // The texts below stand in the column of those above, up to "100 %".
  const shortest = all.some(({ isBelow }) => isBelow) ? 5 : 2;
  return {
    scale: axis.id,
    side: isRight ? 1 : 3,
    stroke: role('ink-soft'),
    font,
    labelFont: font,
    gap: 8,
    size: (_plot, texts) =>
      axis.isBelow
        ? 0
        : 12 + 7.5 * Math.max(shortest, ...(texts ?? []).map(({ length }) => length)),
    ticks: { show: false },
    grid: { show: !isRight, stroke: role('ink-soft', 0.16), width: 1, dash: [4, 4] },
    splits({ height }, _index, min, max) {
      // Without a round end the highest text would stand far below it.
      const enough = axis.endsAt ? 7 : 5;
      const most = Math.min(Math.max(Math.floor((height * (to - from)) / LEAST_SPACE), 2), enough);
      const span = max - min;
      // It is round at both ends, and there is no room for more.
      if (axis.isBelow) return [min + span * from, min + span * to];
      return ticksBetween(min + span * from, min + span * to, unit, most, least);
    },
    values: (_plot, ticks) => tickTexts(ticks, unit, options.unitParser),
    ...(axis.name && { label: axis.name, labelSize: 20 }),
  };
}

function timeAxis(options: TimeSeriesOptions, { role, font }: PlotColors): uPlot.Axis {
  return {
    stroke: role('ink-soft'),
    font,
    labelFont: font,
    gap: 8,
    size: 28,
    space: 76,
    ticks: { show: false },
    grid: { stroke: role('ink-soft', 0.16), width: 1 },
    border: { show: true, stroke: role('ink-soft', 0.36), width: 1 },
    values: (_plot, ticks, _index, _space, step) => {
      const span = (ticks.at(-1) ?? 0) - (ticks[0] ?? 0) + step;
      return ticks.map((seconds) => timeText(seconds, step, span, options));
    },
    ...(options.xAxis && { label: options.xAxis, labelSize: 20 }),
  };
}

/** A weekday alone means several days from two weeks on. */
function timeText(
  seconds: number,
  step: number,
  span: number,
  { dateFormat, timezone }: TimeSeriesOptions,
) {
  const write = (format: string) => formatInTimezone(seconds * 1000, timezone, format);
  if (dateFormat) return write(dateFormat);
  if (step >= 28 * DAY) return write('MMM YYYY');
  if (step >= DAY) return write(span >= 14 * DAY ? 'MMM D' : 'ddd D');
  // Midnight tells which day begins.
  return write('HH:mm') === '00:00' ? write('ddd D') : write(step >= HOUR ? 'h A' : 'h:mm A');
}
