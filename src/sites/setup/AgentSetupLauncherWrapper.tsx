/*
 * Shows the set-up either in a dialog or directly in the page, and tells when new sites appear
 * meanwhile. With showLogout the first new site is announced in a success message; in the dialog
 * each gets a banner with a link that also closes it.
 */
import { useEffect } from 'react';
import { Box } from '@/kit/Box';
import { Modal } from '@/kit/layers/Modal';
import { inject } from '@/platform/injector';
import { AgentSetupContent, type AgentSetupContentProps } from './AgentSetupContent';
import { ConnectedSites } from './ConnectedSites';
import { translate } from './setup.texts';
import { useNewSites } from './useNewSites';
import './AgentSetupLauncherWrapper.css';

interface AgentSetupLauncherWrapperProps extends AgentSetupContentProps {
  show?: boolean;
  onCloseClick?(): void;
}

/** A dialog; in place for who can only set up a site or sign out, which ends with the first site. */
export function AgentSetupLauncherWrapper({
  show = false,
  onCloseClick = () => {},
  ...content
}: AgentSetupLauncherWrapperProps) {
  const newSites = useNewSites(show);
  // Stays undefined in the dialog, so the effect below does nothing there and the banners do the
  // telling.
  const first = content.showLogout ? newSites[0]?.name : undefined;
  // Depends on the name alone: a second site added behind the first brings no second message.
  useEffect(() => {
    if (first === undefined) return;
    const text = translate('AGENT_SETUP_LAUNCHER.CONNECTED', { site: first });
    inject('globalLoaderService').showSuccess(text);
  }, [first]);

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
      <ConnectedSites sites={newSites} onOpen={onCloseClick} />
      <AgentSetupContent {...content} />
    </Modal>
  );
}
