import { Label } from '@/kit/Label';
import { Spinner } from '@/kit/Spinner';
import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from '../setup.texts';

export function NoWindowsAgents() {
  return (
    <div data-testid="agent-to-activate-list">
      <div className="tvx-setup-windows__nobody">
        <strong>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.NO_AGENTS_TITLE',
          )}
        </strong>
        <Label
          isLink
          onClick={() =>
            externalBrowser.openUrl(
              translate(
                'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.HELP_CENTER_LINK',
              ),
            )
          }
        >
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.NO_AGENTS_SUBTITLE',
          )}
        </Label>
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
