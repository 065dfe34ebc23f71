/*
 * Lays out the ways to install a collector: Windows first, then the tiles for software and
 * hardware, then the links for help and signing out. The installer comes from the parent and is
 * passed on to the Windows part alone. The sign-out handler goes through to the footer, which
 * shows no such link without it.
 */
import { PopupProvider } from '@/kit/layers/PopupProvider';
import { settings } from '@/platform/settings';
import { InstallationOptionsSection } from './InstallationOptionsSection';
import { InstallTarvexBoxOption } from './InstallTarvexBoxOption';
import { type Installation, installations } from './installations';
import { translate } from './setup.texts';
import type { Installer } from './windows/useInstaller';
import { WindowsInstallationSection } from './windows/WindowsInstallationSection';
import './AgentSetupLauncher.css';

interface AgentSetupLauncherProps {
  installer: Installer;
  /** "modal" gives it the whole width, "section" a frame and a place in the middle. */
  componentContext?: 'section' | 'modal';
  onLogout?: (() => void) | undefined;
}

/**
 * Keeps the box out of the hardware tiles unless the settings name a shop, as its tile leads there
 * and to no instructions. Other platforms pass whatever the settings say.
 */
const isOffered = ({ platform }: Installation) =>
  platform !== 'tarvex-box' || Boolean(settings.BOX_SHOP_URL);

/** All ways to put a collector on a network. */
export function AgentSetupLauncher({
  installer,
  componentContext = 'section',
  onLogout,
}: AgentSetupLauncherProps) {
  // The provider has to enclose the tiles: they call usePopupManager to open the choice of
  // processors.
  return (
    <PopupProvider>
      <div className={`tvx-setup-place--${componentContext}`} data-testid="agent-setup-launcher">
        <div data-testid="agent-setup-launcher-main-container">
          <div className="tvx-setup" data-testid="agent-setup-launcher-agent-content-section">
            <WindowsInstallationSection
              installer={installer}
              hasTitle={componentContext === 'modal'}
            />
            <InstallationOptionsSection
              title={translate(
                'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.SOFTWARE_INSTALLATION_SECTION.TITLE',
              )}
              installations={installations.software}
            />
            <InstallationOptionsSection
              title={translate(
                'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.HARDWARE_INSTALLATION_SECTION.TITLE',
              )}
              installations={installations.hardware.filter(isOffered)}
            />
            <InstallTarvexBoxOption onLogout={onLogout} />
          </div>
        </div>
      </div>
    </PopupProvider>
  );
}
