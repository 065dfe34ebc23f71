import { StatusBanner, type StatusBannerProps } from '@/kit/status/StatusBanner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { siteBarOf } from './siteBar';

const variants = {
  configuring: undefined,
  'auto-discovery': 'negative-faded',
  error: 'negative',
  notice: 'notice',
} satisfies Record<string, StatusBannerProps['variant']>;

/** One line above the open site's screens, while something is the matter with it. */
export function SiteStatusBar() {
  const bar = useLive(readBar);
  if (!bar) return null;
  const { barType, barAgentStatus, barAgentStatusInfo } = bar;
  return (
    <StatusBanner
      variant={variants[barType]}
      firstRow={translate(barAgentStatus)}
      secondRow={barAgentStatusInfo && translate(barAgentStatusInfo)}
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
