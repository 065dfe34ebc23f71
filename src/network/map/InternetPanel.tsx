/*
 * Puts the last speed test in a card above the network information of the open site, shown here
 * without interfaces; the speed part needs no site id, since it reads its own data.
 */
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import './MapPanel.css';
import { TitledCard } from '@/kit/cards/TitledCard';
import { NetworkInfo } from '../tools/info/NetworkInfo';
import { InternetSpeed } from './InternetSpeed';
import { translate } from './map.texts';

/** How the site reaches the Internet. */
export function InternetPanel() {
  const siteId = useOpenSiteId();
  return (
    <div className="tvx-map-panel">
      <TitledCard title={translate('NETWORK_TOPOLOGY.SPEED')}>
        <InternetSpeed />
      </TitledCard>
      <NetworkInfo siteId={siteId} withInterfaces={false} />
    </div>
  );
}
