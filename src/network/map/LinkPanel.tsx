import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Fact } from '@/devices/detail/Fact';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Placeholder } from '@/kit/Placeholder';
import { StatusBadge } from '@/kit/status/StatusBadge';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { LegendElement } from './MapLegend';
import { translate } from './map.texts';
import { linkPort, readLink } from './readLink';

interface LinkPanelProps {
  /** The id of the link on the map. */
  link: string;
  /** A panel closes before another screen opens. */
  onClose?: () => void;
}

/** What a link joins, and how. */
export function LinkPanel({ link: id, onClose }: LinkPanelProps) {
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
  const device = ({ id: deviceId, name }: typeof link.from) => (
    <Button
      type="option"
      onClick={() => inject('deviceNavigationService').goToDevice(deviceId, 'info', onClose)}
    >
      {name}
    </Button>
  );
  return (
    <div className="tvx-map-panel">
      <TitledCard
        title={<LegendElement linkType={link.type} />}
        actions={<StatusBadge isOnline={link.isOnline} />}
      >
        <dl>
          <Fact name={translate('NETWORK_TOPOLOGY.FROM')}>
            {device(link.from)}
            {port.answer?.computed_name}
          </Fact>
          <Fact name={translate('NETWORK_TOPOLOGY.TO')}>{device(link.to)}</Fact>
        </dl>
        <Loaded reply={port}>{(found) => <PortFacts port={found} />}</Loaded>
      </TitledCard>
    </div>
  );
}

function PortFacts({ port }: { port: DevicePort | null }) {
  if (!port) return <p>{translate('NETWORK_TOPOLOGY.PORT_UNKNOWN')}</p>;
  const { high_speed, in_octets, out_octets } = port.interface ?? {};
  return (
    <dl>
      <Fact name={translate('NETWORK_TOPOLOGY.PORT_SPEED')}>{speedText(high_speed)}</Fact>
      <Fact name={translate('NETWORK_TOPOLOGY.TRAFFIC')}>
        {translate('NETWORK_TOPOLOGY.IN_AND_OUT', { in: in_octets ?? 0, out: out_octets ?? 0 })}
      </Fact>
    </dl>
  );
}

function speedText(megabits: number | undefined): string {
  if (!megabits) return '–';
  return megabits >= 1000 ? `${megabits / 1000} Gb/s` : `${megabits} Mb/s`;
}
