import type { DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import { HistoryEventRow } from './HistoryEventRow';
import { translate } from './history.texts';
import './HistoryList.css';

interface HistoryListProps {
  events: readonly DeviceEvent[];
  /** Of the site. */
  timezone: string | undefined;
  'aria-label'?: string;
}

/** Events of a device in the order in which they are given. */
export function HistoryList({
  events,
  timezone,
  'aria-label': label = translate('DEVICE.DETAILS.HISTORY.TITLE'),
}: HistoryListProps) {
  if (events.length === 0) return <p>{translate('DEVICE.DETAILS.HISTORY.NO_HISTORY_DATA')}</p>;
  return (
    <ol className="tvx-history-list" aria-label={label}>
      {events.map((event) => (
        <HistoryEventRow
          // Several things may happen at once.
          key={`${event.timestamp} ${event.event}`}
          event={event}
          timezone={timezone}
        />
      ))}
    </ol>
  );
}
