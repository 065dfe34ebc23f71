import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { AgentSetupContent, type AgentSetupContentProps } from './AgentSetupContent';
import { translate } from './setup.texts';
import { useNewSite } from './useNewSite';
import './AgentSetupLauncherWrapper.css';

interface AgentSetupLauncherWrapperProps extends AgentSetupContentProps {
  show: boolean;
  onCloseClick(): void;
}

/** The set-up of a site as a dialog, until the site is there. */
export function AgentSetupLauncherWrapper({
  show,
  onCloseClick,
  ...content
}: AgentSetupLauncherWrapperProps) {
  useNewSite(show, (site) => {
    inject('globalLoaderService').showSuccess(
      translate('AGENT_SETUP_LAUNCHER.CONNECTED', { site }),
    );
    onCloseClick();
  });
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
