import { Label } from '@/kit/Label';
import { externalBrowser } from '@/platform/externalBrowser';
import { track } from '@/platform/track';
import { openHelpCenter } from './helpCenter';
import { translate } from './setup.texts';

function contactSupport() {
  track('CLICK_ON_CONTACT_US');
  externalBrowser.openUrl(`mailto:${translate('SUPPORT_MAIL')}`);
}

/** Where people find help, and the way out for who has no site yet. */
export function InstallTarvexBoxOption({ onLogout }: { onLogout?: (() => void) | undefined }) {
  return (
    <footer
      className="tvx-setup__links"
      data-testid="agent-setup-launcher-install-tarvex-box-option"
    >
      <p>
        {translate('AGENT_SETUP_LAUNCHER.LINKS.BOX_QUESTION')}{' '}
        <Label isLink onClick={() => openHelpCenter('installBox')}>
          {translate('AGENT_SETUP_LAUNCHER.LINKS.HOW_TO_INSTALL')}
        </Label>{' '}
        {translate('AGENT_SETUP_LAUNCHER.LINKS.BOX')}
      </p>
      <p>
        <Label isLink onClick={contactSupport}>
          {translate('AGENT_SETUP_LAUNCHER.LINKS.CONTACT')}
        </Label>{' '}
        {translate('AGENT_SETUP_LAUNCHER.LINKS.SUPPORT')}{' '}
        <Label isLink onClick={() => openHelpCenter('gettingStarted')}>
          {translate('AGENT_SETUP_LAUNCHER.LINKS.HELP_CENTER')}
        </Label>
      </p>
      {onLogout && (
        <Label isLink onClick={onLogout}>
          {translate('LOGOUT')}
        </Label>
      )}
    </footer>
  );
}
