/*
 * Holds the running chats so that readers get the list at once, without waiting, and asks for it
 * anew every minute while the session lasts. A failed read is logged and leaves the last list
 * standing.
 */
import { logFailure } from '@/api/failure';
import { httpClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';
import type { ActiveChat } from '@/domain/sites/siteChat';
import { latestLifetime, runEvery } from '@/platform/lifetime';

const POLLING = 60_000;

const nextPolling = latestLifetime();
let polling: AbortSignal | undefined;
let chats: ActiveChat[] = [];

/** Running chats; as "NO_CHAT" the sites of others, whose chats may only be read. */
export const getActiveChats = (): ActiveChat[] => chats;

export async function fetchActiveChats(): Promise<void> {
  // Taken before the request, since `polling` may be replaced while it runs. An answer whose
  // lifetime has ended must not refill the list that `stopFollowing` emptied.
  const lifetime = polling;
  try {
    const { data } = await httpClient.get<ActiveChat[]>(userAddress('chat'), { lifetime });
    if (!lifetime?.aborted) chats = soundRecords(data, 'The list of chats', ['agent', 'status']);
  } catch (error) {
    logFailure('The running chats could not be read', error);
  }
}

export function followActiveChats(session: AbortSignal): void {
  polling = AbortSignal.any([nextPolling(), session]);
  void fetchActiveChats();
  runEvery(POLLING, fetchActiveChats, polling);
}

export function stopFollowing(): void {
  nextPolling();
  chats = [];
}
