import { openLayers } from '@/kit/layers/openLayer';
import { inject, injectOptional } from '@/platform/injector';
import { withdrawSession } from './publishSession';

/** Takes everything of the former user out of the services and off the screen. */
export function cleanUpAfterSignOut(): void {
  inject('authService').cleanData();
  withdrawSession();
  injectOptional('mixpanelService')?.reset();
  openLayers.closeAll();
  injectOptional('campaignService')?.cleanData();
  injectOptional('agentService')?.cleanData();
  injectOptional('deviceService')?.clearData();
  injectOptional('chatService')?.clearIntervalFetchActiveChats();
}
