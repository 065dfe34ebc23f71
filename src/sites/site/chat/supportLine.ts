import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { ChatSocket } from './ChatSocket';
import { type ChatMessage, type Conversation, withHistory, withMessage } from './chatMessages';

interface About {
  agent_id: number;
}

/** So long may support's service take to answer. */
const PATIENCE = 15_000;

const conversations = new Map<number, Conversation>();
const failures = new Map<number, () => void>();
let socket: ChatSocket | undefined;
/** The service has admitted this connection. */
let admitted: ChatSocket | undefined;

export const conversationAbout = (siteId: number): Conversation | undefined =>
  conversations.get(siteId);

export const isConnected = (): boolean => socket?.isOpen === true;

function change(siteId: number, changes: (before: Conversation) => Partial<Conversation>): void {
  const before = conversations.get(siteId);
  if (before) conversations.set(siteId, { ...before, ...changes(before) });
}

/** One line serves the chats about all sites; it stays open as long as there is any. */
export async function connect(): Promise<void> {
  if (admitted && admitted === socket) return;
  const line = socket ?? dial();
  await heard(line, 'ready');
}

function dial(): ChatSocket {
  const line = new ChatSocket();
  socket = line;
  sessionLifetime.signal.addEventListener('abort', hangUp, { once: true });
  // Also after each broken connection.
  line.onMessage('ready', () => {
    admitted = line;
    for (const agent_id of conversations.keys()) line.send('open', { agent_id });
  });
  line.onMessage(
    'history',
    ({ agent_id, status, messages }: About & Pick<Conversation, 'status' | 'messages'>) => {
      change(agent_id, (before) => ({ status, messages: withHistory(before.messages, messages) }));
      for (const message of conversations.get(agent_id)?.messages ?? []) {
        if (message.state === 'SENDING') deliver(agent_id, message);
      }
    },
  );
  line.onMessage('message', ({ agent_id, ...message }: About & ChatMessage) =>
    change(agent_id, ({ messages }) => ({ messages: withMessage(messages, message) })),
  );
  line.onMessage('status', ({ agent_id, status }: About & Pick<Conversation, 'status'>) =>
    change(agent_id, () => ({ status })),
  );
  line.onMessage('refused', ({ agent_id, id }: About & { id?: string }) => {
    if (!id) return failures.get(agent_id)?.();
    change(agent_id, ({ messages }) => ({
      messages: messages.map((message) =>
        message.id === id ? { ...message, state: 'REFUSED' } : message,
      ),
    }));
  });
  return line;
}

function hangUp(): void {
  socket?.close();
  socket = undefined;
  admitted = undefined;
  conversations.clear();
  failures.clear();
}

/** Settles with the next message of that type, about that site if one is named. */
function heard(line: ChatSocket, type: string, siteId?: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const waiting = new AbortController();
    const hear = (data: Partial<About>) => {
      if (siteId !== undefined && data.agent_id !== siteId) return;
      end();
      resolve();
    };
    const end = () => {
      waiting.abort();
      line.removeEventListener(hear);
    };
    line.onMessage(type, hear);
    runAfter(
      PATIENCE,
      () => {
        end();
        reject(new Error('Support did not answer'));
      },
      waiting.signal,
    );
  });
}

async function ask(type: 'open' | 'leave' | 'resolve', siteId: number, answer: string) {
  await connect();
  if (!socket) return;
  const answered = heard(socket, answer, siteId);
  socket.send(type, { agent_id: siteId });
  await answered;
}

export async function openConversation(
  siteId: number,
  isReadOnly: boolean,
  onError: () => void,
): Promise<void> {
  failures.set(siteId, () => {
    forget(siteId);
    onError();
  });
  if (conversations.has(siteId)) return change(siteId, () => ({ isInSight: true }));
  const status = isReadOnly ? 'NO_CHAT' : '';
  conversations.set(siteId, { siteId, isReadOnly, isInSight: false, messages: [], status });
  try {
    await ask('open', siteId, 'history');
    change(siteId, () => ({ isInSight: true }));
  } catch (error) {
    forget(siteId);
    throw error;
  }
}

export const keepDraft = (siteId: number, draft: string): void => change(siteId, () => ({ draft }));

export const putAside = (siteId: number): void => change(siteId, () => ({ isInSight: false }));

/** Who has lost the connection has left already. */
export async function leaveConversation(siteId: number): Promise<void> {
  if (isConnected()) await ask('leave', siteId, 'closed');
}

/** The matter is settled, for everybody who looks after the site. */
export const resolveConversation = (siteId: number) => ask('resolve', siteId, 'closed');

export function forget(siteId: number): void {
  conversations.delete(siteId);
  failures.delete(siteId);
  if (conversations.size === 0) hangUp();
}

/** Without a connection it waits for the next one. */
export function say(siteId: number, message: Omit<ChatMessage, 'is_operator' | 'state'>): void {
  const sent: ChatMessage = { ...message, is_operator: false, state: 'SENDING' };
  change(siteId, ({ messages }) => ({ messages: withMessage(messages, sent) }));
  deliver(siteId, sent);
}

const deliver = (agent_id: number, { id, text }: ChatMessage): void =>
  socket?.send('message', { agent_id, id, text });
