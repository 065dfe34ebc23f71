import { StateLink } from '@/components/StateLink';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { DriverAssociationsButton } from '../associations/DriverAssociationsButton';
import { SCRIPT_STATE } from '../openScript';
import { translate } from '../scripts.texts';
import './LibraryScriptRow.css';

/** A script in the list: what is wrong with it, what it needs, and where it runs. */
export const LibraryScriptRow = ({ driver }: { driver: CustomDriver }) => (
  <li data-testid="script-row" className="tvx-script-row">
    <HeaderIcon iconName="braces" />
    <div className="tvx-script-row__texts">
      <b className="tvx-text-ellipsis">{driver.name}</b>
      {driver.description && <small className="tvx-text-ellipsis">{driver.description}</small>}
    </div>
    <ScriptMarks driver={driver} />
    <span className="tvx-script-row__devices">
      <DriverAssociationsButton driver={driver} />
    </span>
    <StateLink
      to={SCRIPT_STATE}
      params={{ driverId: driver.id, tab: null }}
      className="tvx-button tvx-button--neutral tvx-button--dialog"
      aria-label={`${translate('SCRIPTED_INTEGRATIONS.CUSTOMIZE_DRIVER')} ${driver.name}`}
    >
      {translate('SCRIPTED_INTEGRATIONS.CUSTOMIZE_DRIVER')}
    </StateLink>
  </li>
);

/** Each in a column of its own, so that the eye finds them. */
const ScriptMarks = ({ driver }: { driver: CustomDriver }) => (
  <>
    <span className="tvx-script-row__errors">
      {!driver.code_is_valid && (
        <>
          <SvgIcon iconName="alert" size={2} />
          {translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.INVALID_CODE')}
        </>
      )}
    </span>
    <span className="tvx-script-row__login">
      {driver.credentials_required && (
        <>
          <SvgIcon iconName="lock" size={2} />
          {translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.CREDENTIALS_REQUIRED')}
        </>
      )}
    </span>
  </>
);
