/*
 * Offers a button that opens the user guide in the external browser. The link comes from the state
 * of the open screen, looked up among the states of the features and passed through guideFor;
 * without a link there is no button.
 */
import { guideFor } from '@/components/buttons/guideFor';
import { OverlayTrigger } from '@/kit/layers/OverlayTrigger';
import { Tooltip } from '@/kit/layers/Tooltip';
import { SvgIcon } from '@/kit/SvgIcon';
import { externalBrowser } from '@/platform/externalBrowser';
import { slot } from '@/platform/feature';
import { translate } from './menu.texts';

interface SideMenuHelpProps {
  /** The state of the open screen. */
  screen: string;
  /**
   * The label is then shown as a tooltip beside the icon.
   */
  isFolded: boolean;
}

/** What the user guide says about the open screen. */
export function SideMenuHelp({ screen, isFolded }: SideMenuHelpProps) {
  const label = translate('SIDEMENU.HELP');
  // The name must match exactly, so a child state doesn't take over its parent's link. An unknown
  // screen gives the empty object, and guideFor gets undefined.
  const { userGuideLink } = slot('states').find(({ name }) => name === screen) ?? {};
  const link = guideFor(userGuideLink);
  if (!link) return null;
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
        onClick={() => externalBrowser.openUrl(link)}
      >
        <SvgIcon iconName="help" />
        <span className="tvx-menu__words">{label}</span>
      </button>
    </OverlayTrigger>
  );
}
