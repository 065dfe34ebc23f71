import { isStateUnknown } from '@/domain/core/isStateUnknown';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Whether the open site's devices are shown as they were, since nobody knows how they are. */
export const useIsStateUnknown = (): boolean =>
  useLive(() => isStateUnknown(inject('agentService').getCurrentAgent()));
