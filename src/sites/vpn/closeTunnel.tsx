/*
 * Asks for confirmation in a popup with a box to tick, then sends the request to close the tunnel
 * behind a loader. The list of tunnels and the activity of the site are named for renewal, as both
 * change with it. The promise also resolves when the user cancels, so a caller can't tell from it
 * whether the tunnel was closed.
 */
import { useState } from 'react';
import { goneAnyway } from '@/api/goneAnyway';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import { TickField } from '@/kit/form/TickField';
import { inject } from '@/platform/injector';
import { vpnHandler } from '@/requests/sites/siteConnectionHandlers';
import { siteActivity } from '../activity/activityRequests';
import { siteTunnels } from './siteTunnels';
import { translate } from './vpn.texts';

/** Only once the VPN client is disconnected: otherwise the computer would be left without a network. */
export async function closeTunnel(siteId: number, tunnelId: string | number): Promise<void> {
  const isSure = await inject('tvxPopup').custom({
    type: 'negative',
    cssClass: 'tvx-close-vpn',
    iconClass: 'notice2',
    title: translate('VPN.POPUP.CONFIRM_CLOSE_VPN.TITLE'),
    subTitle: translate('VPN.POPUP.CONFIRM_CLOSE_VPN.DESCRIPTION'),
    contentTemplate: <IsDisconnected />,
    buttons: [
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap: () => false },
      {
        text: translate('VPN.POPUP.CONFIRM_CLOSE_VPN.OK_BUTTON'),
        type: 'tvx-destructive',
        isOkButton: true,
        onlyIfValid: true,
        onTap: () => true,
      },
    ],
  });
  // Only the true of the OK button goes on. The false of the cancel button, or any other result,
  // leaves the tunnel as it is.
  if (isSure !== true) return;
  await sendWithLoader(() => goneAnyway(vpnHandler.closeVpnTunnel(siteId, tunnelId)), {
    loading: 'VPN.CLOSING_TUNNEL',
    done: 'VPN.TUNNEL_CLOSED',
    failed: 'VPN.NOT_CLOSED',
    renews: [siteTunnels, siteActivity],
  });
}

function IsDisconnected() {
  // Starts unticked, so the required field has a problem from the beginning, and unticking the box
  // brings it back.
  const [isTicked, setTicked] = useState(false);
  return (
    <TickField
      label={translate('VPN.POPUP.CLOSE_VPN_CLIENT')}
      required
      problem={isTicked ? undefined : translate('VPN.POPUP.REQUIRED_CHECKBOX_FIELD')}
      value={isTicked}
      onChange={setTicked}
    />
  );
}
