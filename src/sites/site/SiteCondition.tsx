/*
 * Sums up a site as one badge, or as up to two problems that link to their screens. The checks run
 * in order of precedence: a new site, an offline one, one whose state is no longer known, one
 * without problems, and last the problems themselves. Moving a check changes which words win.
 */
import '../sites.texts';
import { StateLink } from '@/components/StateLink';
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import type { AgentState } from '@/domain/sites/agentState';
import { isJustCreated, isOnline } from '@/domain/sites/siteStatus';
import { Badge } from '@/kit/Badge';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { siteReason } from '../list/siteReason';
import { translate } from './site.texts';
import './SiteCondition.css';

/** How the site is, in a few words; what is wrong leads to where it is. */
export function SiteCondition({ site }: { site: AgentState }) {
  // Both hooks stand above the early returns, since React needs them called in the same order on
  // each draw.
  const devicesOffline = useLive(() => importantDevicesOffline(site));
  const isStateUnknown = useIsStateUnknown();
  const { discoveredIssuesCount = 0 } = site;
  // Comes before the offline check, so a site that is still being set up is not reported as
  // offline.
  if (isJustCreated(site.creationTime)) {
    return <Badge iconName="idle">{translate('SITE.BEING_SET_UP')}</Badge>;
  }
  if (!isOnline(site.status)) return <OfflineBadge site={site} />;
  if (isStateUnknown) return <Badge iconName="idle">{translate('KIT.WAS_ONLINE')}</Badge>;
  // One offline device and two issues make 3, so both problems are drawn below; with 0 and 2 only
  // the issues are.
  if (devicesOffline + discoveredIssuesCount === 0) {
    return (
      <Badge variant="success" iconName="online">
        {translate('SITES.ONLINE')}
      </Badge>
    );
  }
  return (
    <div className="tvx-site-condition">
      {devicesOffline > 0 && (
        <Problem
          words={translate('SITES.IMPORTANT_OFFLINE', { count: devicesOffline })}
          state="app.agent.devices"
          params={{ display_vital: true, display_offline: true }}
        />
      )}
      {discoveredIssuesCount > 0 && (
        <Problem
          words={translate('SITES.SECURITY_ISSUES', { count: discoveredIssuesCount })}
          state="app.agent.security"
        />
      )}
    </div>
  );
}

/** Agrees with the list of devices as soon as that is there. */
function importantDevicesOffline(site: AgentState): number {
  const { dashboard, devicesUpdateCounter } = inject('deviceService').data;
  // A counter of 0 means no update of the devices has been counted yet, so the number that came
  // with the site stands in, or 0 without one.
  if (devicesUpdateCounter.counter === 0) return site.importantDevicesOffline ?? 0;
  return dashboard.vital.offline;
}

function OfflineBadge({ site }: { site: AgentState }) {
  // "Offline for 42 mins" grows older without any news.
  const words = useLive(() => siteReason(site, 'offline').join(', '));
  return (
    <Badge variant="negative" iconName="offline">
      {words}
    </Badge>
  );
}

interface ProblemProps {
  words: string;
  state: string;
  params?: Record<string, unknown>;
}

function Problem({ words, state, params = {} }: ProblemProps) {
  const badge = (
    <Badge variant="warning" iconName="online" ellipsis>
      {words}
    </Badge>
  );
  // Where the user can't open the screen the words stay, but without a link.
  if (!inject('canOpen')(state)) return badge;
  return (
    <StateLink to={state} params={params} className="tvx-site-condition__link">
      {badge}
    </StateLink>
  );
}
