import { PopupProvider } from '@/kit/layers/PopupProvider';
import { InstallationOptionsSection } from './InstallationOptionsSection';
import { InstallTarvexBoxOption } from './InstallTarvexBoxOption';
import { installations } from './installations';
import { translate } from './setup.texts';
import type { Installer } from './windows/useInstaller';
import { WindowsInstallationSection } from './windows/WindowsInstallationSection';
import './AgentSetupLauncher.css';

interface AgentSetupLauncherProps {
  installer: Installer;
  onLogout?: (() => void) | undefined;
}

/** All ways to put a collector on a network. */
export function AgentSetupLauncher({ installer, onLogout }: AgentSetupLauncherProps) {
  return (
    <PopupProvider>
      <div className="tvx-setup" data-testid="agent-setup-launcher">
        <WindowsInstallationSection installer={installer} />
        <InstallationOptionsSection
          title={translate('AGENT_SETUP_LAUNCHER.SOFTWARE')}
          installations={installations.software}
        />
        <InstallationOptionsSection
          title={translate('AGENT_SETUP_LAUNCHER.HARDWARE')}
          installations={installations.hardware}
        />
        <InstallTarvexBoxOption onLogout={onLogout} />
      </div>
    </PopupProvider>
  );
}
