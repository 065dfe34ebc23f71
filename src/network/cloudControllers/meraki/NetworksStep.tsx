/*
 * Lets somebody choose networks of one Meraki organization and activates the connection with them,
 * as the last of three steps. The choice lives in this component until it is submitted; then it
 * goes out together with the organization's id and name, and the step closes. Nothing is handed
 * on, which is why the step's answer type is never.
 */
import { useState } from 'react';
import { ChooseSeveral } from '@/components/choosers/ChooseSeveral';
import { activateConnection } from '../activateConnection';
import { ConnectionStep, type StepProps } from '../ConnectionStep';
import type { MerakiNetwork, MerakiOrganization } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { merakiConnection } from '../connectionQuestions';

interface NetworksStepProps extends StepProps<never> {
  networks: MerakiNetwork[];
  remoteConnectionId: number;
  currentOrganization: MerakiOrganization;
}

export function NetworksStep({
  agentId,
  networks,
  remoteConnectionId,
  currentOrganization: { id, name },
  show,
  onCloseClick,
}: NetworksStepProps) {
  // Starts empty, so isReady is false and the button reads NEXT; with two networks chosen it gets
  // the text with amount 2.
  const [chosen, setChosen] = useState<MerakiNetwork[]>([]);

  async function save() {
    // Closing waits for the activation. When that rejects, onCloseClick is not reached and the
    // choice stays in state for another try. MerakiCard reads the name and the networks back from
    // this same organization object.
    await activateConnection({
      agentId,
      serviceName: 'cisco-meraki',
      remoteConnectionId,
      configuration_data: { organization: { id, name, networks: chosen } },
    });
    onCloseClick();
  }

  return (
    <ConnectionStep
      show={show}
      onCloseClick={onCloseClick}
      step={3}
      steps={3}
      title={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_NETWORKS.TITLE')}
      subTitle={translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_NETWORKS.SUBTITLE',
        { name },
      )}
      submitTestId="update-meraki-connection"
      cancelTestId="popup-network-back-button"
      submitText={
        chosen.length === 0
          ? translate('NEXT')
          : translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADD_NETWORKS', {
              amount: chosen.length,
            })
      }
      onSubmit={save}
      failed="DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_CONNECTED"
      renews={[merakiConnection(agentId)]}
      isReady={chosen.length > 0}
    >
      <ChooseSeveral
        things={networks}
        idOf={(network) => network.id}
        labelOf={(network) => network.name}
        filterPlaceholder={translate(
          'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_NETWORKS',
        )}
        chosen={chosen}
        onChange={setChosen}
      />
    </ConnectionStep>
  );
}
