/*
 * Shows a switch for the web page of the collector and sends a change of it to the service. The
 * state is read live from the settings of the site; the switch field gets `isSure` as its question
 * and `change` as its write.
 */
import { sitesWritten } from '@/domain/sites/takeInSites';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { setAgentLocalInterface } from '@/requests/sites/siteSettingRequests';
import { translate } from './settings.texts';

/**
 * The page that the collector shows on its network can be switched off where that is a risk. Without
 * an id it is that of the open site.
 */
export function PortStatus({ agentId }: { agentId?: number }) {
  // Only an explicit false counts as off, so a site whose settings lack the value shows the page
  // as on. Without a site the id is 0.
  const { siteId, enabled } = useLive(() => {
    const { getAgent, getCurrentAgent } = inject('agentService');
    const site = agentId === undefined ? getCurrentAgent() : getAgent(agentId);
    return { siteId: site?.id ?? 0, enabled: site?.settings?.http_local_interface !== false };
  });

  // The dialog is worded by the state before the change: while the page is on, it asks about
  // turning it off, in the destructive style.
  async function isSure(): Promise<boolean> {
    const answer = await inject('tvxPopup').confirm({
      'data-testid': 'local-interface-popup',
      type: enabled ? 'negative' : 'positive',
      title: translate('PORT_STATUS.POPUP.TITLE', { enabled }),
      subTitle: translate('PORT_STATUS.POPUP.POPUP_DESCRIPTION', { enabled }),
      okText: translate('PORT_STATUS.POPUP.OK_BUTTON', { enabled }),
      okTestId: 'local-interface-confirm-button',
      okType: enabled ? 'tvx-destructive' : 'tvx-positive',
    });
    // Any answer other than true counts as a no.
    return answer === true;
  }
  async function change(isOn: boolean) {
    // A rejected request ends `change` here, so `sitesWritten` is not reached and the switch goes
    // on showing the old value.
    await setAgentLocalInterface(siteId, isOn);
    sitesWritten([{ id: siteId, settings: { http_local_interface: isOn } }]);
  }

  return (
    <TitledCard title={translate('PORT_STATUS.SECTION_TITLE')} data-testid="port-status">
      <SwitchField
        data-testid="local-interface-toggle"
        label={translate('PORT_STATUS.LABEL')}
        hint={translate('PORT_STATUS.TOGGLE_DESCRIPTION')}
        value={enabled}
        asks={isSure}
        onChange={change}
        failed="PORT_STATUS.NOT_CHANGED"
      />
    </TitledCard>
  );
}
