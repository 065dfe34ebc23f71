import { Card } from '@/kit/Card';
import { Spinner } from '@/kit/Spinner';
import { translate } from '@/platform/texts';
import type { DeviceEvent } from '@/requests/devices/deviceHistory';
import { useDevice } from '../detail/DeviceHost';
import { HistoryList } from '../history/HistoryList';
import { secondsOf } from './outages';
import type { Period } from './period';

/** Events of earlier days that still help to understand the shown ones. */
const EARLIER = 6;

interface DelayEventsProps {
  events: readonly DeviceEvent[] | undefined;
  period: Period | undefined;
}

/** What happened to the device in the shown period, and shortly before. */
export function DelayEvents({ events, period }: DelayEventsProps) {
  const timezone = useDevice((device) => device.getAgent()?.timezone);
  const until = events?.filter(({ timestamp }) => secondsOf(timestamp) <= (period?.to ?? 0)) ?? [];
  const isIn = ({ timestamp }: DeviceEvent) => secondsOf(timestamp) >= (period?.from ?? 0);
  const within = until.filter(isIn);
  const earlier = until.slice(within.length, within.length + EARLIER);
  return (
    <Card Component="section" flexDirection="column" className="tvx-delay-events">
      <header>
        <h2>{translate('DEVICE.DELAY.HISTORY')}</h2>
        {events && <small>{translate('DEVICE.DELAY.IN_PERIOD', { count: within.length })}</small>}
      </header>
      {!(events && period) && <Spinner />}
      {within.length > 0 && (
        <HistoryList
          aria-label={translate('DEVICE.DELAY.HISTORY')}
          events={within}
          timezone={timezone}
        />
      )}
      {earlier.length > 0 && (
        <>
          <h3>{translate('DEVICE.DELAY.EARLIER')}</h3>
          <HistoryList
            aria-label={translate('DEVICE.DELAY.EARLIER')}
            events={earlier}
            timezone={timezone}
          />
        </>
      )}
    </Card>
  );
}
