/*
 * Puts the steps of a set-up above the list of ways to install a collector. On a phone that shows
 * the sign-out link, the heading and steps are left out.
 */
import { inject } from '@/platform/injector';
import { AgentSetupLauncher } from './AgentSetupLauncher';
import { SetupSteps } from './SetupSteps';
import { translate } from './setup.texts';
import { useInstaller } from './windows/useInstaller';
import './AgentSetupContent.css';

export interface AgentSetupContentProps {
  /** For who has nothing else to go to. */
  showLogout?: boolean;
  isMobile?: boolean;
}

/** The ways to a site, wherever somebody is led to one. */
export function AgentSetupContent({ showLogout, isMobile = false }: AgentSetupContentProps) {
  // Held here because both children need the same one: the launcher gets it whole, and the steps
  // read isAskedFor from it to move on.
  const installer = useInstaller();
  return (
    <div className="tvx-setup-content">
      {!(isMobile && showLogout) && (
        <header className="tvx-setup-header" data-testid="agent-setup-launcher-header-section">
          <h2>{translate('AGENT_SETUP_LAUNCHER.SECTION_TITLE')}</h2>
          <SetupSteps isDownloaded={installer.isAskedFor} />
        </header>
      )}
      <AgentSetupLauncher
        installer={installer}
        componentContext="modal"
        onLogout={showLogout ? () => inject('router').stateService.go('welcome') : undefined}
      />
    </div>
  );
}
