import type { ServiceManifest } from '@/platform/serviceManifest';
import { followActiveChats } from './activeChats';
import { createChatService } from './chatService';

export const manifest: ServiceManifest = {
  services: { chatService: createChatService },
  moments: { signedIn: (_user, lifetime) => followActiveChats(lifetime) },
};
