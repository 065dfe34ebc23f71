import type { Agent } from '@/domain/sites/Agent';
import { statusOf } from './siteStatus';

/** A site may count twice: one that is down can have important devices offline as well. */
export function countSites(sites: Agent[]) {
  const counts = { healthyCount: 0, issueCount: 0, downCount: 0 };
  for (const site of sites) {
    const isActive = site.access_right?.mode === 'ACTIVE';
    const devicesOffline = site.important_devices_offline ?? 0;
    const issues = site.discovered_issues_count ?? 0;
    const isOnline = site.isOnline();
    const isDown = statusOf(site.status) === 'OFFLINE';
    if (isActive && isOnline && devicesOffline === 0 && issues === 0) counts.healthyCount++;
    if ((isActive && devicesOffline > 0) || (issues > 0 && !isDown)) counts.issueCount++;
    if (isActive && isDown) counts.downCount++;
  }
  return counts;
}
