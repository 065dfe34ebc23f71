import type { ComponentType } from 'react';
import type { ActiveChat } from '@/domain/sites/siteChat';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { inject } from '@/platform/injector';
import { fetchActiveChats, getActiveChats, stopFollowing } from './activeChats';
import { connect } from './supportLine';
import { endConversation, leaveConversation, openConversation } from './talk';

declare module '@/platform/injector' {
  interface Services {
    chatService: ChatService;
  }
}

/** The support chat about the open site. */
export interface ChatService {
  getActiveChats(): ActiveChat[];
  _fetchActiveChats(): unknown;
  clearIntervalFetchActiveChats(): void;
  /** Settles once a chat can be opened. */
  prepareIframe(isVisible: boolean): Promise<unknown>;
  /** Tells `onError` when the chat itself fails later on. */
  openChat(onError: () => void, isReadOnly: boolean): Promise<unknown>;
  leaveChat(): Promise<unknown>;
  destroyChat(isForced: boolean): Promise<unknown>;
  /** The conversation as a phone shows it, over the whole window. */
  MobileChat: ComponentType<MobileChatProps>;
}

export interface MobileChatProps {
  /** The chat has opened. */
  showChat: boolean;
  readOnly: boolean;
  agentName: string;
  /** Without a reason the chat is only put out of sight, and goes on. */
  closeModal(reason?: 'leave' | 'resolveAndClose'): void;
  chatErrorCallbackMobile(): void;
}

const siteId = () => inject('agentService').getCurrentAgentID() ?? 0;

export const createChatService = (): ChatService => ({
  getActiveChats,
  _fetchActiveChats: fetchActiveChats,
  clearIntervalFetchActiveChats: stopFollowing,
  prepareIframe: connect,
  openChat: (onError, isReadOnly) => openConversation(siteId(), isReadOnly, onError),
  leaveChat: () => leaveConversation(siteId()),
  destroyChat: async () => endConversation(siteId()),
  MobileChat: lazyPart(async () => (await import('./MobileChat')).MobileChat, PartMissing),
});
