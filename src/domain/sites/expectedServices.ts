import type { ComponentType } from 'react';
import type { ActiveChat } from './siteChat';

/**
 * Services that sites and devices call and that nobody has built yet. Whoever builds one moves its
 * line beside the service.
 */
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
  /** Without a reason the chat goes on, out of sight. */
  closeModal(reason?: 'leave' | 'resolveAndClose'): void;
  chatErrorCallbackMobile(): void;
}
