import { rootScope } from '@/platform/rootScope';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { fetchActiveChats, followActiveChats } from './activeChats';
import { createChatService } from './chatService';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** A phone was told that somebody has written; in the foreground the application is open. */
    chatAlertReceived: [{ agent_id: number; foreground: boolean }];
  }
}

export const manifest: ServiceManifest = {
  services: { chatService: createChatService },
  moments: {
    signedIn(_user, lifetime) {
      followActiveChats(lifetime);
      rootScope.$on('chatAlertReceived', fetchActiveChats, lifetime);
    },
  },
};
