import { isJustCreated, isOnline } from '@/entities/siteStatus';
import { Badge, type BadgeProps } from '@/kit/Badge';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import type { AgentState } from '@/store/agentState';
import { type HealthColor, problemsOf } from '../list/siteHealth';
import { siteReason } from '../list/siteReason';

const looks: Record<HealthColor, Pick<BadgeProps, 'variant' | 'iconName'>> = {
  online: { variant: 'success', iconName: 'online' },
  favourites: { variant: 'warning', iconName: 'online' },
  offline: { variant: 'negative', iconName: 'offline' },
};

/** How the site is, and why, in a few words. */
export function SiteCondition({ site }: { site: AgentState }) {
  const color = colorOf(site);
  // "Offline for 42 mins" grows older without any news.
  const words = useLive(() => siteReason(site, color).join(', '));
  if (isJustCreated(site.creationTime)) {
    return <Badge iconName="idle">{translate('SITE.BEING_SET_UP')}</Badge>;
  }
  return (
    <Badge {...looks[color]} ellipsis>
      {color === 'online' ? translate('SITES.ONLINE') : words}
    </Badge>
  );
}

/** The open site's own status is newer than what the list of sites says about its health. */
function colorOf(site: AgentState): HealthColor {
  if (!isOnline(site.status)) return 'offline';
  return problemsOf(site) > 0 ? 'favourites' : 'online';
}
