/*
 * Draws download and upload speeds over time, with limits taken from the thresholds of the agent
 * service. The thresholds are read live, converted to megabits, and used both as limits and as
 * values that the y axis has to cover. Whenever there are rows, both series are handed to the
 * chart, and shown just decides which of them is hidden.
 */
import { toMegabits } from '@/alerts/site/speeds';
import { TimeSeries } from '@/kit/chart/TimeSeries';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { Zone } from '@/platform/timeZones';
import type { SpeedSeries } from './SpeedTest';
import { translate } from './speed.texts';
import type { SpeedRows } from './speedRows';

interface SpeedChartProps {
  /**
   * times, servers, download and upload are read by the same index, so they must stay equally long
   * and in the same order.
   */
  rows: SpeedRows;
  shown: readonly SpeedSeries[];
  timezone: Zone;
}

const HEIGHT = 320;

/** Both speeds, with those below which people are told. */
export function SpeedChart({ rows, shown, timezone }: SpeedChartProps) {
  // The hook must stand before the early return below, as React needs the same hooks in the same
  // order at each render. A missing threshold counts as 0 and fails the test for a positive value;
  // with just 'download' shown, the upload limit goes, too.
  const limits = useLive(() => {
    const { download, upload } = inject('agentService').getSpeedTestThreshold();
    return [
      { id: 'download', label: 'SPEED_TEST.DOWNLOAD_LIMIT', value: toMegabits(download ?? 0) },
      { id: 'upload', label: 'SPEED_TEST.UPLOAD_LIMIT', value: toMegabits(upload ?? 0) },
    ] as const;
  }).filter(({ id, value }) => value > 0 && shown.includes(id));
  if (rows.times.length === 0)
    return <Placeholder iconName="chart" title={translate('SPEED_TEST.NO_PAST_DATA_AVAILABLE')} />;
  return (
    <TimeSeries
      aria-label={translate('SPEED_TEST.CHART')}
      height={HEIGHT}
      timezone={timezone}
      unitOfMeasure={{ y: 'Mbps' }}
      yAxes={[{ id: 'y', covers: [0, ...limits.map(({ value }) => value)] }]}
      limits={limits.map(({ value, label }) => ({
        value,
        label: translate(label, { limit: value }),
      }))}
      data={{
        labels: rows.times,
        notes: rows.servers.map((name) => name && translate('SPEED_TEST.SERVER', { name })),
        datasets: [
          {
            label: translate('DOWNLOAD'),
            color: 'light-blue',
            data: rows.download,
            hasBreaks: true,
            isHidden: !shown.includes('download'),
          },
          {
            label: translate('UPLOAD'),
            color: 'dark-gray',
            data: rows.upload,
            hasBreaks: true,
            isHidden: !shown.includes('upload'),
          },
        ],
      }}
    />
  );
}
