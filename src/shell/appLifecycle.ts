import { inject, injectOptional } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';

/** A phone puts the application to sleep when somebody leaves it, and wakes it up again. */
export const appLifecycle = {
  addAppResumeListener(): void {
    if (isNativeApp()) document.addEventListener('resume', appLifecycle.executeResumeActions);
  },

  addAppPauseListener(): void {
    if (isNativeApp()) document.addEventListener('pause', appLifecycle.executePauseActions);
  },

  /** Chats with the support may have gone on meanwhile. */
  executeResumeActions(): void {
    const user = inject('userService').getUser();
    if (user.isLogged() && user.isSaffron()) injectOptional('chatService')?._fetchActiveChats();
  },

  /** Nothing has to be put away so far. */
  executePauseActions(): void {},
};
