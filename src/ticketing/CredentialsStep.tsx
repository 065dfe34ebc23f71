import { useState } from 'react';
import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { FormPopup } from '@/kit/form/FormPopup';
import { track } from '@/platform/track';
import { CredentialFields } from './CredentialFields';
import {
  secretsToRepeat,
  sentForm,
  toForm,
  toNewConnection,
  withoutChosenAnew,
} from './connectionForm';
import { guideOf } from './guideOf';
import { keepConnection, showingLoader } from './keepConnection';
import { SwitchLine } from './SwitchLine';
import { translate } from './ticketing.texts';
import { type Connection, isChoice, type TicketSystem } from './ticketSystem';
import { useConnectionRefusals } from './useConnectionRefusals';

/** What the steps of a set-up tell one another. What was typed as a secret is gone once it is sent. */
export interface SetupAnswers {
  channelId?: number;
  /** As the service knows it. */
  opened?: Connection;
  /** With what was chosen since. */
  form?: Connection;
  /** Those that are sent once more at the end. */
  secrets?: Connection;
  isDone?: boolean;
}

export interface StepProps extends SetupAnswers {
  system: TicketSystem;
  show: boolean;
  onCloseClick(answers?: SetupAnswers | 'BACK'): void;
}

/** The first step; for many ticket systems the only one. */
export function CredentialsStep({
  system,
  channelId,
  opened = toForm(system),
  form: begun = opened,
  secrets,
  isOnly,
  show,
  onCloseClick,
}: StepProps & { isOnly: boolean }) {
  // Whoever comes back from a choice finds the switches as they were left; the choice is made anew.
  const [form, setForm] = useState(() => ({ ...opened, ...withoutChosenAnew(system, begun) }));
  const { refusals, explains, forget } = useConnectionRefusals(system);
  const change = (members: Connection) => setForm((before) => ({ ...before, ...members }));

  async function connect() {
    forget();
    const id = await showingLoader(
      translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTING', {
        ticketingSystem: system.name,
      }),
      () => keepConnection({ system, channelId, opened, form }),
    );
    if (channelId === undefined && system.isCountedTwice) {
      track('SHARED_ALERT_CREATE_CONTACT_CHANNEL', { contact_channel: system.name });
    }
    const sent = sentForm(system, opened, form);
    const known = channelId === undefined ? toForm(system, toNewConnection(system, sent)) : sent;
    onCloseClick({
      channelId: id,
      opened: known,
      form: sent,
      isDone: isOnly,
      secrets: { ...secrets, ...secretsToRepeat(system, form) },
    });
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate(system.connectTitle)}
      userGuideLink={guideOf(system)}
      submitText={translate(isOnly ? 'TICKETING.CONNECT' : 'TICKETING.NEXT')}
      onSubmit={connect}
      failed="TICKETING.NOT_CONNECTED"
      renews={[contactChannels]}
      explains={explains}
    >
      <CredentialFields
        system={system}
        connection={form}
        onChange={change}
        isStored={channelId !== undefined}
        refusals={refusals}
      />
      {system.rules?.map(
        (rule) =>
          !isChoice(rule) && (
            <SwitchLine key={rule.name} of={rule} connection={form} onChange={change} />
          ),
      )}
    </FormPopup>
  );
}
