import { OldNews } from '@/components/OldNews';
import { useIsOffline } from '@/components/useIsOffline';
import { formatInTimezone } from '@/platform/dates';
import { useOutdatedSince } from '../siteNews';
import { translate } from '../sites.texts';
import './OfflineNotice.css';

/** Over a list of sites, while this device has no network or the service no news. */
export function OfflineNotice() {
  const isOffline = useIsOffline();
  const outdatedSince = useOutdatedSince();
  if (!isOffline && !outdatedSince) return null;
  return (
    <OldNews iconName="no-network" className="tvx-sites-offline">
      {isOffline
        ? translate('SITES.OFFLINE_NOTICE')
        : translate('SITES.OUTDATED_NOTICE', {
            time: formatInTimezone(outdatedSince, undefined, 'hh:mm A'),
          })}
    </OldNews>
  );
}
