/*
 * Keeps the state of one chat: absent, loading, shown, or out of sight and going on.
 * `startMobileChat` renders the chat's place before it connects and opens; `closeModal` hides it
 * at once, but drops the state only after leaving or ending.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import type { MobileChatProps } from './chatService';
import { endChat, leaveReadOnlyChat } from './endChat';
import { tellChatFailed } from './tellChatFailed';

interface OpenedChat extends Pick<MobileChatProps, 'showChat' | 'readOnly'> {
  isInSight: boolean;
}

/** On a phone the chat covers the window. Closed, it goes on out of sight until somebody ends it. */
export function useMobileChat() {
  const [chat, setChat] = useState<OpenedChat>();
  // Changes nothing once the chat is removed, so a late change cannot bring back half a state.
  const change = (changes: Partial<OpenedChat>) =>
    setChat((before) => before && { ...before, ...changes });
  const remove = () => setChat(undefined);

  const chatErrorCallbackMobile = () => {
    remove();
    tellChatFailed();
  };

  return {
    chat,
    chatErrorCallbackMobile,

    async startMobileChat(readOnly: boolean): Promise<void> {
      // A chat out of sight is still open and needs no connecting; it keeps the `readOnly` it
      // began with.
      if (chat) return change({ isInSight: true });
      const service = inject('chatService');
      const { showLoader, hideLoader } = inject('globalLoaderService');
      showLoader();
      // The frame needs a place to stand in.
      flushSync(() => setChat({ isInSight: true, showChat: false, readOnly }));
      try {
        await service.prepareIframe(true);
        await service.openChat(chatErrorCallbackMobile, readOnly);
        change({ showChat: true });
      } catch (error) {
        logFailure('chat loading error', error);
        chatErrorCallbackMobile();
      } finally {
        hideLoader();
      }
    },

    async closeModal(reason?: 'leave' | 'resolveAndClose'): Promise<void> {
      change({ isInSight: false });
      if (chat?.readOnly) {
        // If leaving fails, the chat stays hidden but kept, and can be shown again.
        if (await leaveReadOnlyChat()) remove();
      } else if (reason) {
        await endChat(reason);
        remove();
      }
    },
  };
}
