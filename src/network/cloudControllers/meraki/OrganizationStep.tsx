/*
 * Lets somebody choose a Meraki organization and reads its networks before going on, as the second
 * of three steps. The networks and the organization are handed over together through onCloseClick,
 * in the form that NetworksStep takes as props. An organization without networks does not lead on:
 * an alert is shown and the step stays open.
 */
import { useState } from 'react';
import { ChooseOne } from '@/components/choosers/ChooseOne';
import { inject } from '@/platform/injector';
import { ConnectionStep, type StepProps } from '../ConnectionStep';
import type { MerakiNetwork, MerakiOrganization } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { externalServicesApi } from '../externalServicesApi';

interface OrganizationAnswers {
  networks: MerakiNetwork[];
  currentOrganization: MerakiOrganization;
}

interface OrganizationStepProps extends StepProps<OrganizationAnswers> {
  organizations: MerakiOrganization[];
  /** The one that was chosen before somebody came back. */
  currentOrganization?: MerakiOrganization;
}

export function OrganizationStep({
  agentId,
  organizations,
  currentOrganization,
  show,
  onCloseClick,
}: OrganizationStepProps) {
  const [only, ...others] = organizations;
  // A single organization is chosen beforehand. With several, the earlier choice is taken up
  // again, or nothing is chosen when there was none; an empty list gives undefined too. This only
  // sets the first value: later props don't change the choice.
  const [chosenId, setChosenId] = useState(
    others.length === 0 ? only?.id : currentOrganization?.id,
  );
  // Looked up by id, because an organization chosen earlier may be another object than the one in
  // this list. An id that the list lacks gives undefined, and isReady stays false.
  const chosen = organizations.find(({ id }) => id === chosenId);

  async function readNetworks() {
    if (!chosen) return;
    const networks = await externalServicesApi.getNetworksList(agentId, chosen.id);
    // Returning here keeps the alert below for an empty list only. The alert isn't awaited, so the
    // submit ends without waiting for it to be closed.
    if (networks.length > 0) return onCloseClick({ networks, currentOrganization: chosen });
    void inject('tvxPopup').alert({
      forceOpening: true,
      title: translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_ORGANIZATION_TITLE'),
      subTitle: translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NO_ORGANIZATION_MESSAGE',
      ),
    });
  }

  return (
    <ConnectionStep
      show={show}
      onCloseClick={onCloseClick}
      step={2}
      steps={3}
      title={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.SELECT_ORGANIZATION')}
      submitTestId="popup-organizations-next-button"
      cancelTestId="popup-organizations-back-button"
      submitText={translate('NEXT')}
      onSubmit={readNetworks}
      failed="DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_POPUP.UNKNOWN_ERROR"
      isReady={chosen !== undefined}
    >
      <ChooseOne
        things={organizations}
        idOf={({ id }) => String(id)}
        labelOf={({ name }) => name}
        filterPlaceholder={translate(
          'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.FILTER_ORGANIZATION',
        )}
        chosen={chosen}
        onChange={(organization) => setChosenId(organization?.id)}
      />
    </ConnectionStep>
  );
}
