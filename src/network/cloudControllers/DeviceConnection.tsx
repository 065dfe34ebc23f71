/*
 * Shows on a controller's own page whether its connection works, with a button that fits:
 * disconnect when there is one, connect when there is none. The device tells which service it
 * belongs to, that service is asked for the connections of the site, and the one that fits the
 * device is picked from the answer. Without a device or a known service nothing is drawn.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice } from '@/devices/detail/DeviceHost';
import { Badge } from '@/kit/Badge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ConnectionButton } from './ConnectionButton';
import { type ConnectionStatus, failingStatuses } from './cloudConnection';
import { translate as translateLabel } from './cloudControllers.labels.texts';
import { translate } from './cloudControllers.texts';
import { merakiConnection, unifiConnections } from './connectionQuestions';
import { DisconnectButton } from './DisconnectButton';
import { externalServices } from './externalServices';
import { serviceOfDevice } from './serviceOfDevice';

/** On the device that is a cloud controller: whether the service learns what it manages. */
export function DeviceConnection() {
  const device = useDevice((device) => ({
    id: device.id,
    agentId: device.agent_id,
    address: device.ip,
    serviceName: serviceOfDevice(device),
  }));
  // The fallbacks let the hooks below run before the device is known, as React needs them in the
  // same order on each render. The 0 isn't asked about, because without a device there is no
  // service name either.
  const { agentId = 0, serviceName } = device ?? {};
  const meraki = useAnswer(serviceName === 'cisco-meraki' ? merakiConnection(agentId) : undefined);
  const unifi = useAnswer(serviceName === 'unifi' ? unifiConnections(agentId) : undefined);
  if (!device || !serviceName) return null;

  const reply = serviceName === 'unifi' ? unifi : meraki;
  // A Meraki connection that was only begun counts as none, so the connect button is offered
  // again.
  const account = meraki.answer?.status === 'INCOMPLETE' ? undefined : meraki.answer;
  // A site may have several UniFi controllers, so only the one with this device's id counts.
  const connection = unifi.answer?.find(({ device_id }) => device_id === device.id) ?? account;
  // Null is an answer too: no connection. Until an answer or a failure is there, no button shows,
  // so nobody is invited to connect what is already connected.
  const isKnown = reply.answer !== undefined || reply.hasFailed;
  return (
    <TitledCard
      title={translateLabel('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE')}
      hint={translate(externalServices[serviceName].name)}
      data-testid="external-service-banner"
      actions={
        connection ? (
          <DisconnectButton {...{ serviceName, agentId }} connectionId={connection.id} />
        ) : (
          isKnown && <ConnectionButton {...{ serviceName, agentId }} address={device.address} />
        )
      }
    >
      <Loaded<unknown> reply={reply}>
        {() => connection && <StatusWord status={connection.status} />}
      </Loaded>
    </TitledCard>
  );
}

/** One that was only begun is neither connected nor broken. */
function StatusWord({ status }: { status: ConnectionStatus }) {
  if (status === 'INCOMPLETE') return null;
  const isFailing = failingStatuses.includes(status);
  return (
    <div>
      <Badge variant={isFailing ? 'negative' : 'success'}>
        {translate(
          isFailing
            ? 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_CONNECTION'
            : 'CONNECTED',
        )}
      </Badge>
    </div>
  );
}
