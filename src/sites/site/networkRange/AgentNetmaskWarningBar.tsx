/*
 * Shows a strip about a partly watched network, and behind its button a popup with the details.
 * The strip needs a site that is online, a warning that is due and nobody having silenced it.
 * Ticking in the popup changes only local state; the silencing itself happens in `close`, which
 * the popup's own closing and its button share.
 */
import { useState } from 'react';
import { ScreenStrip } from '@/components/ScreenStrip';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { AgentNetmaskWarning } from './AgentNetmaskWarning';
import { translate } from './networkRange.texts';
import { useBigNetworkRange } from './useBigNetworkRange';
import { useSilencing } from './useSilencing';

interface AgentNetmaskWarningBarProps {
  siteId: number;
  partiallyScanned?: boolean;
}

/** While a site that is online watches only a part of its network. */
export function AgentNetmaskWarningBar({ siteId, partiallyScanned }: AgentNetmaskWarningBarProps) {
  const warning = useBigNetworkRange(siteId, partiallyScanned);
  // A site that is not found gives undefined, which the comparison turns into false, so it gets no
  // strip.
  const isOnline = useLive(() => inject('agentService').getAgent(siteId)?.isOnline() === true);
  const { silence, isSilenced, isBusy } = useSilencing(siteId);
  const [isOpen, setOpen] = useState(false);
  const [isLast, setLast] = useState(false);
  // Has to stay below the hooks, which React needs in the same order at each render. It hides an
  // open popup too, but `isOpen` survives and shows it again once the conditions hold.
  if (!isOnline || !warning.show || isSilenced) return null;

  async function close() {
    // Without the tick nothing is written. If silencing fails, the tick is taken back and the
    // popup closes all the same.
    if (isLast && !(await silence())) setLast(false);
    setOpen(false);
  }

  return (
    <>
      <ScreenStrip
        variant="notice"
        firstRow={
          <span data-testid="AgentNetmaskWarningBar">
            {translate('AGENT.NETWORK_MONITORING_ISSUE.TITLE')}
          </span>
        }
        secondRow={translate('AGENT.NETWORK_MONITORING_ISSUE.BAR_HINT')}
      >
        <Button data-testid="AgentNetmaskWarningBar-Link" onClick={() => setOpen(true)}>
          {translate('AGENT.NETWORK_MONITORING_ISSUE.BAR_WARNING_LINK')}
        </Button>
      </ScreenStrip>
      <Popup.Alert
        show={isOpen}
        icon="warning"
        title={translate('AGENT.NETWORK_MONITORING_ISSUE.TITLE')}
        onCloseClick={close}
        primaryButton={
          <Button loading={isBusy} onClick={close}>
            {translate('CLOSE')}
          </Button>
        }
      >
        <AgentNetmaskWarning
          warning={warning}
          isDismissChecked={isLast}
          onDismissChecked={setLast}
        />
      </Popup.Alert>
    </>
  );
}
