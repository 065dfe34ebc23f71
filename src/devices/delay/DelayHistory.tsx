import { useEffect, useState } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import {
  type DayUnitId,
  dayUnits,
  TimeIntervalUnits,
} from '@/components/selectors/TimeIntervalUnits';
import { useAddressParams } from '@/components/useAddressParams';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Card } from '@/kit/Card';
import { ChartContainer } from '@/kit/chart/ChartContainer';
import { DatePicker } from '@/kit/dates/DatePicker';
import { LoadingBox } from '@/kit/LoadingBox';
import { calendarDay, formatInTimezone, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useDevice } from '../detail/DeviceHost';
import { DelayAlert } from './DelayAlert';
import { DelayChart } from './DelayChart';
import { DelayEvents } from './DelayEvents';
import { translate } from './delay.texts';
import { useDelayHistory } from './useDelayHistory';
import './DelayHistory.css';

const dayText = (date: Date) => formatInTimezone(date, undefined, 'YYYY-MM-DD');

/** The delay with its lost packets, what happened meanwhile, and from when on somebody is told. */
export function DelayHistory() {
  const [address, changeAddress] = useAddressParams();
  const [isZoomed, setZoomed] = useState(false);
  const isPhone = useMediaQuery('(max-width: 700px)');
  const unit: DayUnitId = address.period in dayUnits ? address.period : '1w';
  const today = calendarDay(
    now(),
    useDevice((device) => device.getAgent()?.timezone),
  );
  const lastDay = parseDay(address.until, today);
  const { chart, events, period, isLoading, hasFailed, askAgain } = useDelayHistory(
    dayUnits[unit].offset,
    lastDay,
    isZoomed,
  );

  useEffect(() => {
    if (hasFailed) void tellFailure();
  }, [hasFailed]);

  function choose(change: { period?: DayUnitId; until?: string }) {
    // Another period is drawn as a whole.
    setZoomed(false);
    changeAddress(change);
  }

  return (
    <div className="tvx-delay-history">
      <div className="tvx-delay-history__charts">
        <Card Component="section" flexDirection="column" p={5} aria-busy={isLoading}>
          <ChartContainer
            chartTitle={translate('DEVICE.DELAY.TITLE')}
            controllers={[
              <TimeIntervalUnits
                key="period"
                aria-label={translate('DEVICE.DELAY.PERIOD')}
                isLong={!isPhone}
                value={unit}
                onChange={(period) => choose({ period })}
              />,
              <DatePicker
                key="until"
                aria-label={translate('DEVICE.DELAY.LAST_DAY')}
                prefix={translate('DEVICE.DELAY.UNTIL')}
                value={lastDay ?? today}
                max={today}
                onChange={(day) => choose({ until: day < today ? dayText(day) : '' })}
              />,
            ]}
          >
            {chart && <DelayChart {...chart} onZoom={setZoomed} />}
            {!chart && !hasFailed && <LoadingBox loading center="both" style={{ height: 400 }} />}
            <ErrorPlaceholder show={!chart && hasFailed} onTryAgainClickCallback={askAgain} />
          </ChartContainer>
        </Card>
        <DelayAlert />
      </div>
      <DelayEvents events={events} period={period} />
    </div>
  );
}

/** A day out of the address, unless somebody has typed nonsense there. */
function parseDay(text: string | undefined, today: Date): Date | undefined {
  const day = new Date(`${text}T12:00`);
  return day < today ? day : undefined;
}

const tellFailure = () =>
  inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate('DEVICE.DELAY.SORRY'),
    subTitle: translate('DEVICE.DELAY.NOT_READ'),
  });
