import { ScreenStrip } from '@/components/ScreenStrip';
import type { Agent } from '@/domain/sites/Agent';
import { Button } from '@/kit/Button';
import type { StatusBannerProps } from '@/kit/status/StatusBanner';
import { dateText } from '@/platform/dates';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isNativeApp } from '@/platform/platformDetector';
import { offlineSpan } from './offlineSpan';
import { translate } from './site.texts';
import { siteBarOf } from './siteBar';

const variants = {
  configuring: undefined,
  'auto-discovery': 'notice',
  error: 'negative',
  notice: 'notice',
} satisfies Record<string, StatusBannerProps['variant']>;

interface SiteStatusBarProps {
  agentId: number | string;
  /** Tells nothing but that the site is offline. */
  onlyWhenOffline?: boolean;
}

/** While something is the matter with a site. */
export function SiteStatusBar({ agentId, onlyWhenOffline = false }: SiteStatusBarProps) {
  const { bar, span } = useLive(() => {
    const site = inject('agentService').getAgent(agentId);
    const bar = readBar(site);
    const isOffline = bar?.barAgentStatus === 'AGENT_OFFLINE';
    // Dates with a time zone take their time: an open site needn't wait for one that nobody sees.
    return { bar, span: isOffline && offlineSpan(site?.status?.last_change, site?.timezone) };
  });
  if (!bar || (onlyWhenOffline && bar.barAgentStatus !== 'AGENT_OFFLINE')) return null;
  const { barType, barAgentStatus, barAgentStatusInfo } = bar;
  // The phone application has no room for more than what is the matter.
  const hasMore = barType === 'error' && !isNativeApp();
  const advice = hasMore && translate('LAST_CONNECTION_SNAPSHOT_MORE_INFO_LINK');
  const info = [
    span,
    hasMore && translate('LAST_CONNECTION_SNAPSHOT'),
    barAgentStatusInfo && translate(barAgentStatusInfo),
  ];
  return (
    <ScreenStrip
      variant={variants[barType]}
      firstRow={translate(barAgentStatus)}
      secondRow={info.filter(Boolean).join(' ')}
    >
      {advice && (
        <Button onClick={() => externalBrowser.openUrl(advice)}>{translate('MORE_INFO')}</Button>
      )}
    </ScreenStrip>
  );
}

/** When the open site was made, as "2024 Mar 05"; false while none is open. */
export function getCreationTime(): string | false {
  const site = inject('agentService').getCurrentAgent();
  return site ? dateText(site.creation_time, site.timezone) : false;
}

function readBar(site: Agent | undefined) {
  return siteBarOf({
    isJustCreated: Boolean(site?.isJustCreated()),
    isOffline: Boolean(site?.is_offline),
    hasEchoFailed: Boolean(site?.echo_failed),
    findsDevices: site?.settings?.broadcast_discovery !== false,
    isWithoutNetwork: inject('agentService').data.networkOffline,
    serverError: inject('errorService').data.serverError,
  });
}
