import { Suspense, useState } from 'react';
import { sameValues } from '@/platform/live';
import { Label } from '../Label';
import { LoadingBox } from '../LoadingBox';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import { translate } from './chart.texts';
import type { PlotProps } from './Plot';
import type { TimeSeriesData } from './timeSeriesData';
import { ValuesTable } from './ValuesTable';
import './TimeSeries.css';

const Plot = lazyPart(async () => (await import('./Plot')).Plot, PartMissing);

interface TimeSeriesProps extends Omit<PlotProps, 'shown'> {
  /** What it shows, for who can't see it. */
  'aria-label': string;
  /** Pixels. */
  height?: number | undefined;
}

/**
 * Values over time. Dragging over a part zooms into it, a double click shows everything again. A zoom
 * outlives polls that bring the same times, also with other values.
 */
export function TimeSeries({ data, 'aria-label': label, height = 300, ...props }: TimeSeriesProps) {
  const { stretches = [], timezone, unitOfMeasure, unitParser } = props;
  const [{ drawn, unit }, setDrawn] = useState({ drawn: data, unit: unitOfMeasure });
  // An idle port has the same zeros in megabits and in packets.
  const isSame = isSameChart(data, drawn) && sameValues(unitOfMeasure, unit);
  if (!isSame) setDrawn({ drawn: { ...data }, unit: unitOfMeasure });
  const isEmpty =
    stretches.length === 0 &&
    drawn.datasets.every((dataset) => dataset.data.every((value) => value == null));

  return (
    <div className="tvx-time-series" data-testid="timeSeries" style={{ height }}>
      {isEmpty ? (
        <Label color="dark-gray">{translate('CHART.EMPTY')}</Label>
      ) : (
        <Suspense fallback={<LoadingBox loading />}>
          <Plot {...props} data={drawn} shown={data.datasets.map(({ isHidden }) => !isHidden)} />
        </Suspense>
      )}
      <ValuesTable
        label={label}
        data={drawn}
        timezone={timezone}
        unitOfMeasure={unitOfMeasure}
        unitParser={unitParser}
      />
    </div>
  );
}

function isSameChart(a: TimeSeriesData, b: TimeSeriesData): boolean {
  if (a === b) return true;
  // What is switched off or on stands in the same chart.
  const lines = ({ datasets }: TimeSeriesData) =>
    datasets.map(({ isHidden: _, ...dataset }) => dataset);
  return sameValues(a.labels, b.labels) && sameValues(lines(a), lines(b));
}
