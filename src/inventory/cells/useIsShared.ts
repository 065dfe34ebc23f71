import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Whether a site belongs to another account that lets this one in. Searches don't tell. */
export const useIsShared = (siteId: number): boolean =>
  useLive(() => isSharedByAnother(inject('agentService').getAgent(siteId)));
