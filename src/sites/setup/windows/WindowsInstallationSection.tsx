import { translate } from '../setup.texts';
import { AgentToActivateList } from './AgentToActivateList';
import type { Installer } from './useInstaller';
import { WindowsDownloadButton } from './WindowsDownloadButton';
import './WindowsInstallationSection.css';

/** Most people take Windows: the file, and the computers on which it was installed. */
export function WindowsInstallationSection({ installer }: { installer: Installer }) {
  return (
    <section
      className="tvx-setup-windows"
      data-testid="agent-setup-launcher-windows-installation-section"
    >
      <h3>{translate('AGENT_SETUP_LAUNCHER.WINDOWS.TITLE')}</h3>
      <div className="tvx-setup-windows__frame">
        <WindowsDownloadButton {...installer} />
        <AgentToActivateList />
      </div>
    </section>
  );
}
