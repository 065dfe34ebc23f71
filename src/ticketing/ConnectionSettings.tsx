/*
 * Edits a connection that is already stored: credentials, choices, switches and the system's own
 * fields. The draft belongs to the caller, so it outlives this form. Saving goes through
 * keepConnection; if the credentials are new and the system has choices that depend on them, the
 * form closes with answers from which the set-up can go on. Otherwise it reports success.
 */
import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { isSilence } from '@/api/failure';
import { Button } from '@/kit/Button';
import { Form } from '@/kit/form/Form';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { ChoiceLine } from './ChoiceLine';
import { CredentialFields } from './CredentialFields';
import type { SetupAnswers } from './CredentialsStep';
import { hasNewCredentials, secretsToRepeat, sentForm } from './connectionForm';
import { keepConnection, showingLoader } from './keepConnection';
import { removeTicketSystem } from './removeTicketSystem';
import { SwitchLine } from './SwitchLine';
import { translate } from './ticketing.texts';
import { isChoice, type TicketSystem } from './ticketSystem';
import type { ConnectionForm } from './useConnectionForm';
import { useConnectionRefusals } from './useConnectionRefusals';

interface ConnectionSettingsProps {
  system: TicketSystem;
  channel: CommunicationChannel;
  draft: ConnectionForm;
  /** With new credentials, for which the choices have to be made anew. */
  onCloseClick(renewed?: SetupAnswers): void;
}

/** How a ticket system is connected. Nothing is sent before "Save". */
export function ConnectionSettings({
  system,
  channel,
  draft,
  onCloseClick,
}: ConnectionSettingsProps) {
  // opened is what the changes are measured against, form is what is shown now, and theirs feeds
  // the notes beside the fields.
  const { opened, form, unsure, setUnsure, change, catchUp, theirs } = draft;
  const { refusals, explains, forget } = useConnectionRefusals(system);
  const isRenewed = hasNewCredentials(system, opened, form);
  const { OwnFields, rules = [] } = system;
  // Both are needed: a system without chosenAnew keeps its choices even with new credentials.
  const choosesAnew = isRenewed && system.chosenAnew !== undefined;

  async function save() {
    // Refusals of the last attempt would otherwise still stand beside the fields during the next
    // one.
    forget();
    // Until this has succeeded, nothing below runs. When the service disputes the save, catchUp is
    // handed over to deal with it.
    await showingLoader(
      translate(
        'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ENDPOINT_POPUP.UPDATING_CONTACT_CHANNEL',
      ),
      () =>
        keepConnection({
          system,
          channelId: channel.id,
          opened,
          form,
          unsure,
          onDisputed: catchUp,
        }).catch((error) => {
          // The form is remembered as unsure and goes along with the next attempt. The error is
          // thrown on in any case, or the form would take the save for a success.
          if (isSilence(error)) setUnsure(form);
          throw error;
        }),
    );
    if (choosesAnew) {
      // The form as it was sent serves both as the new starting point and as the current form, so
      // the next steps begin without differences between the two.
      const sent = sentForm(system, opened, form);
      // Taken from the form itself rather than from what was sent, for the steps that have to send
      // them once more.
      const secrets = secretsToRepeat(system, form);
      // Leaves before the success message, because the choices are still to be made.
      return onCloseClick({ channelId: channel.id, opened: sent, form: sent, secrets });
    }
    inject('globalLoaderService').showSuccess(translate('OPERATION_DONE'));
  }

  async function remove() {
    // Closes only if the removal went through; otherwise the settings stay open.
    if (await removeTicketSystem(system, channel)) onCloseClick();
  }

  // With choices to be made anew, the choice lines and own fields give way to a note, while the
  // switches stay. Of one choice and one switch among the rules, only the switch is then left.
  return (
    <Form
      onCancel={() => onCloseClick()}
      onSaved={() => onCloseClick()}
      submitText={translate('KIT.SAVE')}
      onSubmit={save}
      failed="TICKETING.NOT_SAVED"
      renews={[contactChannels]}
      explains={explains}
      remove={
        <Button
          variant="negative"
          leftIcon={<SvgIcon iconName="delete" size={2} />}
          onClick={() => void remove()}
        >
          {translate('TICKETING.REMOVE')}
        </Button>
      }
    >
      <CredentialFields
        system={system}
        connection={form}
        onChange={change}
        isStored
        refusals={refusals}
        theirs={theirs}
      />
      {choosesAnew && (
        <p>{translate('TICKETING.ACCOUNT_CHANGED', { name: translate(system.label) })}</p>
      )}
      {rules.map((rule) =>
        isChoice(rule) ? (
          !choosesAnew && (
            <ChoiceLine
              key={rule.label}
              system={system}
              choice={rule}
              connection={form}
              onChange={change}
              theirs={theirs}
            />
          )
        ) : (
          <SwitchLine key={rule.name} of={rule} connection={form} onChange={change} />
        ),
      )}
      {OwnFields && !choosesAnew && (
        <OwnFields system={system} connection={form} onChange={change} />
      )}
    </Form>
  );
}
