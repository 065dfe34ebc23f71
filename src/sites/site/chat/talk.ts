import type { ChatMessage } from './chatMessages';
import {
  begin,
  bringInSight,
  conversationAbout,
  forget,
  openSites,
  takeInMessage,
} from './conversations';
import { ask, deliver, hangUp, isConnected } from './supportLine';

export async function openConversation(
  siteId: number,
  isReadOnly: boolean,
  onError: () => void,
): Promise<void> {
  if (!conversationAbout(siteId)) {
    begin(siteId, isReadOnly, onError);
    try {
      await ask('open', siteId, 'history');
    } catch (error) {
      endConversation(siteId);
      throw error;
    }
  }
  bringInSight(siteId, onError);
}

/** Without a connection the message waits for the next one. */
export function say(siteId: number, message: Omit<ChatMessage, 'is_operator' | 'state'>): void {
  const sent: ChatMessage = { ...message, is_operator: false, state: 'SENDING' };
  takeInMessage(siteId, sent);
  deliver(siteId, sent);
}

/** The matter is settled, for everybody who looks after the site. */
export const resolveConversation = (siteId: number): Promise<void> =>
  ask('resolve', siteId, 'closed');

/** Who has lost the connection has left already. */
export async function leaveConversation(siteId: number): Promise<void> {
  if (isConnected()) await ask('leave', siteId, 'closed');
}

export function endConversation(siteId: number): void {
  forget(siteId);
  if (openSites().length === 0) hangUp();
}
