import { draftOf } from '@/kit/form/drafts';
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

export function forget(siteId: number): void {
  conversations.delete(siteId);
  keepDraft(siteId, '');
}
export const forgetAll = (): void => openSites().forEach(forget);

function change(siteId: number, changes: (before: Conversation) => Partial<Conversation>): void {
  const before = conversations.get(siteId);
  if (before) conversations.set(siteId, { ...before, ...changes(before) });
}

/** Whoever shows it now hears when it fails. */
export const bringInSight = (siteId: number, onError: () => void): void =>
  change(siteId, () => ({ isInSight: true, onError }));

export const putAside = (siteId: number): void => change(siteId, () => ({ isInSight: false }));

const draftAbout = (siteId: number) => draftOf<{ text: string }>(`message about site ${siteId}`);

/** What is being written: people look something up meanwhile and come back. */
export const readDraft = (siteId: number): string => draftAbout(siteId).read().typed.text ?? '';

/** Not saved before it is sent, so a reload or a sign-out asks first. */
export const keepDraft = (siteId: number, text: string): void =>
  draftAbout(siteId).keep({ typed: text.trim() ? { text } : {} });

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
