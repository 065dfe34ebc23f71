import { ScreenStrip } from '@/components/ScreenStrip';
import type { AgentState } from '@/domain/sites/agentState';
import type { StatusBannerProps } from '@/kit/status/StatusBanner';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './site.texts';
import { siteBarOf } from './siteBar';

const variants = {
  configuring: undefined,
  'auto-discovery': 'notice',
  error: 'negative',
  notice: 'notice',
} satisfies Record<string, StatusBannerProps['variant']>;

/** While something is the matter with the open site. */
export function SiteStatusBar({ site }: { site: AgentState }) {
  const bar = useLive(readBar);
  if (!bar) return null;
  const { barType, barAgentStatus, barAgentStatusInfo } = bar;
  const time = momentText(site.status.lastChange, site.timezone);
  const since =
    barAgentStatus === 'AGENT_OFFLINE' && time && translate('SITE.OFFLINE_SINCE', { time });
  return (
    <ScreenStrip
      variant={variants[barType]}
      firstRow={translate(barAgentStatus)}
      secondRow={since || (barAgentStatusInfo && translate(barAgentStatusInfo))}
    />
  );
}

function readBar() {
  const { data, getCurrentAgent } = inject('agentService');
  const site = getCurrentAgent();
  return siteBarOf({
    isJustCreated: Boolean(site?.isJustCreated()),
    isOffline: Boolean(site?.is_offline),
    hasEchoFailed: Boolean(site?.echo_failed),
    findsDevices: site?.settings?.broadcast_discovery !== false,
    serverError: data.networkOffline || inject('errorService').data.serverError,
  });
}
