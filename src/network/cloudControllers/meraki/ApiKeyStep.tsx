/*
 * Asks for the Meraki API key, the first of three steps. On submit the key is kept with the
 * connection, the organizations are read with it, and both results go to the next step through
 * onCloseClick. The key travels along in the answers and can come back as a prop, so the field can
 * be filled again.
 */
import { useAnswer } from '@/api/useAnswer';
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { useFormValues } from '@/kit/form/useFormValues';
import { ConnectionStep, type StepProps } from '../ConnectionStep';
import type { MerakiOrganization } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { merakiConnection } from '../connectionQuestions';
import { externalServicesApi } from '../externalServicesApi';
import { keepApiKey } from './keepApiKey';

interface KeyAnswers {
  organizations: MerakiOrganization[];
  remoteConnectionId: number;
  /** Kept only while the steps are open. */
  currentApiKey: string;
}

interface ApiKeyStepProps extends StepProps<KeyAnswers> {
  currentApiKey?: string;
}

export function ApiKeyStep({ agentId, currentApiKey = '', show, onCloseClick }: ApiKeyStepProps) {
  const { values, field } = useFormValues({ apiKey: currentApiKey });
  // No connection, or no answer yet, counts as not begun.
  const isBegun = useAnswer(merakiConnection(agentId)).answer?.status === 'INCOMPLETE';
  // The service never tells a stored key, so the field stays empty, isn't required and shows
  // another hint. A key still at hand from these steps is filled in instead.
  const isStored = isBegun && !currentApiKey;

  async function connect() {
    const apiKey = values.apiKey.trim();
    // The last argument says whether the key is the one from before. The trimmed text is compared,
    // so a space added at the end doesn't count as a change.
    const remoteConnectionId = await keepApiKey(agentId, apiKey, apiKey === currentApiKey);
    // Must wait for the line above: this request carries no key, so the service has to know it
    // already.
    const organizations = await externalServicesApi.getOrganizations(agentId);
    // Reached only when both requests worked; the key goes on trimmed, ready for the next
    // comparison.
    onCloseClick({ organizations, remoteConnectionId, currentApiKey: apiKey });
  }

  return (
    <ConnectionStep
      show={show}
      onCloseClick={onCloseClick}
      step={1}
      steps={3}
      title={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CISCO_MERAKI_CLOUD')}
      submitText={translate('NEXT')}
      onSubmit={connect}
      failed="DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_CONNECTED"
      renews={[merakiConnection(agentId)]}
    >
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY')}
        hint={translate(
          isStored
            ? 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY_STORED'
            : 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.API_KEY_HINT',
        )}
        required={!isStored}
        {...field('apiKey')}
      >
        {(control) => <PasswordInput autoFocus isStored={isStored} {...control} />}
      </Field>
    </ConnectionStep>
  );
}
