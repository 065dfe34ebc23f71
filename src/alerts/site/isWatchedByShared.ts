import { takesSharedAlerts } from '@/domain/sites/siteRights';
import { inject } from '@/platform/injector';

/** Whether shared alerts can watch the open site. */
export const isWatchedByShared = (): boolean =>
  takesSharedAlerts(inject('agentService').getCurrentAgent(), inject('userService').getUser()) ===
  true;
