import { inject, injectOptional } from '@/platform/injector';

/** A phone puts the application to sleep when somebody leaves it, and wakes it up again. */
export const appLifecycle = {
  addAppResumeListener(): void {
    document.addEventListener('resume', appLifecycle.executeResumeActions);
  },

  /** Chats with the support may have gone on meanwhile. */
  executeResumeActions(): void {
    const user = inject('userService').getUser();
    if (user.isLogged() && user.isSaffron()) injectOptional('chatService')?._fetchActiveChats();
  },
};
