/*
 * Draws one Windows computer that waits for activation as a row with its date, its addresses and a
 * button. The button activates nothing itself: it opens a popup and hands it the collector's own
 * page, which is opened from there. Whether the row is the latest is decided by the list and
 * changes only its looks.
 */
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import type { WaitingAgent } from '@/network/discovery/discoveryService';
import { formatHere } from '@/platform/dates';
import { ownPageOf } from '../ownPageOf';
import { Pulse } from '../Pulse';
import { translate } from '../setup.texts';
import { AgentToActivatePopup } from './AgentToActivatePopup';

interface AgentToActivateProps {
  agent: WaitingAgent;
  /** The one that most people mean. */
  isLatest: boolean;
}

export function AgentToActivate({ agent, isLatest }: AgentToActivateProps) {
  const popups = usePopupManager();
  // When this comes out empty, the brackets are left out with it, and the row shows no bare "()".
  const installed = formatHere(agent.installation_date);
  return (
    <li
      className={classNames('tvx-setup-windows__agent', isLatest && 'tvx-setup-windows__latest')}
      data-testid="agent-to-activate"
    >
      <Pulse />
      <div className="tvx-setup-windows__texts">
        <span data-testid="agent-name-installation-date">
          <strong>
            {translate(
              'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.AGENT',
            )}
          </strong>{' '}
          {installed && `(${installed})`}
        </span>
        <small>
          <b>
            {translate(
              'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.IP',
            )}
          </b>{' '}
          {agent.private_ip} |{' '}
          <b>
            {translate(
              'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.MAC',
            )}
          </b>{' '}
          {agent.mac_address}
        </small>
      </div>
      <Button
        variant={isLatest ? 'positive' : 'neutral'}
        onClick={() => popups.open(AgentToActivatePopup, { address: ownPageOf(agent) ?? '' })}
      >
        {translate(
          'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.WINDOWS_INSTALLATION_SECTION.AGENT_TO_ACTIVATE_LIST.BUTTON_LABEL',
        )}
      </Button>
    </li>
  );
}
