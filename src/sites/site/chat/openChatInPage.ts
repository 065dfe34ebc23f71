import { logFailure } from '@/api/failure';
import { neededScript } from '@/components/neededScript';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { tellChatFailed } from './tellChatFailed';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Somebody has tried to open the support chat beside the screens. */
    openChatEvent: [];
  }
}

/** Opens the chat beside the screens. */
export async function openChatInPage(isReadOnly: boolean): Promise<void> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader();
  try {
    await neededScript(() => import('./ChatPanel'));
    await open(isReadOnly);
  } finally {
    hideLoader();
    rootScope.$broadcast('openChatEvent');
  }
}

/** The page makes room for it by the classes of its body. */
async function open(isReadOnly: boolean): Promise<void> {
  const chat = inject('chatService');
  try {
    await chat.prepareIframe(true);
    await chat.openChat(tellChatFailed, isReadOnly);
    document.body.classList.add('tvx-opened-chat');
    document.body.classList.toggle('tvx-read-only-chat', isReadOnly);
  } catch (error) {
    logFailure('The chat could not be opened', error);
    tellChatFailed();
  }
}
