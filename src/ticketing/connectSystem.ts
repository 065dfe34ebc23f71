import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { tellNewChannel } from '@/alerts/channels/tellNewChannel';
import { write } from '@/api/write';
import { componentFlows, type FlowStep } from '@/components/componentFlows';
import { changedFields } from '@/kit/form/changedFields';
import type { usePopupManager } from '@/kit/layers/PopupProvider';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { ChoiceStep } from './ChoiceStep';
import { ChoicesStep } from './ChoicesStep';
import { CredentialsStep, type SetupAnswers } from './CredentialsStep';
import { toForm, withoutChoices } from './connectionForm';
import { isUnfinished } from './isUnfinished';
import { keepConnection } from './keepConnection';
import { SettingsWindow } from './SettingsWindow';
import { translate } from './ticketing.texts';
import { type Connection, choicesOf, isMissing, type TicketSystem } from './ticketSystem';

type Manager = Pick<ReturnType<typeof usePopupManager>, 'open'>;

/** What somebody wants who presses on a ticket system: to connect it, to go on with that, or to change it. */
export async function openTicketSystem(
  manager: Manager,
  system: TicketSystem,
  channel?: CommunicationChannel,
): Promise<void> {
  if (!channel) return connectSystem(manager, system);
  if (isUnfinished(channel)) {
    const begun = { channelId: channel.id, ...bothForms(system, channel.connection) };
    // Without choices that are missing it is the credentials that no longer hold.
    const isBegun = channel.connection?.status === 'INCOMPLETE';
    return connectSystem(manager, system, begun, isBegun ? 1 : 0);
  }
  const { onCloseClick } = manager.open(SettingsWindow, { system, channel });
  const renewed = await onCloseClick();
  // The choices belonged to the former account.
  if (renewed && (await runSetup(manager, system, renewed, 1))) tellDone();
}

const tellDone = () => inject('globalLoaderService').showSuccess(translate('OPERATION_DONE'));

const bothForms = (system: TicketSystem, stored?: Connection) => {
  const form = toForm(system, stored);
  return { opened: form, form };
};

/** Connects one that has opened no tickets so far. */
async function connectSystem(
  manager: Manager,
  system: TicketSystem,
  begun?: SetupAnswers,
  firstStep?: number,
): Promise<void> {
  if (!(await runSetup(manager, system, begun, firstStep))) return;
  tellDone();
  track('SHARED_ALERT_CREATE_CONTACT_CHANNEL', {
    contact_channel: system.countedAs ?? system.name,
  });
  tellNewChannel();
}

/** Resolves with whether all steps were taken. */
async function runSetup(
  manager: Manager,
  system: TicketSystem,
  begun: SetupAnswers = {},
  firstStep = 0,
): Promise<boolean> {
  const steps = stepsOf(system);
  const start = { index: Math.min(firstStep, steps.length - 1), answers: { ...begun } };
  const answers: SetupAnswers = await componentFlows(manager, steps, start);
  if (!answers.isDone) await keepSwitches(system, answers);
  return answers.isDone === true;
}

/** Some are sent only with the choices: whoever goes on later finds them as they were set. */
async function keepSwitches(
  system: TicketSystem,
  { channelId, opened, form }: SetupAnswers,
): Promise<void> {
  if (channelId === undefined || !opened || !form) return;
  const next = { ...opened, ...withoutChoices(system, form) };
  if (Object.keys(changedFields(opened, next)).length === 0) return;
  await write(() => keepConnection({ system, channelId, opened, form: next }), {
    failed: 'TICKETING.NOT_SAVED',
    renews: [contactChannels],
  });
}

export function stepsOf(system: TicketSystem): FlowStep[] {
  const needed = choicesOf(system).filter(({ isNeeded }) => isNeeded);
  const further: FlowStep[] =
    system.asksTogether || system.needsOwnFields
      ? [{ Component: ChoicesStep, props: { system } }]
      : needed.map((choice, index) => ({
          Component: ChoiceStep,
          props: { system, choice, later: needed.slice(index + 1) },
          isNeeded: ({ form }) => index === 0 || isMissing(choice, form as Connection),
        }));
  const isOnly = further.length === 0;
  return [{ Component: CredentialsStep, props: { system, isOnly } }, ...further];
}
