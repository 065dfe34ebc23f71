import { type ChatMessage, type Conversation, withHistory, withMessage } from './chatMessages';

/** What is said now, by site. */
const conversations = new Map<number, Conversation>();

export const conversationAbout = (siteId: number): Conversation | undefined =>
  conversations.get(siteId);

/** The sites that are talked about. */
export const openSites = (): number[] => [...conversations.keys()];

export const begin = (siteId: number, isReadOnly: boolean, onError: () => void): void => {
  const status = isReadOnly ? 'NO_CHAT' : '';
  conversations.set(siteId, {
    siteId,
    isReadOnly,
    isInSight: false,
    messages: [],
    status,
    onError,
  });
};

export const forget = (siteId: number): void => void conversations.delete(siteId);
export const forgetAll = (): void => conversations.clear();

function change(siteId: number, changes: (before: Conversation) => Partial<Conversation>): void {
  const before = conversations.get(siteId);
  if (before) conversations.set(siteId, { ...before, ...changes(before) });
}

/** Whoever shows it now hears when it fails. */
export const bringInSight = (siteId: number, onError: () => void): void =>
  change(siteId, () => ({ isInSight: true, onError }));

export const putAside = (siteId: number): void => change(siteId, () => ({ isInSight: false }));

export const keepDraft = (siteId: number, draft: string): void => change(siteId, () => ({ draft }));

export const setStatus = (siteId: number, status: string): void =>
  change(siteId, () => ({ status }));

export const takeInHistory = (siteId: number, history: readonly ChatMessage[]): void =>
  change(siteId, ({ messages }) => ({ messages: withHistory(messages, history) }));

export const takeInMessage = (siteId: number, message: ChatMessage): void =>
  change(siteId, ({ messages }) => ({ messages: withMessage(messages, message) }));

export function markRefused(siteId: number, id: string): void {
  const message = conversationAbout(siteId)?.messages.find((one) => one.id === id);
  if (message) takeInMessage(siteId, { ...message, state: 'REFUSED' });
}
