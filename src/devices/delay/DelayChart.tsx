/*
 * Turns the rows of a delay history into a legend and a chart with two axes, delay above and loss
 * below. The list delaySeries drives both: it gives the datasets, the legend's values and the set
 * that can be switched on and off. Pointing at the chart stores an index, which picks the sample
 * whose figures the legend then shows. Thresholds come live from the device, so a saved change
 * moves the limit lines without new rows.
 */
import { type ReactNode, useState } from 'react';
import { Legend, LegendNote } from '@/kit/chart/Legend';
import { TimeSeries } from '@/kit/chart/TimeSeries';
import type { Stretch } from '@/kit/chart/timeSeriesData';
import { useShownDatasets } from '@/kit/chart/useShownDatasets';
import type { ColorName } from '@/kit/colors';
import { useDevice } from '../detail/DeviceHost';
import { translate } from './delay.texts';
import { type DelayRows, type DelaySeries, delaySeries, delayText } from './delayRows';
import { delayAxisEnd } from './delayScale';
import { thresholdsOf } from './delayThresholds';
import { spanText } from './spanText';
import './DelayChart.css';

interface DelayChartProps {
  rows: DelayRows;
  outages: readonly Stretch[];
  onZoom(isZoomed: boolean): void;
}

/**
 * The satisfies clause makes the compiler ask for a look for each DelaySeries, while as const
 * keeps the label keys exact enough for translate.
 */
const looks = {
  avg_rtd: { label: 'DEVICE.DELAY.MEDIAN', color: 'light-blue', width: 2 },
  worst_rtd: { label: 'DEVICE.DELAY.WORST', color: 'light-blue', width: 1 },
  best_rtd: { label: 'DEVICE.DELAY.BEST', color: 'light-blue', width: 1, isDashed: true },
  loss: { label: 'DEVICE.DELAY.LOST', color: 'dark-gray', type: 'bar', yAxisID: 'loss' },
} as const satisfies Record<DelaySeries, { color: ColorName; [key: string]: unknown }>;

/**
 * The keys are the ids of the axes below; a renamed axis needs its new name here and in yAxisID
 * too.
 */
const units = { y: 'ms', loss: '%' };

/** The delay of a device over time and, below it, its lost packets, with the thresholds of both. */
export function DelayChart({ rows, outages, onZoom }: DelayChartProps) {
  const [shown, toggle] = useShownDatasets(delaySeries);
  const [point, setPoint] = useState<number | null>(null);
  const device = useDevice((device) => ({
    name: device.enriched_name,
    timezone: device.getAgent()?.timezone,
    ...thresholdsOf(device),
  }));
  if (!device) return null;

  const { avg, packet_loss } = device;
  // The worst line fills its area down to the best one, which it finds by the translated label, so
  // both places must translate the same key.
  const datasets = delaySeries.map((id) => ({
    ...looks[id],
    id,
    label: translate(looks[id].label),
    data: rows[id],
    hasBreaks: true,
    isHidden: !shown.includes(id),
    ...(id === 'worst_rtd' && { areaDownTo: translate(looks.best_rtd.label) }),
  }));
  // Compared with null on purpose: index 0 is the first sample and must not count as no point.
  const sample = point === null ? undefined : rows.samples[point];
  const valueAtPoint = (id: DelaySeries): ReactNode => {
    if (!sample) return undefined;
    // Just the median can be slow, and just above the threshold: with avg 100, a median of 100 is
    // plain and 101 is marked. A null median becomes 0 and is not marked.
    const isSlow = id === 'avg_rtd' && Number(sample.median) > avg;
    const text = delayText(sample, id);
    return isSlow ? <span className="tvx-delay-chart__slow">{text}</span> : text;
  };
  // Gaps count as 0, and the leading 0 keeps empty rows from giving -Infinity. This decides
  // whether the axis has to reach the threshold: with avg 100, a highest value of 60 includes it
  // (100 < 120), one of 50 does not (100 < 100 fails).
  const highest = Math.max(0, ...rows.avg_rtd.map((value) => value ?? 0));
  // Adds up the lengths of the stretches: 10 to 20 and 30 to 45 give 25. Stretches that overlap
  // would count twice.
  const offline = outages.reduce((sum, { from, to }) => sum + to - from, 0);

  return (
    <>
      <Legend
        allDatasets={datasets}
        selectedDatasets={shown}
        onChange={toggle}
        values={Object.fromEntries(delaySeries.map((id) => [id, valueAtPoint(id)]))}
      >
        {offline > 0 && (
          <LegendNote color="offline" hasBar>
            {translate('DEVICE.DELAY.OFFLINE', { span: spanText(offline) })}
          </LegendNote>
        )}
      </Legend>
      <TimeSeries
        aria-label={translate('DEVICE.DELAY.CHART', { name: device.name })}
        height={400}
        timezone={device.timezone}
        unitOfMeasure={units}
        yAxes={[
          // A threshold far above all values would press them flat.
          { id: 'y', covers: avg < 2 * highest ? [0, avg] : [0], endsAt: delayAxisEnd },
          { id: 'loss', isBelow: true, covers: [0, packet_loss] },
        ]}
        stretches={outages}
        limits={[
          {
            value: avg,
            label: translate('DEVICE.DELAY.ALERT_ABOVE', { value: avg }),
            warns: translate(looks.avg_rtd.label),
          },
          {
            value: packet_loss,
            label: translate('DEVICE.DELAY.ALERT_LOST', { value: packet_loss }),
            yAxisID: 'loss',
          },
        ]}
        onPoint={setPoint}
        onZoomComplete={() => onZoom(true)}
        onZoomReset={() => onZoom(false)}
        data={{ labels: rows.times, datasets }}
      />
    </>
  );
}
