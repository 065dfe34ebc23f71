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
import { formatInTimezone, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { DelayAlert } from './DelayAlert';
import { DelayChart } from './DelayChart';
import { DelayEvents } from './DelayEvents';
import { useDelayHistory } from './useDelayHistory';
import './DelayHistory.css';

const DAY = 'YYYY-MM-DD';
const dayText = (date: Date | number) => formatInTimezone(date, undefined, DAY);

/** The delay with its lost packets, what happened meanwhile, and from when on somebody is told. */
export function DelayHistory() {
  const [address, changeAddress] = useAddressParams();
  const [isZoomed, setZoomed] = useState(false);
  const isPhone = useMediaQuery('(max-width: 700px)');
  const unit: DayUnitId = address.period in dayUnits ? address.period : '1w';
  const lastDay = parseDay(address.until);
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
                value={lastDay ?? new Date(now())}
                max={new Date(now())}
                onChange={(day) =>
                  choose({ until: dayText(day) === dayText(now()) ? '' : dayText(day) })
                }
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
function parseDay(text: string | undefined): Date | undefined {
  const day = new Date(`${text}T12:00`);
  return Number.isNaN(day.getTime()) || day.getTime() > now() ? undefined : day;
}

const tellFailure = () =>
  inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate('DEVICE.DELAY.SORRY'),
    subTitle: translate('DEVICE.DELAY.NOT_READ'),
  });
