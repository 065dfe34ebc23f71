import { inject, injectOptional } from '@/platform/injector';

/** Takes everything of the former user out of the services. */
export function cleanUpAfterSignOut(): void {
  inject('authService').cleanData();
  injectOptional('mixpanelService')?.reset();
  inject('tvxPopup').popups.installAgent?.close();
  injectOptional('campaignService')?.cleanData();
  injectOptional('collaborationService')?.cleanData();
  injectOptional('agentService')?.cleanData();
  injectOptional('deviceService')?.clearData();
  injectOptional('securityService')?.clearTimeouts();
  injectOptional('chatService')?.clearIntervalFetchActiveChats();
}
