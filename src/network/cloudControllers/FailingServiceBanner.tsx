/*
 * Tells why a connection fails and offers another try where that can help. The status decides
 * everything: one that isn't failing draws nothing, DISABLED brings the retry button, and
 * UNAUTHENTICATED brings only the explanation. A retry writes the status ACTIVE and renews the
 * question about the service, so the banner follows the new answer. The bare import loads the SNMP
 * texts, as the title for a refused login carries an SNMP key.
 */
import '@/devices/snmp/snmp.texts';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { type ConnectionStatus, failingStatuses, type ServiceName } from './cloudConnection';
import { translate } from './cloudControllers.texts';
import { questionOf } from './connectionQuestions';
import { externalServices } from './externalServices';
import { externalServicesApi } from './externalServicesApi';

interface FailingServiceBannerProps {
  serviceName: ServiceName;
  agentId: number;
  connection: { id: number; status: ConnectionStatus };
  controllerName?: string;
}

/** Why nothing comes from a cloud controller any more. Another try helps unless the login is refused. */
export function FailingServiceBanner({
  serviceName,
  agentId,
  connection: { id, status },
  controllerName,
}: FailingServiceBannerProps) {
  // Sends only the status, without the chosen networks or sites. The hook stands above the early
  // return because React needs it on each render, also when no banner is drawn.
  const retry = useWrite(
    () =>
      externalServicesApi.updateConnection({
        agentId,
        serviceName,
        remoteConnectionId: id,
        payload: { status: 'ACTIVE' },
      }),
    {
      failed: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_RETRIED',
      renews: [questionOf(serviceName, agentId)],
    },
  );
  if (!failingStatuses.includes(status)) return null;
  // Only the two failing statuses get this far, so whatever isn't DISABLED is UNAUTHENTICATED.
  const mayRetry = status === 'DISABLED';
  // The messages prefer the controller's name and fall back to that of the service when it is
  // missing or empty.
  const names = { serviceName: translate(externalServices[serviceName].name), controllerName };
  return (
    <MessageBanner
      variant="negative"
      width="100%"
      titleIconName="alert"
      titleText={translate(
        mayRetry
          ? 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_CONNECTION'
          : 'SNMP_CREDENTIAL_MANAGER.AUTHENTICATION_ERROR',
      )}
      description={translate(
        mayRetry
          ? 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECTION_FAILED_MESSAGE_DISABLED'
          : 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECTION_FAILED_MESSAGE_UNAUTHENTICATED',
        names,
      )}
      descriptionTextThreshold={500}
    >
      {mayRetry && (
        <Button
          type="option"
          loading={retry.isBusy}
          data-testid="retry-now-button"
          onClick={() => void retry.run()}
        >
          {translate('RETRY_NOW')}
        </Button>
      )}
    </MessageBanner>
  );
}
