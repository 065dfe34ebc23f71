/*
 * Loads the alerts of the open site and switches single ones on or off per medium. Both ways end
 * in keep, which stores the alerts in the shared data, recounts those that are on and announces
 * the change. A switch goes to the service first, so a refused one changes nothing here.
 */
import { askForLatest, noteWrite } from '@/domain/core/acceptedWrites';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import type { AlertData } from './alertData';
import {
  type SiteAlertMedium,
  type SiteAlertName,
  type SiteAlerts,
  siteAlertHandler,
} from './alertProfileHandlers';

/**
 * Changes of WAN and LAN are stored too, but don't raise the counter.
 */
const COUNTED = [
  'status',
  'new_device',
  'new_security_issue',
  'network_performance_decay',
] as const;

/** Who is told what about the network of the open site. */
export function createSiteAlertSwitches(data: AlertData, siteId: () => number) {
  function keep(alerts: SiteAlerts): void {
    data.agent_alerts = alerts;
    // An alert counts once, whether one medium is on or both.
    data.dashboard.agent = COUNTED.filter(
      (name) => alerts[name]?.email || alerts[name]?.mobile,
    ).length;
    liveChanged();
  }

  const switcher =
    (isOn: boolean) =>
    async (name: SiteAlertName, medium: SiteAlertMedium): Promise<void> => {
      const id = siteId();
      const { switchOn, switchOff } = siteAlertHandler;
      await (isOn ? switchOn : switchOff)(id, name, medium);
      noteWrite(`alerts of site ${id}`);
      // Another site may have been opened meanwhile.
      if (!data.agent_alerts || inject('agentService').getCurrentAgentID() !== id) return;
      // The path has dashes where the data has underscores: wan-change is kept as wan_change.
      const key = name.replaceAll('-', '_') as keyof SiteAlerts;
      // An alert that was absent so far starts with both media off, then the switched one is set.
      const told = { email: false, mobile: false, ...data.agent_alerts[key], [medium]: isOn };
      keep({ ...data.agent_alerts, [key]: told });
    };

  return {
    async getAgentAlerts(lifetime = siteLifetime.signal): Promise<SiteAlerts> {
      const id = siteId();
      const alerts = await askForLatest(`alerts of site ${id}`, () =>
        siteAlertHandler.getAlerts(id, lifetime),
      );
      keep(alerts);
      return alerts;
    },
    createAgentAlert: switcher(true),
    deleteAgentAlert: switcher(false),
  };
}
