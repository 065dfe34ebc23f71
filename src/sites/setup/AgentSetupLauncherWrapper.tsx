import { Box } from '@/kit/Box';
import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { AgentSetupContent, type AgentSetupContentProps } from './AgentSetupContent';
import { translate } from './setup.texts';
import { useNewSite } from './useNewSite';
import './AgentSetupLauncherWrapper.css';

interface AgentSetupLauncherWrapperProps extends AgentSetupContentProps {
  show?: boolean;
  onCloseClick?(): void;
}

/** A dialog until the site is there; in place for who can only set up a site or sign out. */
export function AgentSetupLauncherWrapper({
  show = false,
  onCloseClick = () => {},
  ...content
}: AgentSetupLauncherWrapperProps) {
  useNewSite(show, (site) => {
    inject('globalLoaderService').showSuccess(
      translate('AGENT_SETUP_LAUNCHER.CONNECTED', { site }),
    );
    onCloseClick();
  });
  if (content.showLogout) {
    return (
      <Box flexDirection="column" p="md">
        <AgentSetupContent {...content} />
      </Box>
    );
  }
  return (
    <Modal
      show={show}
      onCloseClick={onCloseClick}
      title={translate('AGENT_SETUP_LAUNCHER.MODAL_TITLE')}
      heightFitContent
      className="tvx-setup-modal"
      modalWrapperClassName="tvx-setup-modal__body"
      data-testid="agentSetupLauncherWrapperModal"
    >
      <AgentSetupContent {...content} />
    </Modal>
  );
}
