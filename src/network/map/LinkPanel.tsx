/*
 * Tells about one link: its kind, whether it is up, the devices at both ends and the figures of a
 * port. The link is read live by its id, while the ports come as a separate answer asked for by
 * the ids of both devices. The device names therefore do not wait for the ports, which are filled
 * in when that answer arrives.
 */
import { useAnswer } from '@/api/useAnswer';
import { deviceLink } from '@/components/deviceLink';
import { Loaded } from '@/components/Loaded';
import { StateLink } from '@/components/StateLink';
import { Fact } from '@/devices/detail/Fact';
import { megabits } from '@/devices/interfaces/portState';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import { Badge } from '@/kit/Badge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Placeholder } from '@/kit/Placeholder';
import { linkSpeed } from '@/kit/values/linkSpeed';
import { useLive } from '@/platform/live';
import { LegendElement } from './MapLegend';
import { translate } from './map.texts';
import { type LinkEnd, linkPorts, readLink } from './readLink';
import { networkRevision } from './readNetwork';
import './MapPanel.css';

/** What a link joins, and how; by its id on the map. */
export function LinkPanel({ link: id }: { link: string }) {
  // The second function joins the network's revision with the id, so that another link counts as a
  // change just as a changed network does.
  const link = useLive(
    () => readLink(id),
    () => [...networkRevision(), id],
  );
  // Stands before the early return because hooks must run in the same order on each render.
  // Without a link it is given the empty value instead of a question.
  const ports = useAnswer(link && linkPorts(link.from.id, link.to.id));
  if (!link) {
    // An id containing "cluster" is taken for a link to a folded group, which gets its own title
    // and hint; any other unreadable id is reported as a link that is gone.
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
            <End device={link.from} port={ports.answer?.from} />
          </Fact>
          <Fact name={translate('NETWORK_TOPOLOGY.TO')}>
            <End device={link.to} port={ports.answer?.to} />
          </Fact>
        </dl>
        <Loaded reply={ports}>{({ from, to }) => <PortFacts port={from ?? to} />}</Loaded>
      </TitledCard>
    </div>
  );
}

/** "Core switch, port 13". */
function End({ device, port }: { device: LinkEnd; port: DevicePort | null | undefined }) {
  // A name that starts with a digit is set into the port text, so "13" reads "port 13", while
  // "eth0" stands as it is. Without a name just the device link is shown.
  const name = port?.computed_name;
  return (
    <span>
      <StateLink {...deviceLink(device)}>{device.name}</StateLink>
      {name && `, ${/^\d/.test(name) ? translate('NETWORK_TOPOLOGY.PORT', { name }) : name}`}
    </span>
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

/**
 * Receives the port at the from end, or the one at the to end if the first is null, so the figures
 * describe a single end. With neither, a sentence takes their place.
 */
function PortFacts({ port }: { port: DevicePort | null }) {
  if (!port) return <p>{translate('NETWORK_TOPOLOGY.PORT_UNKNOWN')}</p>;
  // The empty object stands in for a port without an interface: its figures are then undefined and
  // appear as dashes.
  const { high_speed, in_octets, out_octets } = port.interface ?? {};
  return (
    <dl>
      <Fact name={translate('NETWORK_TOPOLOGY.PORT_SPEED')}>
        {high_speed ? linkSpeed(high_speed) : '–'}
      </Fact>
      <Fact name={translate('NETWORK_TOPOLOGY.TRAFFIC')}>
        {translate('NETWORK_TOPOLOGY.IN_AND_OUT', {
          in: traffic(in_octets),
          out: traffic(out_octets),
        })}
      </Fact>
    </dl>
  );
}

/**
 * Compares with null loosely, which covers undefined too; a count of 0 is still converted and
 * shown as a figure, not as a dash.
 */
const traffic = (octets: number | null | undefined) =>
  octets == null ? '–' : `${megabits(octets).toFixed(2)} Mb/s`;
