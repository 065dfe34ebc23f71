import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { ChatSocket } from './ChatSocket';
import type { ChatMessage, Conversation } from './chatMessages';
import {
  conversationAbout,
  forget,
  forgetAll,
  markRefused,
  openSites,
  setStatus,
  takeInHistory,
  takeInMessage,
} from './conversations';

interface About {
  agent_id: number;
}

/** So long may support's service take to answer. */
const PATIENCE = 15_000;

let socket: ChatSocket | undefined;
/** Whom the service has admitted at least once. */
let admitted: ChatSocket | undefined;

export const isConnected = (): boolean => socket?.isOpen === true;

/** One line serves the chats about all sites; it stays open as long as there is any. */
export async function connect(): Promise<void> {
  socket?.dialNow();
  if (admitted && admitted === socket) return;
  await heard(socket ?? dial(), 'ready');
}

function dial(): ChatSocket {
  const line = new ChatSocket();
  socket = line;
  sessionLifetime.signal.addEventListener('abort', hangUp, { once: true });
  // The service says "ready" after each reconnection, too.
  line.onMessage('ready', () => {
    admitted = line;
    for (const agent_id of openSites()) line.send('open', { agent_id });
  });
  line.onMessage(
    'history',
    ({ agent_id, status, messages }: About & Pick<Conversation, 'status' | 'messages'>) => {
      setStatus(agent_id, status);
      takeInHistory(agent_id, messages);
      for (const message of conversationAbout(agent_id)?.messages ?? []) {
        if (message.state === 'SENDING') deliver(agent_id, message);
      }
    },
  );
  line.onMessage('message', ({ agent_id, ...message }: About & ChatMessage) =>
    takeInMessage(agent_id, message),
  );
  line.onMessage('status', ({ agent_id, status }: About & Pick<Conversation, 'status'>) =>
    setStatus(agent_id, status),
  );
  line.onMessage('refused', ({ agent_id, id }: About & { id?: string }) => {
    if (id) return markRefused(agent_id, id);
    const conversation = conversationAbout(agent_id);
    forget(agent_id);
    conversation?.onError();
  });
  return line;
}

export function hangUp(): void {
  socket?.close();
  socket = undefined;
  forgetAll();
}

/** Settles with the next message of that type, about that site if one is named. */
function heard(line: ChatSocket, type: string, siteId?: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const waiting = new AbortController();
    const end = () => {
      waiting.abort();
      line.removeEventListener(hear);
    };
    const hear = (data: Partial<About>) => {
      if (siteId !== undefined && data.agent_id !== siteId) return;
      end();
      resolve();
    };
    line.onMessage(type, hear);
    const giveUp = () => {
      end();
      reject(new Error('Support did not answer'));
    };
    runAfter(PATIENCE, giveUp, waiting.signal);
  });
}

/** Settles once the service has answered in that way. */
export async function ask(type: 'open' | 'leave' | 'resolve', siteId: number, answer: string) {
  await connect();
  if (!socket) return;
  const answered = heard(socket, answer, siteId);
  socket.send(type, { agent_id: siteId });
  await answered;
}

export const deliver = (agent_id: number, { id, text }: ChatMessage): void =>
  socket?.send('message', { agent_id, id, text });
