/*
 * Shows the delay chart, the alert settings and the events of one device side by side for a period
 * that lives in the address. The address is read into a unit, a last day and a start, and
 * useDelayHistory turns these into the chart, the events and the periods. Choosing a unit or a day
 * writes to the address again, and the next render reads from there, so a reload or a copied
 * address gives the same view. Zooming is the exception: it is plain state here, handed to the
 * reading as well.
 */
import { useEffect, useState } from 'react';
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
import { calendarDay, formatInTimezone, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { useDevice } from '../detail/DeviceHost';
import { showsAlerts } from '../detail/deviceRights';
import { DelayAlert } from './DelayAlert';
import { DelayChart } from './DelayChart';
import { DelayEvents } from './DelayEvents';
import { translate } from './delay.texts';
import { LoadedDelays } from './LoadedDelays';
import { useDelayHistory } from './useDelayHistory';
import './DelayHistory.css';

/**
 * The same form that parseDay reads back, so a chosen day survives the way through the address.
 */
const dayText = (date: Date) => formatInTimezone(date, undefined, 'YYYY-MM-DD');

/** The delay with its lost packets, what happened meanwhile, and from when on somebody is told. */
export function DelayHistory() {
  const [address, changeAddress] = useAddressParams();
  const [isZoomed, setZoomed] = useState(false);
  const isPhone = useMediaQuery('(max-width: 700px)');
  const hasAlerts = useLive(showsAlerts);
  // Object.hasOwn instead of in: a typed "toString" would otherwise pass as a unit. A missing or
  // unknown period becomes one week.
  const unit: DayUnitId = Object.hasOwn(dayUnits, address.period) ? address.period : '1w';
  const today = calendarDay(
    now(),
    useDevice((device) => device.getAgent()?.timezone),
  );
  const lastDay = parseDay(address.until, today);
  // An empty text gives 0 and nonsense gives NaN; both end as undefined, which means no start was
  // chosen.
  const from = Number(address.from) || undefined;
  const history = useDelayHistory({ days: dayUnits[unit].offset, lastDay, from }, isZoomed);
  const { events, period, shownPeriod, isFormer, hasFailed } = history;

  // Depends on hasFailed alone, so the popup comes when it turns true and not again at each render
  // while it stays so.
  useEffect(() => {
    if (hasFailed) void tellFailure();
  }, [hasFailed]);

  // A new unit clears from, whereas a new last day passes the present start along. Today is
  // written as an empty until, so the address keeps meaning the current day later on.
  function choose(change: { period?: DayUnitId; from: string; until?: string }) {
    // Another period is drawn as a whole.
    setZoomed(false);
    changeAddress(change);
  }

  return (
    <div className="tvx-delay-history">
      <div className="tvx-delay-history__charts">
        <Card Component="section" flexDirection="column" p={5} aria-busy={isFormer}>
          <ChartContainer
            chartTitle={translate('DEVICE.DELAY.TITLE')}
            Heading="h2"
            controllers={[
              <TimeIntervalUnits
                key="period"
                aria-label={translate('DEVICE.DELAY.PERIOD')}
                isLong={!isPhone}
                value={unit}
                onChange={(period) => choose({ period, from: '' })}
              />,
              <DatePicker
                key="until"
                aria-label={translate('DEVICE.DELAY.UNTIL')}
                prefix={translate('DEVICE.DELAY.UNTIL')}
                value={lastDay ?? today}
                max={today}
                today={today}
                onChange={(day) =>
                  choose({ from: String(period.from), until: day < today ? dayText(day) : '' })
                }
              />,
            ]}
          >
            <LoadedDelays history={history} height={400}>
              {(chart) => <DelayChart {...chart} onZoom={setZoomed} />}
            </LoadedDelays>
          </ChartContainer>
        </Card>
        {hasAlerts && <DelayAlert />}
      </div>
      <DelayEvents events={events} period={shownPeriod} />
    </div>
  );
}

/** A day out of the address, unless somebody has typed nonsense there. */
function parseDay(text: string | undefined, today: Date): Date | undefined {
  // Without an offset the text is read as local time, and noon keeps it well away from either
  // midnight. A missing text makes an invalid date, whose comparison is false, so it ends as
  // undefined just like a day in the future.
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
