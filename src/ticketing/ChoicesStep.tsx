/*
 * Puts all choices of a ticket system, and its own fields if it has any, on one page of the
 * set-up. Every line changes the same local values, and nothing goes out before the submit. Then
 * finishSetup gets these values together with what was opened and the secrets to send again, and
 * its result closes the step.
 */
import { useState } from 'react';
import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { FormPopup } from '@/kit/form/FormPopup';
import { ChoiceLine } from './ChoiceLine';
import type { StepProps } from './CredentialsStep';
import { finishSetup } from './finishSetup';
import { guideOf } from './guideOf';
import { translate } from './ticketing.texts';
import { choicesOf } from './ticketSystem';

/** For many choices that don't depend on one another, and for fields of the ticket system's own. */
export function ChoicesStep({
  system,
  channelId,
  opened = {},
  form = opened,
  secrets,
  show,
  onCloseClick,
}: StepProps) {
  // The form only gives the first values; a later change of the prop doesn't overwrite what was
  // chosen here.
  const [values, setValues] = useState(form);
  // Merges into the latest values rather than those of the last render, so two changes in a row
  // don't undo each other.
  const change = (members: object) => setValues((before) => ({ ...before, ...members }));
  const { OwnFields } = system;
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      onBack={() => onCloseClick('BACK')}
      title={translate('TICKETING.TICKETS_CARRY', { name: translate(system.label) })}
      userGuideLink={guideOf(system)}
      submitText={translate('TICKETING.CONNECT')}
      onSubmit={async () =>
        onCloseClick(await finishSetup({ system, channelId, opened, form: values, secrets }))
      }
      // Fields that nobody has seen can't be complete.
      {...(system.needsOwnFields && { isReady: values.custom_fields !== undefined })}
      failed="TICKETING.NOT_SAVED"
      renews={[contactChannels]}
    >
      {choicesOf(system).map((choice) => (
        <ChoiceLine
          key={choice.label}
          system={system}
          choice={choice}
          connection={values}
          onChange={change}
        />
      ))}
      {OwnFields && <OwnFields system={system} connection={values} onChange={change} />}
    </FormPopup>
  );
}
