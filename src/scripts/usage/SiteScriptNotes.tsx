import { StateLink } from '@/components/StateLink';
import { useMediaQuery } from '@/components/useMediaQuery';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../scripts.texts';
import { CustomDriversVariables } from './CustomDriversVariables';
import { SCRIPT_DEVICES } from './scriptUsageLink';
import { useStoppedCount } from './siteScripts';
import './SiteScriptNotes.css';

/** Above the devices of the open site: what their scripts use, and how many have stopped. */
export function SiteScriptNotes() {
  const agentId = useOpenSiteId();
  const count = useStoppedCount(agentId);
  const title = translate('CUSTOM_DRIVERS.FAILED_DRIVER.TITLE', { count });
  // One line has room for both there: nothing below it moves when this comes.
  const isPhone = useMediaQuery('(max-width: 700px)');
  return (
    <div className="tvx-site-script-notes">
      <CustomDriversVariables />
      {count > 0 && (
        <StateLink to={SCRIPT_DEVICES} params={{ agentId }} aria-label={title}>
          <SvgIcon iconName="alert" size={1} />
          {isPhone ? translate('SCRIPTS.STOPPED', { count }) : title}
        </StateLink>
      )}
    </div>
  );
}
