/*
 * Draws the ping times of a period as a time series, or a placeholder when there are none.
 */
import { TimeSeries } from '@/kit/chart/TimeSeries';
import { Placeholder } from '@/kit/Placeholder';
import type { Zone } from '@/platform/timeZones';
import { translate } from './speed.texts';
import type { pingRows } from './speedRows';

interface PingChartProps {
  /**
   * times and pings run in parallel: the value at an index belongs to the time at the same index.
   */
  rows: ReturnType<typeof pingRows>;
  timezone: Zone;
}

const HEIGHT = 320;

/** How long the Internet took to answer. */
export function PingChart({ rows, timezone }: PingChartProps) {
  // A period without rows gets a text instead of empty axes.
  if (rows.times.length === 0)
    return <Placeholder iconName="chart" title={translate('SPEED_TEST.NO_PAST_DATA_AVAILABLE')} />;
  return (
    <TimeSeries
      aria-label={translate('SPEED_TEST.PING_CHART')}
      height={HEIGHT}
      timezone={timezone}
      unitOfMeasure={{ y: 'ms' }}
      yAxes={[{ id: 'y', covers: [0] }]}
      data={{
        labels: rows.times,
        datasets: [
          {
            label: translate('SPEED_TEST.PING'),
            color: 'shell',
            data: rows.pings,
            hasBreaks: true,
          },
        ],
      }}
    />
  );
}
