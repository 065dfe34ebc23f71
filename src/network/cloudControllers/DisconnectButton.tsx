/*
 * Removes one connection after a question to the user. The click opens the popup, a yes sends the
 * removal, and only a removal that worked leads to the reading of the learned devices and to the
 * message. While the request runs, the button shows that it is loading.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import type { ServiceName } from './cloudConnection';
import { translate } from './cloudControllers.texts';
import { questionOf } from './connectionQuestions';
import { externalServices } from './externalServices';
import { externalServicesApi } from './externalServicesApi';
import { readLearnedDevices } from './readLearnedDevices';

/**
 * The id is that of the connection, not of the device or the controller.
 */
interface DisconnectButtonProps {
  serviceName: ServiceName;
  agentId: number;
  connectionId: number;
  /** Which controller, where there may be several. */
  name?: string;
}

/** Asks first. Only what the service has disconnected goes from the screen. */
export function DisconnectButton({
  serviceName,
  agentId,
  connectionId,
  name = translate(externalServices[serviceName].name),
}: DisconnectButtonProps) {
  // The name given to the button, or else the name of the service, fills the texts below; this
  // object always carries the key of the service, which the address needs.
  const connection = { agentId, serviceName, remoteConnectionId: connectionId };
  const disconnect = useWrite(() => goneAnyway(externalServicesApi.removeConnection(connection)), {
    failed: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_DISCONNECTED',
    renews: [questionOf(serviceName, agentId)],
  });

  // Returns nothing to the button, which starts it with void and doesn't wait.
  async function run() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      title: translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.TITLE_QUESTION',
        { serviceName: name },
      ),
      subTitle: translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.DESCRIPTION',
        { serviceName: name },
      ),
      okText: translate('YES_DISCONNECT_IT'),
      okTestId: 'popup-disconnect-button',
      okType: 'tvx-destructive',
    });
    // The order matters: || stops at a no, so the request isn't even started then. If it was
    // started but failed, the function also ends here, and no success is announced.
    if (!isSure || !(await disconnect.run())) return;
    // Comes after the removal, since before it the service would still count the devices of this
    // connection.
    readLearnedDevices();
    inject('messageBannerListService').pushMessage({
      title: translate('SERVICE_DISCONNECTED'),
      message: translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_POPUP.SUCCESS',
        { serviceName: name },
      ),
      timeout: 8000,
    });
  }

  return (
    <Button
      type="option"
      variant="negative"
      loading={disconnect.isBusy}
      aria-label={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT_LABEL', {
        name,
      })}
      data-testid="open-disconnect-external-service-popup"
      onClick={() => void run()}
    >
      {translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.DISCONNECT')}
    </Button>
  );
}
