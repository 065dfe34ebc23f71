import './MapPanel.css';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { NetworkInfo } from '../tools/info/NetworkInfo';
import { InternetSpeed } from './InternetSpeed';
import { translate } from './map.texts';

/** How the site reaches the Internet. */
export function InternetPanel() {
  const siteId = useLive(() => inject('agentService').getCurrentAgentID() ?? 0);
  return (
    <div className="tvx-map-panel">
      <TitledCard title={translate('NETWORK_TOPOLOGY.SPEED')}>
        <InternetSpeed />
      </TitledCard>
      <NetworkInfo siteId={siteId} withInterfaces={false} />
    </div>
  );
}
