import './map.labels.texts';
import './MapPanel.css';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Fact } from '@/devices/detail/Fact';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { networkInfo } from '../tools/info/networkInfoQuestion';
import { InternetSpeed } from './InternetSpeed';
import { translate } from './map.texts';

/** How the site reaches the Internet. */
export function InternetPanel() {
  const siteId = useLive(() => inject('agentService').getCurrentAgentID() ?? 0);
  const info = useAnswer(networkInfo(siteId));
  return (
    <div className="tvx-map-panel">
      <TitledCard title={translate('NETWORK_TOPOLOGY.SPEED')}>
        <InternetSpeed />
      </TitledCard>
      <TitledCard title={translate('NETWORK_TOPOLOGY.INTERNET_ACCESS')}>
        <Loaded reply={info}>
          {({ internet_access, local_network }) => {
            const { ip, provider } = internet_access ?? {};
            const { gateway, dns, dhcp } = local_network?.servers ?? {};
            const facts = [
              [translate('NETWORK_TOPOLOGY.PUBLIC_ADDRESS'), ip?.address],
              [translate('NETWORK_TOPOLOGY.HOST_NAME'), ip?.name],
              [translate('NETWORK_TOPOLOGY.PROVIDER'), provider?.descr],
              [translate('NETWORK_TOPOLOGY.GATEWAY'), gateway?.join(', ')],
              ['DNS', dns?.join(', ')],
              ['DHCP', dhcp?.join(', ')],
            ] as const;
            return (
              <dl>
                {facts.map(([name, value]) => (
                  <Fact key={name} name={name}>
                    {value || '–'}
                  </Fact>
                ))}
              </dl>
            );
          }}
        </Loaded>
      </TitledCard>
    </div>
  );
}
