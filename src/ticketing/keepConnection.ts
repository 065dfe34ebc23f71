import { changeRecord } from '@/api/changeRecord';
import { logFailure } from '@/api/failure';
import { ChangedMeanwhile } from '@/api/meanwhile';
import { forgetAnswers } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { sameValues } from '@/platform/live';
import { ticketBoards } from './boards/boardQuestions';
import {
  hasNewCredentials,
  toChannel,
  toConnection,
  toForm,
  toNewConnection,
} from './connectionForm';
import { joinForms } from './joinForms';
import { closedStatuses, setupParameters } from './setupParameters';
import './ticketing.texts';
import type { Connection, TicketSystem } from './ticketSystem';

interface Kept {
  system: TicketSystem;
  /** Without one it is created. */
  channelId: number | undefined;
  /** The form as it was before somebody changed it. */
  opened: Connection;
  form: Connection;
  /** What was sent of it before without an answer. */
  unsure?: Connection | undefined;
  /** They go along although the form no longer has them. */
  secrets?: Connection | undefined;
  /** Told what is stored when a colleague has chosen otherwise since; without it the later one decides. */
  onDisputed?: (stored: Connection) => void;
}

/** Creates a channel once, and changes it from then on. Resolves with its id. */
export async function keepConnection({
  system,
  channelId,
  opened,
  form,
  unsure,
  secrets,
  onDisputed,
}: Kept): Promise<number> {
  const user = inject('userService').getUser();
  if (channelId === undefined) {
    const findStored = async () => {
      const channels = await user.fetchCommunicationChannels(true);
      return channels.find(
        ({ type, endpoint }) => type === 'TICKETING_SYSTEM' && endpoint === system.id,
      );
    };
    if (await findStored()) {
      throw new ChangedMeanwhile(`${system.id} is connected`, 'TICKETING.CONNECTED_MEANWHILE');
    }
    const connection = toNewConnection(system, form);
    const { id } = await user.addCommunicationChannel(toChannel(system, connection), async () => {
      const stored = await findStored();
      return sameValues(toForm(system, stored?.connection), toForm(system, connection)) && stored;
    });
    return id;
  }
  await changeRecord(
    `channel ${channelId}`,
    () => readConnection(system, channelId),
    (stored) => {
      const joined = joinForms(system, opened, form, stored, unsure);
      if (joined.isDisputed && onDisputed) {
        onDisputed(stored);
        throw new ChangedMeanwhile(`${system.id} is connected otherwise by now`);
      }
      return { ...toConnection(system, joined.form), ...secrets };
    },
    (connection) => user.updateCommunicationChannel(channelId, toChannel(system, connection)),
  );
  // Another account offers other things.
  if (hasNewCredentials(system, opened, form)) {
    forgetAnswers([setupParameters(system.id), closedStatuses, ticketBoards(system.id)]);
  }
  return channelId;
}

async function readConnection(
  { complete }: TicketSystem,
  channelId: number,
): Promise<Connection | undefined> {
  const channels = await inject('userService').getUser().fetchCommunicationChannels(true);
  const channel = channels.find(({ id }) => id === channelId);
  if (!channel) return undefined;
  const stored = channel.connection ?? {};
  try {
    return (await complete?.(stored)) ?? stored;
  } catch (error) {
    // A ticket system that no longer lets us in tells nothing, and new credentials must get through.
    logFailure('A connection is changed without what its ticket system tells', error);
    return stored;
  }
}

/** So long at least, or people would not see what it says. */
const SHOWN = 1000;

/** Lies over the open form while a ticket system is asked, which can take a while. */
export async function showingLoader<Result>(
  message: string,
  action: () => Promise<Result>,
): Promise<Result> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(message, false);
  const isSeen = pause(SHOWN, sessionLifetime.signal).catch(() => {});
  try {
    return await action();
  } finally {
    await isSeen;
    hideLoader();
  }
}
