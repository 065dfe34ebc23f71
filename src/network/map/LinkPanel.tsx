import { useAnswer } from '@/api/useAnswer';
import { deviceLink } from '@/components/deviceLink';
import { Loaded } from '@/components/Loaded';
import { StateLink } from '@/components/StateLink';
import { Fact } from '@/devices/detail/Fact';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import { Badge } from '@/kit/Badge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Placeholder } from '@/kit/Placeholder';
import { useLive } from '@/platform/live';
import { LegendElement } from './MapLegend';
import { translate } from './map.texts';
import { linkPort, readLink } from './readLink';
import './MapPanel.css';

/** What a link joins, and how; by its id on the map. */
export function LinkPanel({ link: id }: { link: string }) {
  const link = useLive(() => readLink(id));
  const port = useAnswer(link && linkPort(link.from.id, link.to.id));
  if (!link) {
    const isGroup = id.includes('cluster');
    return (
      <Placeholder
        iconName="device-group"
        title={translate(isGroup ? 'NETWORK_TOPOLOGY.GROUP_LINK' : 'NETWORK_TOPOLOGY.LINK_GONE')}
        hint={isGroup ? translate('NETWORK_TOPOLOGY.GROUP_LINK_HINT') : undefined}
      />
    );
  }
  return (
    <div className="tvx-map-panel">
      <TitledCard
        title={<LegendElement linkType={link.type} />}
        actions={<LinkStatus isOnline={link.isOnline} />}
      >
        <dl>
          <Fact name={translate('NETWORK_TOPOLOGY.FROM')}>
            <StateLink {...deviceLink(link.from)}>{link.from.name}</StateLink>
            {port.answer?.computed_name}
          </Fact>
          <Fact name={translate('NETWORK_TOPOLOGY.TO')}>
            <StateLink {...deviceLink(link.to)}>{link.to.name}</StateLink>
          </Fact>
        </dl>
        <Loaded reply={port}>{(found) => <PortFacts port={found} />}</Loaded>
      </TitledCard>
    </div>
  );
}

function LinkStatus({ isOnline }: { isOnline: boolean }) {
  return isOnline ? (
    <Badge variant="success" iconName="online">
      {translate('NETWORK_TOPOLOGY.LINK_UP')}
    </Badge>
  ) : (
    <Badge variant="negative" iconName="offline">
      {translate('NETWORK_TOPOLOGY.LINK_DOWN')}
    </Badge>
  );
}

function PortFacts({ port }: { port: DevicePort | null }) {
  if (!port) return <p>{translate('NETWORK_TOPOLOGY.PORT_UNKNOWN')}</p>;
  const { high_speed, in_octets, out_octets } = port.interface ?? {};
  return (
    <dl>
      <Fact name={translate('NETWORK_TOPOLOGY.PORT_SPEED')}>{speedText(high_speed)}</Fact>
      <Fact name={translate('NETWORK_TOPOLOGY.TRAFFIC')}>
        {translate('NETWORK_TOPOLOGY.IN_AND_OUT', {
          in: traffic(in_octets),
          out: traffic(out_octets),
        })}
      </Fact>
    </dl>
  );
}

const traffic = (megabits = 0) => megabits.toFixed(2);

function speedText(megabits: number | undefined): string {
  if (!megabits) return '–';
  return megabits >= 1000 ? `${megabits / 1000} Gb/s` : `${megabits} Mb/s`;
}
