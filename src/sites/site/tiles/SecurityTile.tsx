/*
 * Draws the tile for the scans of the current site from what securityStateOf derives: the issues,
 * the classes for the look and a text on paused scans. The number of new devices comes from the
 * parent instead. Without a current site nothing is drawn.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';
import { securityStateOf } from './securityState';

/** What the security scans have found, and how many devices are new. */
export function SecurityTile({ discoveredDevices }: { discoveredDevices: number }) {
  const state = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return site && securityStateOf(site);
  });
  if (!state) return null;
  // A record without a count arrives here as 0, so the tile then shows the plain icon.
  const { tileClass, tileInfoClass, tileSubtitle, discovered_issues_count: count } = state;
  return (
    <DashboardNavTile
      icon={count > 0 ? 'security-issues' : 'security'}
      tileTitle={translate('SITE.SECURITY')}
      tileInfo={translate('SITE.SECURITY_ISSUES', { count })}
      tileInfoClass={tileInfoClass}
      tileSubtitle={tileSubtitle && translate(tileSubtitle)}
      tileSubInfo={
        discoveredDevices > 0
          ? translate('SITE.NEW_DEVICES', { count: discoveredDevices })
          : undefined
      }
      cssClass={tileClass}
      navigationState="app.agent.security"
    />
  );
}
