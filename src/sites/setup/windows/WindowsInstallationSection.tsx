/*
 * Puts the download button and the list of waiting computers into one frame. The installer belongs
 * to the caller and is only passed through, while the list gets its data itself.
 */
import { translate } from '../setup.texts';
import { AgentToActivateList } from './AgentToActivateList';
import type { Installer } from './useInstaller';
import { WindowsDownloadButton } from './WindowsDownloadButton';
import './WindowsInstallationSection.css';

interface WindowsInstallationSectionProps {
  /**
   * Its prepared link lives as long as the component that called useInstaller, not as long as this
   * section.
   */
  installer: Installer;
  hasTitle: boolean;
}

/** Most people take Windows: the file, and the computers on which it was installed. */
export function WindowsInstallationSection({
  installer,
  hasTitle,
}: WindowsInstallationSectionProps) {
  return (
    <section
      className="tvx-setup-windows"
      data-testid="agent-setup-launcher-windows-installation-section"
    >
      {hasTitle && (
        <h3>
          {translate('AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.TITLE')}
        </h3>
      )}
      <div className="tvx-setup-windows__frame">
        <WindowsDownloadButton {...installer} />
        <AgentToActivateList />
      </div>
    </section>
  );
}
