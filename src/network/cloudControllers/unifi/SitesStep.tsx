/*
 * Lets somebody choose which sites of a controller to connect and activates the connection with
 * them, as the last of two steps. The sites, the connection's id and the login come from
 * ControllerStep. The list of connections is only read to find a better name for the subtitle, so
 * choosing doesn't depend on it.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { ChooseSeveral } from '@/components/choosers/ChooseSeveral';
import { useLive } from '@/platform/live';
import { activateConnection } from '../activateConnection';
import { ConnectionStep, type StepProps } from '../ConnectionStep';
import type { ControllerSite } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { unifiConnections } from '../connectionQuestions';
import { controllerName } from './controllerName';
import type { ControllerLogin } from './keepController';

interface SitesStepProps extends StepProps<never> {
  /**
   * The chooser tells sites apart by name, so a name has to be unique within this list. The
   * description is only a label, and the name stands in when it is empty.
   */
  sites: ControllerSite[];
  remoteConnectionId: number;
  login: ControllerLogin;
}

export function SitesStep({
  agentId,
  sites,
  remoteConnectionId,
  login,
  show,
  onCloseClick,
}: SitesStepProps) {
  // Starts empty, and isReady stays false until at least one site is chosen.
  const [chosen, setChosen] = useState<ControllerSite[]>([]);
  const { answer: connections } = useAnswer(unifiConnections(agentId));
  const name = useLive(() => {
    const connection = connections?.find(({ id }) => id === remoteConnectionId);
    return connection ? controllerName(connection) : login.host;
  });

  async function save() {
    // Closing comes after the activation, so a rejected one leaves the step open with its choice.
    await activateConnection({
      agentId,
      serviceName: 'unifi',
      remoteConnectionId,
      configuration_data: { sites: chosen },
    });
    onCloseClick();
  }

  return (
    <ConnectionStep
      show={show}
      onCloseClick={onCloseClick}
      step={2}
      steps={2}
      title={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_SITES.TITLE')}
      subTitle={translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_SITES.SUBTITLE',
        { name },
      )}
      submitTestId="update-unifi-connection"
      cancelTestId="popup-sites-back-button"
      submitText={
        chosen.length === 0
          ? translate('NEXT')
          : translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADD_SITES', {
              amount: chosen.length,
            })
      }
      onSubmit={save}
      failed="DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_CONNECTED"
      renews={[unifiConnections(agentId)]}
      isReady={chosen.length > 0}
    >
      <ChooseSeveral
        things={sites}
        idOf={(site) => site.name}
        labelOf={(site) => site.description || site.name}
        filterPlaceholder={translate(
          'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_SITES',
        )}
        chosen={chosen}
        onChange={setChosen}
      />
    </ConnectionStep>
  );
}
