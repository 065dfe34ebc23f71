/*
 * Shows the footer of the set-up: a row about the box, a row about help, and a link to sign out
 * when a handler is given. Which parts appear depends on the texts as well, because the page
 * addresses are entries in the dictionary. The keys come under two similar prefixes, one with
 * SECTION and one with OPTION, so a search for one finds just some of them.
 */
import { Label } from '@/kit/Label';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { externalBrowser } from '@/platform/externalBrowser';
import { track } from '@/platform/track';
import { translate } from './setup.texts';

/**
 * The mail address comes from the texts too, so a change of address belongs there and not in this
 * code.
 */
function contactSupport() {
  track('CLICK_ON_CONTACT_US');
  externalBrowser.openUrl(
    `mailto:${translate('AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.SUPPORT_MAIL_ADDRESS')}`,
  );
}

/** Where people find help, and the way out for who has no site yet. */
export function InstallTarvexBoxOption({ onLogout }: { onLogout?: (() => void) | undefined }) {
  // An empty text here removes the whole first row, words and link together.
  const boxPage = translate(
    'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.INSTALL_TARVEX_BOX_LINK',
  );
  // Without this address the sentence after the support link changes to the ONLY_SUPPORT wording,
  // so that it doesn't lead on to a help center.
  const helpCenter = translate(
    'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.HELP_CENTER_LINK',
  );
  return (
    <footer
      className="tvx-setup__links"
      data-testid="agent-setup-launcher-install-tarvex-box-option"
    >
      {boxPage && (
        <p>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.FIRST_ROW.CHUNK_1',
          )}{' '}
          <UserGuideLink
            link={boxPage}
            text={translate(
              'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.FIRST_ROW.CHUNK_2',
            )}
          />{' '}
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.FIRST_ROW.CHUNK_3',
          )}
        </p>
      )}
      <p>
        <Label isLink onClick={contactSupport}>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.SECOND_ROW.CHUNK_1',
          )}
        </Label>{' '}
        {translate(
          helpCenter
            ? 'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.SECOND_ROW.CHUNK_2'
            : 'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.SECOND_ROW.ONLY_SUPPORT',
        )}{' '}
        <UserGuideLink
          link={helpCenter}
          text={translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_OPTION.SECOND_ROW.CHUNK_3',
          )}
        />
      </p>
      {onLogout && (
        <Label isLink onClick={onLogout}>
          {translate('LOGOUT')}
        </Label>
      )}
    </footer>
  );
}
