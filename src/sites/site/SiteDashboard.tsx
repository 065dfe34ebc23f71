/*
 * Lays out the tiles of the open site, with a warning bar about its network above them. Which
 * tiles appear is decided by flags from two sources: the dashboard state in the store and the kind
 * of user signed in. Both are merged into isShown, which the tiles written out here and those
 * listed in plainTiles are checked against. The tiles for devices, important devices and partners
 * are placed without a flag.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import type { RootState } from '@/domain/core/store';
import { Apart } from '@/kit/Apart';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { settings } from '@/platform/settings';
import { translate } from '../sites.labels.texts';
import { newDevicesOfLastDay } from './lastDay';
import { AgentNetmaskWarningBar } from './networkRange/AgentNetmaskWarningBar';
import { AlertsTile } from './tiles/AlertsTile';
import { CresnetTile, ZigbeeTile } from './tiles/ControllerTiles';
import { CustomerTile } from './tiles/CustomerTile';
import { DashboardNavTile } from './tiles/DashboardNavTile';
import { DevicesTile } from './tiles/DevicesTile';
import { GuestTile } from './tiles/GuestTile';
import { ImportantDevicesTile } from './tiles/ImportantDevicesTile';
import { NetworkTile } from './tiles/NetworkTile';
import { PartnerTiles } from './tiles/PartnerTiles';
import { plainTiles } from './tiles/plainTiles';
import { RemoteAccessTile } from './tiles/RemoteAccessTile';
import { SecurityTile } from './tiles/SecurityTile';
import './SiteDashboard.css';

/** The open site at a glance, and the ways to its screens. */
export function SiteDashboard() {
  const { agent, tiles } = useSelector(({ dashboard }: RootState) => dashboard);
  // Without an agent there is no site to ask about, and the count stays 0 until an answer is
  // there. The question is repeated at the interval from the settings.
  const { answer: discoveredDevices = 0 } = useAnswer(
    agent && newDevicesOfLastDay(agent.current.id),
    { every: settings.CONFIGURATIONS.USER_AGENTS_DYNAMIC_DATA_POLLING },
  );
  // Kept apart from the store's flags because these depend on the user; a manufacturer gets no
  // customer tile.
  const ofUser = useLive(() => {
    const user = inject('userService').getUser();
    return { customerManagement: !user.isManufacturer(), thirdPartyIntegrations: user.isAmazon() };
  });
  // The later spread wins, so a flag of the user overrides one of the same name in tiles. A plain
  // tile whose name is in neither stays hidden.
  const isShown = { ...tiles, ...ofUser };
  return (
    <>
      {agent && <AgentNetmaskWarningBar siteId={agent.current.id} />}
      <ul className="tvx-site-dashboard" aria-label={translate('SITE.DASHBOARD')}>
        <Apart>
          <DevicesTile />
          <ImportantDevicesTile />
          {isShown.networkSecurity && <SecurityTile discoveredDevices={discoveredDevices} />}
          {isShown.networkTopology && <NetworkTile />}
          {isShown.alertsSettings && <AlertsTile />}
          {isShown.remoteConnectionVpn && <RemoteAccessTile />}
          {isShown.zigbee && <ZigbeeTile />}
          {isShown.cresnet && <CresnetTile />}
          <PartnerTiles />
          {isShown.customerManagement && <CustomerTile />}
          {isShown.guestCollaboration && <GuestTile />}
          {plainTiles
            .filter(({ tile }) => isShown[tile])
            .map(({ tile, title, hint, ...way }) => (
              <DashboardNavTile
                key={tile}
                tileTitle={translate(title)}
                tileSubtitle={translate(hint)}
                {...way}
              />
            ))}
        </Apart>
      </ul>
    </>
  );
}
