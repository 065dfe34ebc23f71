import type { AgentState } from '@/domain/sites/agentState';
import { isOnline } from '@/domain/sites/siteStatus';
import { inject } from '@/platform/injector';

const DEVICES = 'app.agent.devices';

/** The important devices behind a site's figures, where there are any to look at. */
export function importantDevicesLink(site: AgentState) {
  const { id, status, importantDevicesTotal = 0, importantDevicesOffline = 0 } = site;
  const hasDevices = isOnline(status) && importantDevicesTotal > 0;
  if (!hasDevices || !inject('canOpen')(DEVICES)) return undefined;
  const offlineOnly = importantDevicesOffline > 0 && { display_offline: true };
  return { to: DEVICES, params: { agentId: id, display_vital: true, ...offlineOnly } };
}
