/*
 * Asks for a controller's address and login, as the first of two steps, and hands the connection's
 * id, its sites and the login on to the next one. The form's values go through keepController,
 * which creates a connection or updates one that was begun, and only then can the sites be asked
 * for by the id it returns. The login travels along so that this step can be filled in again with
 * it.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { ConnectionStep, type StepProps } from '../ConnectionStep';
import type { ControllerSite } from '../cloudConnection';
import { translate } from '../cloudControllers.texts';
import { unifiConnections } from '../connectionQuestions';
import { externalServicesApi } from '../externalServicesApi';
import { isControllerAddress } from './controllerAddress';
import { type ControllerLogin, keepController } from './keepController';

interface ControllerAnswers {
  remoteConnectionId: number;
  sites: ControllerSite[];
  /** Kept only while the steps are open. */
  login: ControllerLogin;
}

interface ControllerStepProps extends StepProps<ControllerAnswers> {
  /**
   * Only fills in the host when no login is given; a login brings its own host.
   */
  address?: string;
  login?: ControllerLogin;
  remoteConnectionId?: number;
}

export function ControllerStep({
  agentId,
  address = '',
  login = { host: address, username: '', password: '' },
  remoteConnectionId: begunId,
  show,
  onCloseClick,
}: ControllerStepProps) {
  const { values, field } = useFormValues(login);
  // The check below and the request both use the trimmed host, so spaces around a pasted address
  // neither raise a problem nor get sent.
  const host = values.host.trim();

  // When reading the sites fails, the connection has already been kept and the step stays open. A
  // second try does not have to create another: keepController looks for an INCOMPLETE connection
  // with the begun id or the same hostname and updates that one.
  async function connect() {
    // The password is left as typed, since spaces at its ends may belong to it.
    const typed = { ...values, host, username: values.username.trim() };
    const remoteConnectionId = await keepController(agentId, typed, begunId);
    const sites = await externalServicesApi.getControllerSites(agentId, remoteConnectionId);
    onCloseClick({ remoteConnectionId, sites, login: typed });
  }

  return (
    <ConnectionStep
      show={show}
      onCloseClick={onCloseClick}
      step={1}
      steps={2}
      title={translate(
        'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.UBIQUITI_UNIFI_CONTROLLER',
      )}
      submitText={translate('NEXT')}
      onSubmit={connect}
      failed="DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.NOT_CONNECTED"
      renews={[unifiConnections(agentId)]}
    >
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADDRESS')}
        hint={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.ADDRESS_HINT')}
        required
        problem={
          host && !isControllerAddress(host)
            ? translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.WRONG_ADDRESS')
            : undefined
        }
        {...field('host')}
      >
        {(control) => <Input autoFocus autoComplete="off" inputMode="url" {...control} />}
      </Field>
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.USER')}
        hint={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.USER_HINT')}
        required
        {...field('username')}
      >
        {(control) => <Input autoComplete="off" {...control} />}
      </Field>
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.PASSWORD')}
        required
        {...field('password')}
      >
        {(control) => <PasswordInput {...control} />}
      </Field>
    </ConnectionStep>
  );
}
