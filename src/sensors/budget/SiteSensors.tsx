import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { MetricsUsage } from './MetricsUsage';

/** Among the settings of the open site: leads to where its sensors are managed. */
export function SiteSensors() {
  const siteId = useLive(() => inject('agentService').getCurrentAgentID());
  return siteId && <MetricsUsage agentId={siteId} />;
}
