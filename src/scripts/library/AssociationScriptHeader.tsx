import { Button } from '@/kit/Button';
import { HeaderIcon } from '@/kit/rows/HeaderIcon';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { openScript } from '../openScript';
import { translate } from '../scripts.texts';
import './AssociationScriptHeader.css';

interface AssociationScriptHeaderProps {
  driver: Pick<CustomDriver, 'id' | 'name'> & Partial<CustomDriver>;
  hasParameters: boolean;
  /** Closes whatever lies over the screen. */
  closeModal: () => void;
}

/** Which script is being added to devices, and what it needs there. */
export function AssociationScriptHeader({
  driver,
  hasParameters,
  closeModal,
}: AssociationScriptHeaderProps) {
  const marks: [IconName, string | false | undefined][] = [
    [
      'alert',
      driver.code_is_valid === false && translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.INVALID_CODE'),
    ],
    [
      'lock',
      driver.credentials_required &&
        translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.CREDENTIALS_REQUIRED'),
    ],
    ['setup', hasParameters && translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.PARAMETERS_REQUIRED')],
  ];
  return (
    <div data-testid="script-row" className="tvx-script-header">
      <HeaderIcon iconName="braces" />
      <div className="tvx-script-header__texts">
        <b className="tvx-text-ellipsis">{driver.name}</b>
        {driver.description && <p>{driver.description}</p>}
        <ul>
          {marks.map(
            ([icon, words]) =>
              words && (
                <li key={icon} className={icon === 'alert' ? 'tvx-script-header__wrong' : ''}>
                  <SvgIcon iconName={icon} size={1} />
                  {words}
                </li>
              ),
          )}
        </ul>
      </div>
      <Button
        onClick={() => {
          closeModal();
          openScript(driver.id);
        }}
      >
        {translate('SCRIPTED_INTEGRATIONS.CUSTOMIZE_DRIVER')}
      </Button>
    </div>
  );
}
