import type { SiteSettings } from '@/requests/sites/agentRecord';
import { siteSettingsOf } from '@/requests/sites/siteSettings';
import type { Asked } from '../core/acceptedWrites';
import { takeInSites } from './takeInSites';

/** What `settings { alert { level wake_up_timestamp } }` answers about a site. */
export interface AlertLevelAnswer {
  settings?: {
    alert?: { level?: SiteSettings['alert_level']; wake_up_timestamp?: number | null } | null;
  } | null;
}

/** Gives the level, unless the answer lacks the site. */
export function takeInAlertLevel(
  id: number,
  site: AlertLevelAnswer | undefined,
  asked: Asked,
): SiteSettings['alert_level'] {
  const { level, wake_up_timestamp = null } = site?.settings?.alert ?? {};
  if (level) {
    const settings = siteSettingsOf({ alert_level: level, wake_up_timestamp });
    takeInSites([{ id, settings }], { asked, isPartial: true });
  }
  return level;
}
