/*
 * Warns above a list that its figures may be old. Two signals feed it, the device's own network
 * and the time since when the service's news is outdated; either one shows the banner, and a
 * missing network decides the words when both hold.
 */
import { useIsOffline } from '@/components/useIsOffline';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { formatInTimezone } from '@/platform/dates';
import { useOutdatedSince } from '../siteNews';
import { translate } from '../sites.texts';
import './OfflineNotice.css';

/** Over a list of sites, while this device has no network or the service no news. */
export function OfflineNotice() {
  const isOffline = useIsOffline();
  const outdatedSince = useOutdatedSince();
  if (!isOffline && !outdatedSince) return null;
  // Offline, outdatedSince may be missing here. The text SITES.AS_AT is chosen only while the
  // device is online, and past the check above a time is then set.
  const time = formatInTimezone(outdatedSince, undefined, 'hh:mm A');
  return (
    <div className="tvx-sites-offline">
      <StatusBanner
        variant="negative"
        iconName="no-network"
        firstRow={translate(isOffline ? 'SITES.NO_NETWORK' : 'SITES.NO_NEWS')}
        secondRow={translate(isOffline ? 'SITES.AS_LAST' : 'SITES.AS_AT', { time })}
      />
    </div>
  );
}
