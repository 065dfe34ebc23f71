import { openUserGuide } from '@/components/buttons/openUserGuide';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { SvgIcon } from '@/kit/SvgIcon';
import { slot } from '@/platform/feature';
import { translate } from './menu.texts';

interface SideMenuHelpProps {
  /** The state of the open screen. */
  screen: string;
  isFolded: boolean;
}

/** What the user guide says about the open screen. */
export function SideMenuHelp({ screen, isFolded }: SideMenuHelpProps) {
  const label = translate('SIDEMENU.HELP');
  const { userGuideLink } = slot('states').find(({ name }) => name === screen) ?? {};
  return (
    <OverlayTrigger
      active={isFolded}
      display="block"
      placement="right"
      overlay={<Tooltip>{label}</Tooltip>}
    >
      <button
        type="button"
        className="tvx-menu__entry tvx-menu__help"
        onClick={() => openUserGuide(userGuideLink)}
      >
        <SvgIcon iconName="help" />
        <span className="tvx-menu__words">{label}</span>
      </button>
    </OverlayTrigger>
  );
}
