/*
 * Draws the download button for Windows from the state that useInstaller returns, and starts the
 * download on a click. While the file is being prepared, a spinner and a status text replace the
 * description and the file name.
 */
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../setup.texts';
import type { Installer } from './useInstaller';

export function WindowsDownloadButton({ isLoading, download }: Installer) {
  return (
    <button
      type="button"
      className="tvx-setup-windows__download"
      data-testid="downloadButton"
      aria-busy={isLoading}
      onClick={() => {
        // The button is marked busy but not disabled, so clicks still arrive during the
        // preparation; this check keeps them from starting a second download beside the first.
        if (!isLoading) void download();
      }}
    >
      <span className="tvx-setup-windows__logo">
        <SvgIcon iconName="platform-windows" size={3} />
      </span>
      {isLoading ? (
        <>
          <Spinner Component="span" width={20} />
          <span role="status">
            {translate(
              'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.PREPARING_THE_FILE',
            )}
          </span>
        </>
      ) : (
        <>
          <span className="tvx-setup-windows__texts">
            <strong>
              {translate(
                'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.DESCRIPTION',
              )}
            </strong>
            <small>
              {translate(
                'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.FILENAME',
              )}
            </small>
          </span>
          <SvgIcon iconName="download" size={2} color="light-blue" />
        </>
      )}
    </button>
  );
}
