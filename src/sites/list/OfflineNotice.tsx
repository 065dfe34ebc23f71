import { useIsOffline } from '@/components/useIsOffline';
import { SvgIcon } from '@/kit/SvgIcon';
import { formatInTimezone } from '@/platform/dates';
import { translate } from '@/platform/texts';
import { useOutdatedSince } from '../siteNews';
import './OfflineNotice.css';

/** A list of sites must not look well only because no news comes any more. */
export function OfflineNotice() {
  const isOffline = useIsOffline();
  const outdatedSince = useOutdatedSince();
  if (!isOffline && !outdatedSince) return null;
  return (
    <p role="alert" className="tvx-offline-notice">
      <SvgIcon iconName="no-network" size="small" />
      {isOffline
        ? translate('SITES.OFFLINE_NOTICE')
        : translate('SITES.OUTDATED_NOTICE', {
            time: formatInTimezone(outdatedSince, undefined, 'hh:mm A'),
          })}
    </p>
  );
}
