/*
 * Turns the status and time of the last sync of a site into the text of a cell.
 */
import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import { momentText } from '@/platform/dates';
import { translate } from '../documentation.texts';
import type { SiteLink } from '../documentationQuestions';

interface LastSyncProps {
  link: SiteLink;
  timezone: string | undefined;
}

/** How the last sync of a site went, and when it was. */
export function LastSync({ link: { lastSyncStatus, lastSyncTime }, timezone }: LastSyncProps) {
  // Both have to be missing: a time without a status still tells of a sync.
  if (!lastSyncStatus && !lastSyncTime) return translate('DOCUMENTATION.NEVER_SYNCED');
  const time = momentText(lastSyncTime, timezone);
  if (lastSyncStatus === 'STARTED') {
    return translate('EXTERNAL_INTEGRATIONS.IT_GLUE.IN_PROGRESS');
  }
  // Whatever is neither STARTED nor FAILED counts as done, including a missing status with a time.
  if (lastSyncStatus !== 'FAILED') {
    return (
      <TwoLineCell
        primary={translate('EXTERNAL_INTEGRATIONS.IT_GLUE.LAST_SYNC')}
        secondary={time}
      />
    );
  }
  return (
    <div className="tvx-linked-sites__failed">
      <TwoLineCell
        primary={translate('EXTERNAL_INTEGRATIONS.IT_GLUE.FAILED_SYNC')}
        secondary={time}
      />
    </div>
  );
}
