/*
 * Shows the history of one site as a chart of speeds or of ping times, with controls for the
 * period and a legend of averages. The chosen period goes to two useHistory calls, with a flag
 * that is true for the one that fits the shown series. Stored speeds are joined with the measured
 * ones before they become averages and rows. A click in the legend goes up through onToggle, and
 * shown, which comes back down, decides what is drawn.
 */
import { Loaded } from '@/components/Loaded';
import { TimeIntervalUnits } from '@/components/selectors/TimeIntervalUnits';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Card } from '@/kit/Card';
import { ChartContainer } from '@/kit/chart/ChartContainer';
import { Legend } from '@/kit/chart/Legend';
import { PeriodPicker } from '@/kit/dates/PeriodPicker';
import { Placeholder } from '@/kit/Placeholder';
import { calendarDay, now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { PingChart } from './PingChart';
import { SpeedChart } from './SpeedChart';
import type { SpeedSeries } from './SpeedTest';
import { translate } from './speed.texts';
import { pingHistory, speedHistory } from './speedHistoryQuestions';
import { averageText, type MeasuredSpeed, pingRows, speedRows, withMeasured } from './speedRows';
import { useHistory } from './useHistory';
import type { usePeriod } from './usePeriod';

interface SpeedHistoryProps {
  siteId: number;
  /**
   * Goes through withMeasured twice, for the averages and for the chart, so that both count the
   * same tests.
   */
  measured: readonly MeasuredSpeed[];
  timezone: Zone;
  chosen: ReturnType<typeof usePeriod>;
  shown: readonly SpeedSeries[];
  onToggle: (series: SpeedSeries) => void;
}

/**
 * The ids are also the keys of averages and what onToggle receives. The colours must match those
 * in SpeedChart and PingChart, or the legend points to the wrong line.
 */
const looks = [
  { id: 'download', color: 'light-blue', label: 'SPEED_TEST.DOWNLOAD_AVERAGE', short: 'DOWNLOAD' },
  { id: 'upload', color: 'dark-gray', label: 'SPEED_TEST.UPLOAD_AVERAGE', short: 'UPLOAD' },
  { id: 'ping', color: 'shell', label: 'SPEED_TEST.PING_AVERAGE', short: 'SPEED_TEST.PING' },
] as const;

/** The speeds of a period, or how long the Internet took to answer. */
export function SpeedHistory({
  siteId,
  measured,
  timezone,
  chosen,
  shown,
  onToggle,
}: SpeedHistoryProps) {
  const isPhone = useMediaQuery('(max-width: 700px)');
  // Ping wins: if shown holds both 'ping' and 'download', the ping chart is drawn and the speeds
  // are not. It also limits the units to a week and a month and takes the day picker away.
  const isPing = shown.includes('ping');
  const { period, unit, days, chooseUnit, chooseDays } = chosen;
  // The day in the given zone can differ from that of the browser: 23:30 UTC is already the next
  // day at UTC+1. It is the last day the picker offers.
  const today = calendarDay(now(), timezone);
  // Hooks can't be called conditionally, so both questions stand here and the flag tells them
  // apart. The last function points to the series within the answer.
  const speeds = useHistory(
    period,
    !isPing,
    (from, to) => speedHistory(siteId, from, to),
    ({ speedtest }) => speedtest.download.series,
  );
  const pings = useHistory(
    period,
    isPing,
    (from, to) => pingHistory(siteId, from, to),
    ({ mtr }) => mtr.ping_average.series,
  );
  const tests = speeds.answer && withMeasured(speeds.answer, measured);
  // Until the speeds have arrived, tests is undefined; the empty object lets the destructuring
  // pass, and both speed averages stay undefined.
  const { download, upload } = tests?.speedtest ?? {};
  const averages = {
    download: download && averageText(download.series, period, 'Mbps'),
    upload: upload && averageText(upload.series, period, 'Mbps'),
    ping: pings.answer && averageText(pings.answer.mtr.ping_average.series, period, 'ms'),
  };
  return (
    <Card Component="section" flexDirection="column" p={5}>
      <ChartContainer
        chartTitle={translate(isPing ? 'SPEED_TEST.PING' : 'SPEED_TEST.HISTORY')}
        controllers={[
          <TimeIntervalUnits
            key="unit"
            aria-label={translate('SPEED_TEST.PERIOD')}
            isLong={!isPhone}
            visibleUnits={['1w', '1m', '3m', '6m', '1y']}
            disabledUnits={isPing ? ['3m', '6m', '1y'] : []}
            value={unit}
            onChange={chooseUnit}
          />,
          ...(isPing
            ? []
            : [
                <PeriodPicker
                  key="days"
                  aria-label={translate('SPEED_TEST.DAYS')}
                  first={days.first}
                  last={days.last}
                  max={today}
                  today={today}
                  onChange={chooseDays}
                />,
              ]),
        ]}
        legend={
          <Legend
            allDatasets={looks.map(({ id, color, label, short }) => ({
              id,
              color,
              label: translate(isPhone ? short : label),
            }))}
            selectedDatasets={shown}
            onChange={({ id }) => onToggle(id)}
            values={averages}
          />
        }
      >
        {shown.length === 0 && (
          <Placeholder
            iconName="chart"
            title={translate('SPEED_TEST.YOU_HAVENT_SELECTED_ANY_FILTER')}
          />
        )}
        {isPing && (
          <Loaded reply={pings}>
            {(history) => <PingChart rows={pingRows(history, period)} timezone={timezone} />}
          </Loaded>
        )}
        {shown.length > 0 && !isPing && (
          <Loaded reply={speeds}>
            {(history) => (
              <SpeedChart
                rows={speedRows(withMeasured(history, measured), period)}
                shown={shown}
                timezone={timezone}
              />
            )}
          </Loaded>
        )}
      </ChartContainer>
    </Card>
  );
}
