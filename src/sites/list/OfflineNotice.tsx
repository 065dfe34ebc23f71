import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import './OfflineNotice.css';

/** A list of sites must not look well only because no news comes any more. */
export function OfflineNotice() {
  return (
    <p role="alert" className="tvx-offline-notice">
      <SvgIcon iconName="no-network" size="small" />
      {translate('SITES.OFFLINE_NOTICE')}
    </p>
  );
}
