import { isSilent } from '@/domain/core/isSilent';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Whether the open site's devices are shown as they were, since nobody knows how they are. */
export const useSiteSilence = (): boolean =>
  useLive(() => isSilent(inject('agentService').getCurrentAgent()));
