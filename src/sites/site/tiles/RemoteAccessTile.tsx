/*
 * Draws the tile that leads to the VPN screen. The same check serves twice: live for the subtitle,
 * and once more at the press, where askForTunnels either lets the visitor through or explains the
 * refusal in a popup.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

const hasTunnels = () => Boolean(inject('agentService').getCurrentAgent()?.hasVPNCapability());

/** The way into the site's network from outside. */
export function RemoteAccessTile() {
  const isOffered = useLive(hasTunnels);
  return (
    <DashboardNavTile
      icon="remote-access"
      tileTitle={translate('SITE.REMOTE_ACCESS')}
      tileSubtitle={translate(isOffered ? 'SITE.TUNNEL' : 'SITE.NO_TUNNEL')}
      navigationState="app.agent.vpn"
      canAccessTile={askForTunnels}
    />
  );
}

async function askForTunnels(): Promise<void> {
  if (hasTunnels()) return;
  inject('tvxPopup').alert({
    title: translate('SITE.REMOTE_ACCESS'),
    subTitle: translate('SITE.NO_TUNNEL'),
  });
  // Rejecting is what stops the navigation; a plain return after the popup would count as
  // permission.
  throw new Error('The collector opens no tunnels');
}
