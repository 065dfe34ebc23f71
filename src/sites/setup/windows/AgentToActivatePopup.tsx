/*
 * Asks for a confirmation before the collector's own page is opened. The address in the message
 * and the primary button share one handler, so both ways open the page and close the popup.
 */
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from '../setup.texts';

/**
 * The address is both shown and opened as it stands, so the caller passes a complete one with
 * scheme and port, as ownPageOf builds it.
 */
interface AgentToActivatePopupProps extends OpenedProps {
  /** The collector's own page. */
  address: string;
}

/** The collector becomes a site on its own page, which only its network reaches. */
export function AgentToActivatePopup({ address, show, onCloseClick }: AgentToActivatePopupProps) {
  // The page is opened directly in the click, since browsers tend to block windows that open
  // later. Closing the popup says nothing about success: the activation happens on the other page.
  function activate() {
    externalBrowser.openUrl(address);
    onCloseClick();
  }
  return (
    <Popup.Confirm
      show={show}
      onCloseClick={onCloseClick}
      title={translate(
        'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.POPUP_TITLE',
      )}
      message={
        <>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.POPUP_MESSAGE_CHUNK_1',
          )}
          {'\n\n'}
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.POPUP_MESSAGE_CHUNK_2',
          )}{' '}
          <Label isLink data-testid="agent-to-activate-activation-link" onClick={activate}>
            {address}
          </Label>{' '}
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.POPUP_MESSAGE_CHUNK_3',
          )}
        </>
      }
      variant="positive"
      primaryButton={
        <Button onClick={activate}>
          {translate(
            'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.POPUP_BUTTON_LABEL',
          )}
        </Button>
      }
    />
  );
}
