import '../core/entities.texts';
import '../people/rights.texts';
import type { Right } from '@/platform/right';
import { canPing, isSharedByAnother } from '../core/presentation/openedSite';
import type { User } from '../people/User';
import { isSupervised, mayUseSharedAlerts } from '../people/userRights';
import type { Agent } from './Agent';

/** What a site offers. Screens, cards and the store's own items ask here, and nowhere else. */

/** The collector measures regularly how fast the devices answer. */
export const measuresDelays = (
  site: Pick<Agent, 'capabilities' | 'hasPeriodicRTDCapability'> | undefined,
): boolean => canPing(site) && Boolean(site?.hasPeriodicRTDCapability());

/** Shared alerts watch the sites of their own account, not those that another one lets in to. */
export const takesSharedAlerts = (
  site: Pick<Agent, 'access_right'> | undefined,
  user: Parameters<typeof mayUseSharedAlerts>[0],
): Right => (isSharedByAnother(site) ? 'RIGHTS.OTHER_ACCOUNT' : mayUseSharedAlerts(user));

/** Who may see the site, and who may change it, is settled by its owner. */
export function canManageAccess(
  site: Pick<Agent, 'access_right'> | undefined,
  user: Pick<User, 'presentation_rules' | 'isMinion' | 'isManager' | 'isDirector'>,
): Right {
  const isAllowed =
    user.presentation_rules.dashboard?.can_see_access_management && !isSupervised(user);
  return (isAllowed && site?.access_right?.status === 'OWNED') || 'YOU_CANNOT_PERFORM';
}
