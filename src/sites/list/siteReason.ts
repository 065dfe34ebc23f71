/*
 * Puts a site's state into short lines of text, for its row in the list and its popup on the map.
 * The colour passed in picks the kind of reason. Offline lines depend on the present time, so both
 * callers run this inside useLive.
 */
import type { AgentState } from '@/domain/sites/agentState';
import { fromNow, relativeTexts } from '@/platform/dates';
import { translate } from '../sites.texts';
import type { HealthColor } from './siteHealth';

const spans = { ...relativeTexts, s: 'less than 1 min' };

/** Why a site needs attention, in words; one line for each reason. */
export function siteReason(site: AgentState, color: HealthColor): string[] {
  const { status, importantDevicesOffline = 0, importantDevicesTotal = 0 } = site;
  if (color === 'offline') {
    // An empty span falls back to the plain word for offline.
    const span = fromNow(status.lastChange, { withoutSuffix: true, texts: spans });
    return [span ? translate('SITES.OFFLINE_FOR', { span }) : translate('SITES.OFFLINE')];
  }
  // Two important devices offline and no findings give one line; if both figures are 0, the list
  // is empty.
  if (color === 'favourites') {
    const findings = site.discoveredIssuesCount ?? 0;
    return [
      importantDevicesOffline > 0 &&
        translate('SITES.IMPORTANT_OFFLINE', { count: importantDevicesOffline }),
      findings > 0 && translate('SITES.SECURITY_ISSUES', { count: findings }),
    ].filter((line) => line !== false);
  }
  return [
    importantDevicesTotal > 0
      ? translate('SITES.IMPORTANT_ONLINE', { count: importantDevicesTotal })
      : translate('SITES.ONLINE'),
  ];
}
