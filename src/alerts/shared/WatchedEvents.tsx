/*
 * Splits the rows in two: those with someone to tell become groups in a definition list, and the
 * events without anyone are joined into one sentence. Either part may be empty.
 */
import { ToldNames } from '../channels/ToldNames';
import type { ToldEvents } from './readWatchedEvents';
import { translate } from './sharedAlerts.texts';
import './WatchedEvents.css';

interface WatchedEventsProps {
  title: string;
  rows: readonly ToldEvents[];
}

/** Who is told of which events. Those that nobody hears of stand in one sentence below. */
export function WatchedEvents({ title, rows }: WatchedEventsProps) {
  // Takes the first row with an empty `told` and no further one, so the rows must arrive with all
  // unheard events gathered in a single row.
  const unheard = rows.find(({ told }) => told.length === 0)?.events ?? [];
  return (
    <section className="tvx-watched-events">
      <h3>{title}</h3>
      <dl>
        {rows
          .filter(({ told }) => told.length > 0)
          .map(({ events, told }) => (
            <div key={events[0]}>
              {events.map((event) => (
                <dt key={event}>{event}</dt>
              ))}
              <dd>
                <ToldNames told={told} />
              </dd>
            </div>
          ))}
      </dl>
      {unheard.length > 0 && (
        <p>
          <b>{translate('SHARED_ALERTS.NOBODY')}</b>{' '}
          {translate('SHARED_ALERTS.NOT_TOLD_OF', { events: unheard.join(', ') })}
        </p>
      )}
    </section>
  );
}
