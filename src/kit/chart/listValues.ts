import type { Dataset, TimeSeriesData, TimeSeriesOptions } from './timeSeriesData';
import { countTold, valueText } from './timeSeriesData';

/** More rows than that nobody listens to. */
const MOST_ROWS = 24;

/**
 * The values of a chart as texts: each time, or of many times a row for each part of the period, with the
 * lowest and the highest value of that part.
 */
export function listValues({ labels, datasets }: TimeSeriesData, options: TimeSeriesOptions) {
  const count = countTold(
    labels,
    datasets.map(({ data }) => data),
  );
  const size = Math.max(1, Math.ceil(count / MOST_ROWS));
  const starts = Array.from({ length: Math.ceil(count / size) }, (_, row) => row * size);
  return starts.map((start) => ({
    time: labels[start] as number,
    texts: datasets.map((dataset) => rangeText(dataset, start, start + size, options)),
  }));
}

function rangeText(dataset: Dataset, start: number, end: number, options: TimeSeriesOptions) {
  let lowest = start;
  let highest = start;
  for (let index = start; index < Math.min(end, dataset.data.length); index++) {
    const value = dataset.data[index];
    if (value == null) continue;
    if (value < (dataset.data[lowest] ?? Infinity)) lowest = index;
    if (value > (dataset.data[highest] ?? -Infinity)) highest = index;
  }
  const [from, to] = [lowest, highest].map((index) => valueText(dataset, index, options));
  return from === to ? from : `${from} – ${to}`;
}
