import { inject, injectOptional } from '@/platform/injector';

/** Takes everything of the former user out of storage and services. The name and the cell stay. */
export async function cleanUpAfterSignOut(): Promise<void> {
  inject('authService').cleanData();
  const storage = inject('$localStorage');
  for (const key of ['tarvex.userId', 'tarvex.keyId', 'tarvex.password']) storage.remove(key);
  await storage.removeEncrypted('tarvex.password');
  await storage.removeEncrypted('tarvex.key');
  injectOptional('mixpanelService')?.reset();
  inject('tvxPopup').popups.installAgent?.close();
  injectOptional('campaignService')?.cleanData();
  injectOptional('collaborationService')?.cleanData();
  injectOptional('agentService')?.cleanData();
  injectOptional('deviceService')?.clearData();
  injectOptional('securityService')?.clearTimeouts();
  injectOptional('chatService')?.clearIntervalFetchActiveChats();
}
