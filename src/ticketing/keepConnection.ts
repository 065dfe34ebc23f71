import { ChangedMeanwhile, changeRecord } from '@/api/changeRecord';
import { isSilence, logFailure } from '@/api/failure';
import { forgetAnswers } from '@/api/sessionAnswers';
import { draftOf } from '@/kit/form/drafts';
import { inject } from '@/platform/injector';
import { pause, sessionLifetime } from '@/platform/lifetime';
import { sameValues } from '@/platform/live';
import { communicationChannelHandler } from '@/requests/alerts/alertingHandlers';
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
  /** They go along although the form no longer has them. */
  secrets?: Connection | undefined;
  /** Told what is stored when a colleague has chosen otherwise since; without it the later one decides. */
  onDisputed?: (stored: Connection) => void;
}

/** Creates a channel once, and changes it from then on. Resolves with its id. */
export async function keepConnection(kept: Kept): Promise<number> {
  const { system, channelId, opened, form, secrets, onDisputed } = kept;
  const user = inject('userService').getUser();
  // Without its secrets. What was sent last may be stored, though no answer came.
  const draft = draftOf<Connection>(`connection with ${system.id}`);
  async function send<Answer>(connection: Connection, action: () => Promise<Answer>) {
    const before = draft.read();
    draft.keep({ sent: toForm(system, connection) });
    try {
      return await action();
    } catch (error) {
      // Whoever stores the same after a refusal is somebody else.
      if (!isSilence(error)) draft.keep(before);
      throw error;
    }
  }
  if (channelId === undefined) {
    const channels = await user.fetchCommunicationChannels(true);
    const there = channels.find(
      ({ type, endpoint }) => isTicketSystem(type) && endpoint === system.id,
    );
    if (!there) {
      const connection = toNewConnection(system, form);
      const channel = toChannel(system, connection);
      return (await send(connection, () => user.addCommunicationChannel(channel))).id;
    }
    const known = toForm(system, there.connection);
    if (!sameValues(known, draft.read().sent)) {
      throw new ChangedMeanwhile(`${system.id} is connected`, 'TICKETING.CONNECTED_MEANWHILE');
    }
    return keepConnection({ ...kept, channelId: there.id, opened: known });
  }
  await changeRecord(
    `channel ${channelId}`,
    () => readConnection(system, channelId),
    (stored) => {
      const last = draft.read().sent ?? {};
      const own = Object.entries(toForm(system, stored)).filter(([name, value]) =>
        sameValues(value, last[name]),
      );
      const known = { ...opened, ...Object.fromEntries(own) };
      // New credentials that may be stored already are new all the same: choices are made for them yet.
      const isRenewed = [opened, known].some((before) => hasNewCredentials(system, before, form));
      const joined = joinForms(system, known, form, stored, isRenewed);
      if (joined.isDisputed && onDisputed) {
        onDisputed(stored);
        throw new ChangedMeanwhile(`${system.id} is connected otherwise by now`);
      }
      return { ...toConnection(system, joined.form), ...secrets };
    },
    (connection) =>
      send(connection, () =>
        user.updateCommunicationChannel(channelId, toChannel(system, connection)),
      ),
  );
  // Another account offers other things.
  if (hasNewCredentials(system, opened, form)) {
    forgetAnswers([setupParameters(system.id), closedStatuses, ticketBoards(system.id)]);
  }
  return channelId;
}

const isTicketSystem = (type: string) => type === 'TICKETING_SYSTEM';

async function readConnection(
  { complete }: TicketSystem,
  channelId: number,
): Promise<Connection | undefined> {
  const channels = await communicationChannelHandler.getCommunicationChannelList();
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
