import { TitledCard } from '@/kit/cards/TitledCard';
import type { DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import { useDevice } from '../detail/DeviceHost';
import { DeviceHistoryList } from '../history/DeviceHistoryList';
import { translate } from './delay.texts';
import { secondsOf } from './outages';
import type { Period } from './period';

/** More events than people read. */
const MOST = 100;
/** Events of earlier days that still help to understand the shown ones. */
const EARLIER = 6;

interface DelayEventsProps {
  /** Missing as long as nobody knows. */
  events: readonly DeviceEvent[] | undefined;
  period: Period;
}

/** What happened to the device in the shown period, and shortly before. */
export function DelayEvents({ events, period: { from, to } }: DelayEventsProps) {
  const timezone = useDevice((device) => device.getAgent()?.timezone);
  const until = (events ?? []).filter(({ timestamp }) => secondsOf(timestamp) <= to);
  const within = until.filter(({ timestamp }) => secondsOf(timestamp) >= from);
  const earlier = until.slice(within.length, within.length + EARLIER);
  return (
    <TitledCard
      title={translate('DEVICE.DELAY.HISTORY')}
      hint={events && translate('DEVICE.DELAY.IN_PERIOD', { count: within.length })}
      className="tvx-delay-events"
      // It scrolls, and the keyboard finds nothing else in it.
      tabIndex={0}
    >
      {events && (within.length > 0 || earlier.length === 0) && (
        <DeviceHistoryList
          aria-label={translate('DEVICE.DELAY.HISTORY')}
          events={within.slice(0, MOST)}
          timezone={timezone}
        />
      )}
      {within.length > MOST ? (
        <p>{translate('DEVICE.DELAY.MORE_EVENTS')}</p>
      ) : (
        earlier.length > 0 && (
          <>
            <h3>{translate('DEVICE.DELAY.EARLIER')}</h3>
            <DeviceHistoryList
              aria-label={translate('DEVICE.DELAY.EARLIER')}
              events={earlier}
              timezone={timezone}
            />
          </>
        )
      )}
    </TitledCard>
  );
}
