/*
 * Lists a site's connected controllers, one ConnectedController for each. The connect button
 * stands outside Loaded, so unlike the list it doesn't depend on the reply.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { ConnectionButton } from '../ConnectionButton';
import { unifiConnections } from '../connectionQuestions';
import { ServiceCard } from '../ServiceCard';
import { ConnectedController } from './ConnectedController';

/** The controllers that a site is connected with; there is always room for another one. */
export function UnifiCard({ agentId }: { agentId: number }) {
  const reply = useAnswer(unifiConnections(agentId));
  return (
    <ServiceCard
      serviceName="unifi"
      actions={<ConnectionButton serviceName="unifi" agentId={agentId} />}
    >
      <Loaded reply={reply}>
        {(connections) => {
          // Connections that were begun but not activated are left out: of one INCOMPLETE and two
          // others, two are listed.
          const complete = connections.filter(({ status }) => status !== 'INCOMPLETE');
          // Keeps an empty list element out of the page.
          if (complete.length === 0) return null;
          return (
            <ul>
              {complete.map((connection) => (
                <ConnectedController
                  key={connection.id}
                  agentId={agentId}
                  connection={connection}
                />
              ))}
            </ul>
          );
        }}
      </Loaded>
    </ServiceCard>
  );
}
