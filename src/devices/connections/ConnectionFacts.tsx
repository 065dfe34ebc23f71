import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { useDevice } from '../detail/DeviceHost';
import { Fact } from '../detail/Fact';
import { translate } from './connections.texts';
import type { Connection } from './deviceConnections';
import { readConnections } from './readConnections';
import './ConnectionFacts.css';

const names = {
  network: 'DEVICE.DETAILS.CONNECTED_TO',
  power: 'DEVICE.DETAILS.POWERED_BY',
  control: 'DEVICE.DETAILS.CONTROLLED_BY',
} as const;

/** What a device hangs on, among its facts: each leads on to where the fault may be. */
export function ConnectionFacts() {
  const connections = useDevice(readConnections);
  return connections?.map((connection) => {
    const { kind, host, outletId, port } = connection;
    return (
      <Fact key={`${kind} ${host.id} ${outletId}`} name={translate(names[kind])}>
        <span className="tvx-connection">
          <StateLink {...linkTo(connection)}>
            {[host.name, port].filter(Boolean).join(', ')}
          </StateLink>
          <State {...connection} />
        </span>
      </Fact>
    );
  });
}

/** To the ports or outlets of the host; one that is down tells first what is wrong with it. */
function linkTo({ kind, host, outletId, port, isPoe, radio }: Connection) {
  const { to, params } = deviceLink(host);
  if (host.isDown || !port || radio || kind === 'control') return { to, params };
  const isPort = kind === 'network' || isPoe;
  return {
    to,
    params: { ...params, ...(isPort ? { tab: 'interfaces', port: outletId } : { tab: 'config' }) },
  };
}

/** What is particular about the way in; most have nothing. */
function State({ host, isOn, radio, traffic, consumption }: Connection) {
  if (host.isDown) {
    return <strong>{translate('DEVICE.DETAILS.HOST_OFFLINE')}</strong>;
  }
  if (isOn === false) return <strong>{translate('DEVICE.DETAILS.PORT_OFF')}</strong>;
  const details = [
    radio && translate('DEVICE.DETAILS.CHANNEL', { ...radio }),
    // A bare number doesn't say what it counts.
    typeof traffic === 'string' && traffic,
    consumption && translate('DEVICE.DETAILS.CONSUMPTION', { watts: consumption.toFixed(1) }),
  ].filter(Boolean);
  return details.length > 0 && <small>{details.join(' · ')}</small>;
}
