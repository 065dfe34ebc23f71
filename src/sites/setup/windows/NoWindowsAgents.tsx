/*
 * Takes the place of the list while there is no computer to activate, with a notice, a link to the
 * guide and a sign that the search goes on.
 */
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { Spinner } from '@/kit/Spinner';
import { translate } from '../setup.texts';

export function NoWindowsAgents() {
  // Has the same test id as the filled list, so that id alone does not tell the two apart. This is
  // also what shows after a failed request, because the hook then returns an empty list.
  return (
    <div data-testid="agent-to-activate-list">
      <div className="tvx-setup-windows__nobody">
        <strong>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.NO_AGENTS_TITLE',
          )}
        </strong>
        <UserGuideLink
          link={translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.HELP_CENTER_LINK',
          )}
          text={translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.NO_AGENTS_SUBTITLE',
          )}
        />
      </div>
      <p className="tvx-setup-windows__searching">
        <Spinner Component="span" width={16} />
        {translate(
          'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.SEARCHING_LABEL',
        )}
      </p>
    </div>
  );
}
