// Comes before the charts.
import './knownLanguage';
import uPlot from 'uplot';
import { zoneOffset } from '@/platform/timeZones';
import { plotAxes, valueAxes, valueScale } from './plotAxes';
import type { PlotColors } from './plotColors';
import { type Marks, markHooks } from './plotMarks';
import { pointerBinding, toldPlace } from './plotPointer';
import { plotBands, plotSeries, pointColor } from './plotSeries';
import type { TimeSeriesData, TimeSeriesOptions } from './timeSeriesData';

interface PlotParts {
  data: TimeSeriesData;
  options: TimeSeriesOptions;
  colors: PlotColors;
  /** Asked anew at each drawing. */
  marks: () => Marks;
  /** The place of the time under the pointer, and where that stands as a share of the width. */
  onPoint: (index: number | null, left: number) => void;
  onZoom: () => void;
}

/** Draws a chart as large as its place. */
export function createPlot(
  place: HTMLElement,
  { data, options, colors, marks, onPoint, onZoom }: PlotParts,
): uPlot {
  const axes = valueAxes(options);
  const pointer = pointerBinding(onZoom);
  const plot = new uPlot(
    {
      width: place.clientWidth,
      height: place.clientHeight,
      padding: [10, 16, 0, 0],
      legend: { show: false },
      tzDate: (seconds) => wallClock(seconds * 1000, options.timezone),
      scales: {
        x: { range: (self, from, to) => atLeastTwoTimes(self, from, to) },
        ...Object.fromEntries(
          axes.map((axis) => [
            axis.id,
            valueScale(
              axis,
              options,
              data.datasets,
              () => marks().yAxes?.find(({ id }) => id === axis.id)?.covers,
            ),
          ]),
        ),
      },
      axes: plotAxes(options, data.datasets, colors),
      series: [
        {},
        ...data.datasets.map((_, index) => plotSeries(data, index, () => marks().limits, colors)),
      ],
      bands: plotBands(data.datasets, colors),
      cursor: {
        ...pointer.cursor,
        y: false,
        points: {
          size: 9,
          width: 2,
          fill: colors.role('surface'),
          stroke: ({ cursor }, series) =>
            pointColor(data.datasets, series - 1, cursor.idx, marks().limits, colors),
        },
        // Far enough to be no click. Along one axis until the pointer has left it for good.
        drag: { x: true, y: !axes.some(({ isBelow }) => isBelow), dist: 6, uni: 40 },
      },
      hooks: { ...markHooks(marks, colors), setCursor: [(self) => tellPoint(self, onPoint)] },
    },
    [data.labels, ...data.datasets.map((dataset) => dataset.data)] as uPlot.AlignedData,
    // Given the place itself, the library would not know it as an element in a second window.
    (self, start) => {
      place.append(self.root);
      start();
    },
  );
  pointer.follow(plot);
  return plot;
}

function tellPoint(plot: uPlot, onPoint: PlotParts['onPoint']): void {
  const { idx } = plot.cursor;
  const index = idx == null ? null : toldPlace(plot, idx);
  const time = index === null ? 0 : (plot.data[0][index] ?? 0);
  onPoint(index, (plot.over.offsetLeft + plot.valToPos(time, 'x')) / plot.width);
}

const HALF_A_DAY = 43_200;

/** Between two neighbours there is nothing to see: the zoom ends with them. */
function atLeastTwoTimes(plot: uPlot, from: number, to: number): [number, number] {
  const times = plot.data[0];
  const [only, second] = times;
  // Beside a single time the library would show the years to come.
  if (only !== undefined && second === undefined) return [only - HALF_A_DAY, only + HALF_A_DAY];
  const [first, last] = [plot.valToIdx(from), plot.valToIdx(to)];
  if (last - first > 1 || times.length < 2) return [from, to];
  return [
    Math.min(from, times[Math.max(first - 1, 0)] ?? from),
    Math.max(to, times[Math.min(last + 1, times.length - 1)] ?? to),
  ];
}

/** The library reads days and hours as this device's own. */
function wallClock(time: number, zone: TimeSeriesOptions['timezone']): Date {
  const date = new Date(time);
  return zone ? new Date(time + zoneOffset(time, zone) + date.getTimezoneOffset() * 60_000) : date;
}
