import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Of the devices of such a site nobody knows more than how they were when it was last seen. */
export const useSiteOffline = (): boolean =>
  useLive(() => Boolean(inject('agentService').getCurrentAgent()?.is_offline));
