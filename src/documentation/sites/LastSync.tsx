import { TwoLineCell } from '@/kit/table/cells/TwoLineCell';
import { formatHere } from '@/platform/dates';
import { translate } from '../documentation.texts';
import type { SiteLink } from '../documentationQuestions';

/** How the last sync of a site went, and when it was. */
export function LastSync({ link: { lastSyncStatus, lastSyncTime } }: { link: SiteLink }) {
  if (!lastSyncStatus && !lastSyncTime) return translate('DOCUMENTATION.NEVER_SYNCED');
  const time = formatHere(lastSyncTime);
  if (lastSyncStatus === 'STARTED') {
    return translate('EXTERNAL_INTEGRATIONS.IT_GLUE.IN_PROGRESS');
  }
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
