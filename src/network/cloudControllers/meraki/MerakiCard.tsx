/*
 * Shows a site's Meraki connection and offers the action that fits it: disconnecting once the
 * connection is past INCOMPLETE, connecting otherwise. The buttons and the body are drawn from the
 * same reply, so they agree with each other.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { ConnectionButton } from '../ConnectionButton';
import type { MerakiConnection } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { merakiConnection } from '../connectionQuestions';
import { DisconnectButton } from '../DisconnectButton';
import { FailingServiceBanner } from '../FailingServiceBanner';
import { FieldsList } from '../FieldsList';
import { ServiceCard } from '../ServiceCard';

const serviceName = 'cisco-meraki';

/** The one account that a site may be connected with. */
export function MerakiCard({ agentId }: { agentId: number }) {
  const reply = useAnswer(merakiConnection(agentId));
  const { answer } = reply;
  // An INCOMPLETE connection counts as none here: the card goes on offering to connect, and shows
  // no account.
  const connection = answer && answer.status !== 'INCOMPLETE' ? answer : undefined;
  // No button is drawn until the reply has an answer or has failed; otherwise a connected site
  // would offer to connect while it loads.
  const isKnown = answer !== undefined || reply.hasFailed;
  return (
    <ServiceCard
      serviceName={serviceName}
      actions={
        connection ? (
          <DisconnectButton {...{ serviceName, agentId }} connectionId={connection.id} />
        ) : (
          isKnown && <ConnectionButton {...{ serviceName, agentId }} />
        )
      }
    >
      <Loaded reply={reply}>
        {() => connection && <ConnectedAccount agentId={agentId} connection={connection} />}
      </Loaded>
    </ServiceCard>
  );
}

interface ConnectedAccountProps {
  agentId: number;
  connection: MerakiConnection;
}

function ConnectedAccount({ agentId, connection }: ConnectedAccountProps) {
  // Either part of the configuration may be undefined. Then there is no name, the networks are an
  // empty list, and only the banner is rendered.
  const { name, networks = [] } = connection.configuration_data?.organization ?? {};
  return (
    <>
      <FailingServiceBanner {...{ serviceName, agentId, connection }} />
      {name && (
        <div className="tvx-cloud-fields">
          <small data-testid="organization-name-label">{translate('ORGANIZATIONS')}</small>
          <b data-testid="organization-name">{name}</b>
        </div>
      )}
      {networks.length > 0 && (
        <FieldsList label={translate('NETWORKS')} fields={networks} fieldType="network" />
      )}
    </>
  );
}
