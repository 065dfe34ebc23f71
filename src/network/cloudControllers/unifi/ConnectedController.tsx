/*
 * Shows one connected controller as a list item, with its name, its sites and a way to disconnect
 * it. The name is worked out once and shared by the heading, the button and the banner.
 */
import { useLive } from '@/platform/live';
import type { UnifiConnection } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { DisconnectButton } from '../DisconnectButton';
import { FailingServiceBanner } from '../FailingServiceBanner';
import { FieldsList } from '../FieldsList';
import { controllerName } from './controllerName';

interface ConnectedControllerProps {
  agentId: number;
  connection: UnifiConnection;
}

export function ConnectedController({ agentId, connection }: ConnectedControllerProps) {
  // The name may come from deviceService, which can change while the props stay the same; hence
  // useLive instead of a plain call.
  const name = useLive(() => controllerName(connection));
  const sites = connection.configuration_data?.sites;
  return (
    <li className="tvx-cloud-controller" data-testid="unifi-controllers">
      <header>
        <b>{name}</b>
        <DisconnectButton
          serviceName="unifi"
          agentId={agentId}
          connectionId={connection.id}
          name={name}
        />
      </header>
      <FailingServiceBanner
        serviceName="unifi"
        agentId={agentId}
        connection={connection}
        controllerName={name}
      />
      {sites && <FieldsList label={translate('SITES')} fields={sites} fieldType="site" />}
    </li>
  );
}
