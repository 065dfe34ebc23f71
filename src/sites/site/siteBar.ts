import '@/components/components.texts';
import '../sites.texts';
import './site.texts';
import type { TextKey } from '@/platform/texts';

export interface SiteBarFacts {
  isJustCreated: boolean;
  isOffline: boolean;
  /** The collector did not repeat the word that it was sent. */
  hasEchoFailed: boolean;
  findsDevices: boolean;
  /** The device that shows the site has no network. */
  isWithoutNetwork: boolean;
  /** The service itself does not answer. */
  serverError: boolean;
}

interface SiteBar {
  barType: 'configuring' | 'auto-discovery' | 'error' | 'notice';
  barAgentStatus: TextKey;
  barAgentStatusInfo?: TextKey;
}

const withoutDiscovery: SiteBar = {
  barType: 'auto-discovery',
  barAgentStatus: 'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.BANNER',
};

/** What people must know before they trust what they see of a site; the most important thing only. */
export function siteBarOf(site: SiteBarFacts): SiteBar | undefined {
  if (site.isJustCreated) {
    // A collector that is still being set up comes and goes, which is no reason to worry.
    return site.findsDevices
      ? { barType: 'configuring', barAgentStatus: 'CONFIGURING_BE_PATIENT' }
      : withoutDiscovery;
  }
  if (site.isWithoutNetwork) {
    return {
      barType: 'error',
      barAgentStatus: 'SITES.NO_NETWORK',
      barAgentStatusInfo: 'SITE.NEWS_ONCE_CONNECTED',
    };
  }
  if (site.serverError) {
    return {
      barType: 'error',
      barAgentStatus: 'CANT_CONNECT_SERVER',
      barAgentStatusInfo: 'PLEASE_TRY_AGAIN',
    };
  }
  if (site.isOffline) return { barType: 'error', barAgentStatus: 'AGENT_OFFLINE' };
  if (site.hasEchoFailed) {
    return {
      barType: 'notice',
      barAgentStatus: 'NETWORK_DELAYS',
      barAgentStatusInfo: 'CONTACT_SUPPORT',
    };
  }
  return site.findsDevices ? undefined : withoutDiscovery;
}
