/*
 * Shows a site's log grouped by day, a limited number of entries at a time. The entries come from
 * `siteActivity`, the same request that `DeleteNote` renews, so a deleted note leaves the list
 * with the next answer. A row reports the note to delete, and this component keeps it and opens
 * the popup. If a renewal fails while an earlier answer is there, a warning with a retry button
 * appears above the list.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Boundary } from '@/kit/Boundary';
import { Button } from '@/kit/Button';
import { translate as translateKit } from '@/kit/kit.texts';
import { Placeholder } from '@/kit/Placeholder';
import type { Zone } from '@/platform/timeZones';
import { translate } from './activity.texts';
import { type LogCategory, type LogEntry, siteActivity } from './activityRequests';
import { DeleteNote } from './DeleteNote';
import { LogRow } from './LogRow';
import { logDaysOf } from './logDays';
import './Logging.css';

/** As many are drawn at once; a busy site has thousands. */
const PAGE = 200;

interface LoggingProps {
  siteId: number;
  zone: Zone;
  category?: LogCategory;
}

/** What happened on a site, by day. */
export function Logging({ siteId, zone, category }: LoggingProps) {
  // Grows by `PAGE` with each press. Of 450 entries 200 are drawn, then 400, then all; at 600 the
  // button is gone, because 450 is not more than 600.
  const [count, setCount] = useState(PAGE);
  // The note whose deletion is being confirmed, not one already deleted; `undefined` keeps the
  // popup closed.
  const [deleted, setDeleted] = useState<LogEntry>();
  const reply = useAnswer(siteActivity(siteId, category));
  // Entries are cut to `count` before they are grouped, so the last day shown may be incomplete
  // until more are drawn. Each row has its own `Boundary`, so one that cannot be drawn leaves the
  // others standing. The key is put together from several fields, since time alone may be shared
  // by two entries.
  return (
    <div className="tvx-logging" data-testid="logs-container">
      {reply.answer && reply.hasFailed && (
        <p role="alert" className="tvx-logging__outdated">
          {translate('REPORT.LOGGING.OUTDATED')}
          <Button type="option" loading={reply.isLoading} onClick={reply.askAgain}>
            {translate('TRY_AGAIN')}
          </Button>
        </p>
      )}
      <Loaded reply={reply}>
        {(entries) => (
          <>
            {entries.length === 0 && (
              <Placeholder
                iconName="clock"
                title={translate(
                  category ? 'REPORT.LOGGING.NO_CONNECTIONS' : 'REPORT.LOGGING.EMPTY',
                )}
                hint={!category && translate('REPORT.LOGGING.EMPTY_HINT')}
              />
            )}
            {logDaysOf(entries.slice(0, count), zone).map(({ label, entries: ofDay }) => (
              <section key={label} aria-label={label}>
                <h3>{label}</h3>
                <ul>
                  {ofDay.map((entry) => (
                    <Boundary
                      key={`${entry.timestamp} ${entry.type} ${entry.device_id} ${entry.description}`}
                      fallback={<li>{translateKit('KIT.CANT_BE_SHOWN')}</li>}
                    >
                      <LogRow siteId={siteId} zone={zone} entry={entry} onDelete={setDeleted} />
                    </Boundary>
                  ))}
                </ul>
              </section>
            ))}
            {entries.length > count && (
              <Button
                type="option"
                className="tvx-logging__older"
                onClick={() => setCount(count + PAGE)}
              >
                {translate('REPORT.LOGGING.OLDER')}
              </Button>
            )}
          </>
        )}
      </Loaded>
      {deleted && (
        <DeleteNote siteId={siteId} note={deleted} onClose={() => setDeleted(undefined)} />
      )}
    </div>
  );
}
