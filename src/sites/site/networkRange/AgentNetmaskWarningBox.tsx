/*
 * Shows the warning as a box whose cross silences it after a confirmation. That question takes the
 * place of the tick in the strip's popup, and being online plays no part here. Once the silencing
 * has worked, `dismiss` tells the callbacks, one after the other.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { SvgIcon } from '@/kit/SvgIcon';
import { AgentNetmaskWarning } from './AgentNetmaskWarning';
import { translate } from './networkRange.texts';
import { useBigNetworkRange } from './useBigNetworkRange';
import { useSilencing } from './useSilencing';

interface AgentNetmaskWarningBoxProps {
  siteId: number;
  partiallyScanned?: boolean;
  onWarningBoxDismissNotifyCell?: () => void;
  /** Called after the other one, and never without it. */
  onWarningBoxDismissNotifyPanel?: () => void;
}

/** The same beside a table of networks, whether or not the site is online. */
export function AgentNetmaskWarningBox({
  siteId,
  partiallyScanned,
  onWarningBoxDismissNotifyCell,
  onWarningBoxDismissNotifyPanel,
}: AgentNetmaskWarningBoxProps) {
  const warning = useBigNetworkRange(siteId, partiallyScanned);
  const { silence, isSilenced, isBusy } = useSilencing(siteId);
  const [isAsking, setAsking] = useState(false);
  // The confirmation is rendered inside the box, so both vanish together as soon as the warning is
  // silenced or no longer due.
  if (!warning.show || isSilenced) return null;

  async function dismiss() {
    // Closed before the write begins, so the question does not stay open meanwhile; the cross
    // shows the progress through `isBusy`.
    setAsking(false);
    // After a failure nobody is told, and the box stays. Without the first callback the second is
    // skipped as well, even if it was given.
    if (!(await silence()) || !onWarningBoxDismissNotifyCell) return;
    onWarningBoxDismissNotifyCell();
    onWarningBoxDismissNotifyPanel?.();
  }

  return (
    <div className="tvx-netmask-box" data-testid="AgentNetmaskWarningBox">
      <header>
        <SvgIcon iconName="alert" size={2} />
        <b>{translate('AGENT.NETWORK_MONITORING_ISSUE.TITLE')}</b>
        <Button
          type="navigation"
          loading={isBusy}
          aria-label={translate('AGENT.NETWORK_MONITORING_ISSUE.DISMISS')}
          onClick={() => setAsking(true)}
        >
          <SvgIcon iconName="close" size={2} />
        </Button>
      </header>
      <AgentNetmaskWarning warning={warning} warningType="BOX" />
      <Popup.Confirm
        show={isAsking}
        icon="warning"
        title={translate('AGENT.NETWORK_MONITORING_ISSUE.TITLE')}
        message={translate('SURE_NEVER_SHOW_AGAIN')}
        onCloseClick={() => setAsking(false)}
        primaryButton={<Button onClick={dismiss}>{translate('YES')}</Button>}
      />
    </div>
  );
}
