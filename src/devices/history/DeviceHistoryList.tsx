import { Fragment } from 'react';
import type { DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import { HistoryEventRow } from './HistoryEventRow';
import { translate } from './history.texts';
import './DeviceHistoryList.css';

interface DeviceHistoryListProps {
  events: readonly DeviceEvent[];
  /** The site's time zone. */
  timezone: string | undefined;
  /** Stands above the events that it gives the same heading. */
  headingOf?: (event: DeviceEvent) => string;
  'aria-label'?: string;
}

/** Events of a device in the order in which they are given. */
export function DeviceHistoryList({
  events,
  timezone,
  headingOf,
  'aria-label': label = translate('DEVICE.DETAILS.HISTORY.TITLE'),
}: DeviceHistoryListProps) {
  if (events.length === 0) return <p>{translate('DEVICE.DETAILS.HISTORY.NO_HISTORY_DATA')}</p>;
  return (
    <ol className="tvx-history-list" aria-label={label}>
      {events.map((event, index) => {
        const heading = headingOf?.(event);
        const before = events[index - 1];
        const isFirst = heading && !(before && headingOf?.(before) === heading);
        return (
          // Several things may happen at once.
          <Fragment key={`${event.timestamp} ${event.event}`}>
            {isFirst && <li className="tvx-history-list__heading">{heading}</li>}
            <HistoryEventRow event={event} timezone={timezone} />
          </Fragment>
        );
      })}
    </ol>
  );
}
