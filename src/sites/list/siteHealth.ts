import type { AgentState } from '@/domain/sites/agentState';
import { translate } from '../sites.texts';

/** The colour of a site's state; each stands for a word and a shape as well. */
export type HealthColor = 'online' | 'favourites' | 'offline';

/** What needs a person on a site that can be reached. */
export const problemsOf = (site: AgentState): number =>
  (site.importantDevicesOffline ?? 0) + (site.discoveredIssuesCount ?? 0);

/** A site that the service marks for issues is fine again as soon as none is left. */
export function healthStatusToColorMapping(
  healthStatus: string | undefined,
  count: number,
): HealthColor {
  if (healthStatus === 'HEALTHY') return 'online';
  if (healthStatus === 'ISSUES') return count > 0 ? 'favourites' : 'online';
  return 'offline';
}

/** The same colours, by the names that badges have for them. */
export const statusColorToBadgeColorMapping = {
  online: 'neutral',
  favourites: 'favourite',
  offline: 'negative',
} as const satisfies Record<HealthColor, string>;

export const colorOfSite = (site: AgentState): HealthColor =>
  healthStatusToColorMapping(site.healthStatus, problemsOf(site));

export function healthWord(color: HealthColor): string {
  if (color === 'online') return translate('SITES.ONLINE');
  return translate(color === 'offline' ? 'SITES.OFFLINE' : 'SITES.HAS_ISSUES');
}
