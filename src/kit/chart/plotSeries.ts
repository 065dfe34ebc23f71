// Comes before the charts.
import './knownLanguage';
import uPlot from 'uplot';
import type { ColorName } from '../colors';
import { findLoneValues } from './findGaps';
import type { PlotColors } from './plotColors';
import { limitPosition } from './plotMarks';
import { type Dataset, firstAxis, type Limit, type TimeSeriesData } from './timeSeriesData';

/**
 * The place wraps round, so with these five names the dataset at place 5 is 'light-blue' again,
 * like the one at place 0.
 */
const sequence: ColorName[] = ['light-blue', 'shell', 'online', 'favourites', 'offline'];

/** The colour of a dataset that names none, by its place. */
export const datasetColor = ({ color }: Pick<Dataset, 'color'>, place: number): ColorName =>
  color ?? (sequence[place % sequence.length] as ColorName);

/**
 * A bar takes 80% of the room for its time, but at most 12 and at least 1 pixel. Where the library
 * offers no bars, this is undefined and the series keeps its usual path.
 */
const bars = uPlot.paths.bars?.({ size: [0.8, 12, 1] });

/**
 * The limits come as a function because `stroke` runs at each drawing: it then finds the current
 * ones, and the series needn't be built again when they change.
 */
export function plotSeries(
  { labels, datasets }: TimeSeriesData,
  place: number,
  limits: () => readonly Limit[],
  colors: PlotColors,
): uPlot.Series {
  const dataset = datasets[place] as Dataset;
  const color = colors.ink(datasetColor(dataset, place));
  const isBar = dataset.type === 'bar';
  const hasBreaks = dataset.hasBreaks ?? false;
  // Only the indexes in this list get a point, through the filter below. Bars need none, and an
  // empty list becomes null there.
  const lone = isBar ? [] : findLoneValues(labels, dataset.data, hasBreaks);
  return {
    label: dataset.label,
    scale: dataset.yAxisID ?? firstAxis.id,
    show: !dataset.isHidden,
    width: isBar ? 0 : (dataset.width ?? 2),
    spanGaps: !hasBreaks,
    stroke(plot) {
      const limit = limits().find(({ warns }) => warns === dataset.label);
      return limit ? colorAbove(plot, limit, colors.role('issue-ink'), color) : color;
    },
    points: { show: false, filter: () => (lone.length > 0 ? lone : null), size: 5, fill: color },
    ...(dataset.isDashed && { dash: [3, 2] }),
    ...(isBar && { fill: color, ...(bars && { paths: bars }) }),
  };
}

/** The colour of the point under the pointer, which is the one of its line there. */
export function pointColor(
  datasets: readonly Dataset[],
  place: number,
  index: number | null | undefined,
  limits: readonly Limit[],
  colors: PlotColors,
): string {
  const dataset = datasets[place];
  // Index 0 is a real point, so the test is for null and undefined only.
  if (!dataset || index == null) return '';
  const limit = limits.find(({ warns }) => warns === dataset.label);
  // A value equal to the limit keeps the colour of its dataset.
  const isAbove = limit && (dataset.data[index] ?? 0) > limit.value;
  return isAbove ? colors.role('issue-ink') : colors.ink(datasetColor(dataset, place));
}

/** One colour above a value, another one below. */
function colorAbove(plot: uPlot, limit: Limit, upper: string, lower: string): CanvasGradient {
  const { top, height } = plot.bbox;
  // A colour stop must lie between 0 and 1, or the canvas throws. With top 10, height 200 and the
  // limit at 60.5 this is 0.2525. A limit above the plot gives 0, so all is `lower`; one below it
  // gives 1, so all is `upper`.
  const place = Math.min(Math.max((limitPosition(plot, limit) - top) / height, 0), 1);
  const gradient = plot.ctx.createLinearGradient(0, top, 0, top + height);
  gradient.addColorStop(0, upper);
  // Two stops at the same place make a sharp edge instead of a blend.
  gradient.addColorStop(place, upper);
  gradient.addColorStop(place, lower);
  gradient.addColorStop(1, lower);
  return gradient;
}

/** Tints between a line and the one that it names. */
export function plotBands(datasets: readonly Dataset[], colors: PlotColors): uPlot.Band[] {
  return datasets.flatMap((dataset, place) => {
    // A dataset without `areaDownTo`, or with a label that isn't there, gives -1 and no band.
    // Series 0 of the plot holds the times, hence the 1 added below: dataset 2 down to dataset 0
    // becomes [3, 1].
    const lower = datasets.findIndex(({ label }) => label === dataset.areaDownTo);
    const fill = colors.ink(datasetColor(dataset, place), 0.1);
    return lower < 0 ? [] : [{ series: [place + 1, lower + 1], fill }];
  });
}
