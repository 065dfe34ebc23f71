/*
 * Leads somebody through connecting a ticket system, from the press on it to the last step.
 * openTicketSystem decides by the listed channel: none starts a new connection, an unfinished one
 * is continued, and a finished one opens its settings, after which the choices may have to be made
 * anew. All the ways that need steps go through runSetup, which builds them with stepsOf and
 * carries one set of answers from step to step. When the steps are left early, the settings made
 * so far are saved if the channel exists already.
 */
import { contactChannels } from '@/alerts/channels/channelsQuestion';
import { tellNewChannel } from '@/alerts/channels/tellNewChannel';
import { DeletedMeanwhile } from '@/api/meanwhile';
import { write } from '@/api/write';
import { componentFlows, type FlowStep } from '@/components/componentFlows';
import { changedFields } from '@/kit/form/changedFields';
import type { usePopupManager } from '@/kit/layers/PopupProvider';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { track } from '@/platform/track';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { ChoiceStep } from './ChoiceStep';
import { ChoicesStep } from './ChoicesStep';
import { CredentialsStep, type SetupAnswers } from './CredentialsStep';
import { toForm, withoutChosenAnew } from './connectionForm';
import { isUnfinished } from './isUnfinished';
import { keepConnection } from './keepConnection';
import { leadToTicketSystem } from './leadToTicketSystem';
import { SettingsWindow } from './SettingsWindow';
import { translate } from './ticketing.texts';
import { type Connection, choicesOf, isMissing, type TicketSystem } from './ticketSystem';

type Manager = Pick<ReturnType<typeof usePopupManager>, 'open'>;

/** What somebody wants who presses on a ticket system: to connect it, to go on with that, or to change it. */
export async function openTicketSystem(
  manager: Manager,
  system: TicketSystem,
  listed?: CommunicationChannel,
): Promise<void> {
  if (!listed) return connectNew(manager, system);
  // A listed channel can lack its connection right after saving, and without it nobody could tell
  // whether it is finished.
  const channel = listed.connection ? listed : await readChannel(system, listed.id);
  if (!channel) return;
  if (isUnfinished(channel)) return goOn(manager, system, channel);
  const { onCloseClick } = manager.open(SettingsWindow, { system, channel });
  const renewed = await onCloseClick();
  // The window gives answers back only when the choices have to be made again; otherwise there is
  // nothing more to do.
  if (renewed) await chooseAnew(manager, system, renewed);
}

/** What was just saved had secrets in it, so how it is connected is known once the list is read anew. */
async function readChannel(
  system: TicketSystem,
  id: number,
): Promise<CommunicationChannel | undefined> {
  const name = translate(system.label);
  const { showLoader, hideLoader } = inject('globalLoaderService');
  // Set from inside read, because write tells whether it worked and not what was read.
  let channel: CommunicationChannel | undefined;
  const read = async () => {
    const channels = await inject('userService').getUser().fetchCommunicationChannels(true);
    channel = channels.find((one) => one.id === id);
    // Thrown so that a channel that is gone counts as a failed read and not as a success without a
    // result.
    if (!channel) throw new DeletedMeanwhile(`Channel ${id} is gone`);
  };
  showLoader(translate('TICKETING.READING', { name }), false);
  await write(read, { failed: 'TICKETING.NOT_READ', names: { name } });
  hideLoader();
  return channel;
}

/** The choices belonged to the former account. Whoever leaves them open is told what that means. */
async function chooseAnew(
  manager: Manager,
  system: TicketSystem,
  renewed: SetupAnswers,
): Promise<void> {
  // Taken before the steps open, so that the check after them concerns the session in which they
  // began.
  const session = sessionLifetime.signal;
  // Starts at step 1, behind the credentials, which were just saved.
  if (await runSetup(manager, system, renewed, 1)) return tellDone();
  // Without a session there is nobody left to ask.
  if (session.aborted) return;
  const name = translate(system.label);
  const goesOn = await inject('tvxPopup').confirm({
    type: 'negative',
    forceOpening: true,
    title: translate('TICKETING.STOPPED', { name }),
    subTitle: translate('TICKETING.STOPPED_HINT', { name }),
    okText: translate('TICKETING.GO_ON'),
    okType: 'tvx-positive',
    cancelText: translate('TICKETING.LATER'),
  });
  if (!goesOn) return;
  // The steps went with their screen if that was left.
  const isHere = inject('router').stateService.includes('app.alerts_settings');
  // Begins again with the same answers, and asks again if the steps are left once more.
  if (isHere) await chooseAnew(manager, system, renewed);
  else leadToTicketSystem(system.id);
}

const tellDone = () => inject('globalLoaderService').showSuccess(translate('OPERATION_DONE'));

/**
 * Both start as the same object: opened stays as the measure for what was changed, form is what
 * the steps go on with. A step has to replace form, since a change in place would alter both and
 * no difference would be found.
 */
const bothForms = (system: TicketSystem, stored?: Connection) => {
  const form = toForm(system, stored);
  return { opened: form, form };
};

async function connectNew(
  manager: Manager,
  system: TicketSystem,
  begun?: SetupAnswers,
  firstStep?: number,
): Promise<void> {
  // Counted and announced only once all steps were taken, so a setup that is left early isn't
  // taken for a new channel.
  if (!(await runSetup(manager, system, begun, firstStep))) return;
  tellDone();
  track('SHARED_ALERT_CREATE_CONTACT_CHANNEL', {
    contact_channel: system.countedAs ?? system.name,
  });
  tellNewChannel();
}

/** With one that opens no tickets yet, or no longer. */
async function goOn(
  manager: Manager,
  system: TicketSystem,
  { id, connection }: CommunicationChannel,
): Promise<void> {
  const begun = { channelId: id, ...bothForms(system, connection) };
  // Without choices that are missing it is the credentials that no longer hold.
  const firstStep = connection?.status === 'INCOMPLETE' ? 1 : 0;
  const alerts = inject('userService').getUser().getEventProfiles() ?? [];
  // Decides between a new channel and a repaired one. One whose credentials no longer hold has
  // worked before, and so has one that an alert profile uses. An INCOMPLETE one that no profile
  // uses is still new, so finishing it is tracked and announced like a first connection.
  const hasWorked = firstStep === 0 || alerts.some(({ channelIds }) => channelIds.includes(id));
  if (!hasWorked) return connectNew(manager, system, begun, firstStep);
  if (await runSetup(manager, system, begun, firstStep)) tellDone();
}

/** Resolves with whether all steps were taken. */
async function runSetup(
  manager: Manager,
  system: TicketSystem,
  begun: SetupAnswers = {},
  firstStep = 0,
): Promise<boolean> {
  const steps = stepsOf(system);
  // A system without further choices has a single step, so a firstStep of 1 is brought down to 0.
  // The answers are copied, so fields set on them during the steps don't reach the object of the
  // caller, who may start again with it.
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
  // Before the credentials are saved there is no channel to keep anything on.
  if (channelId === undefined || !opened || !form) return;
  // Starts from what was opened and lays the form over it without the fields that are chosen anew,
  // so those keep their opened values and don't count as changes.
  const next = { ...opened, ...withoutChosenAnew(system, form) };
  // Nothing is sent if nobody changed anything.
  if (Object.keys(changedFields(opened, next)).length === 0) return;
  await write(() => keepConnection({ system, channelId, opened, form: next }), {
    failed: 'TICKETING.NOT_SAVED',
    renews: [contactChannels],
  });
}

export function stepsOf(system: TicketSystem): FlowStep[] {
  const needed = choicesOf(system).filter(({ isNeeded }) => isNeeded);
  // Either one step asks for all choices together, or each needed choice gets its own. With three
  // choices A, B and C the step for A is told that B and C come later, and the one for C gets an
  // empty list.
  const further: FlowStep[] =
    system.asksTogether || system.needsOwnFields
      ? [{ Component: ChoicesStep, props: { system } }]
      : needed.map((choice, index) => ({
          Component: ChoiceStep,
          props: { system, choice, later: needed.slice(index + 1) },
          // The first choice is asked in any case, a later one only while the form still lacks it,
          // as an earlier step may have filled it.
          isNeeded: ({ form }) => index === 0 || isMissing(choice, form as Connection),
        }));
  // Tells the credentials step that no other step follows it.
  const isOnly = further.length === 0;
  return [{ Component: CredentialsStep, props: { system, isOnly } }, ...further];
}
