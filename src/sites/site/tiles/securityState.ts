import '../site.texts';
import { compareVersions } from '@/domain/sites/compareVersions';
import type { TextKey } from '@/platform/texts';
import type { AgentRecord } from '@/requests/sites/agentRecord';

interface SecurityState {
  tileClass: 'tvx-alerted' | 'tvx-paused' | 'tvx-whole';
  tileInfoClass?: 'tvx-important';
  tileSubtitle?: TextKey;
  discovered_issues_count: number;
}

/** Collectors look into the gateway's ports by themselves before this version, afterwards as set. */
const UPNP_SETTING_SINCE = '1.8.4';

/** What the scans of a site have found, and whether somebody has paused them. */
export function securityStateOf({
  discovered_issues_count = 0,
  version,
  settings = {},
}: Pick<AgentRecord, 'discovered_issues_count' | 'version' | 'settings'>): SecurityState {
  const tileSubtitle = pausedScans(version?.agent, settings);
  if (discovered_issues_count > 0) {
    return {
      tileClass: 'tvx-alerted',
      tileInfoClass: 'tvx-important',
      ...(tileSubtitle && { tileSubtitle }),
      discovered_issues_count,
    };
  }
  return {
    tileClass: tileSubtitle ? 'tvx-paused' : 'tvx-whole',
    ...(tileSubtitle && { tileSubtitle }),
    discovered_issues_count: 0,
  };
}

function pausedScans(
  version: string | undefined,
  { periodical_tasks, upnp_igd_scanner }: NonNullable<AgentRecord['settings']>,
): TextKey | undefined {
  const looksIntoPorts = periodical_tasks?.tcp_ports_scan?.enabled === true;
  const isOlder = compareVersions(version, UPNP_SETTING_SINCE) === 1;
  const looksIntoGateway = isOlder || Boolean(upnp_igd_scanner);
  if (!looksIntoGateway) {
    return looksIntoPorts
      ? 'DASHBOARD.TILE.SECURITY.UPNP_PORTS_SCANNING_PAUSED'
      : 'DASHBOARD.TILE.SECURITY.SOME_SERVICES_PAUSED';
  }
  // Without the setting nobody has paused anything: the site was not asked for it yet.
  const isKnown = periodical_tasks !== undefined;
  return isKnown && !looksIntoPorts ? 'DASHBOARD.TILE.SECURITY.PORTS_SCANNING_PAUSED' : undefined;
}
