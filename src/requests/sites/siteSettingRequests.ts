import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';

const setting = (siteId: number, key: string) =>
  userAddress('agent/:agent_id/settings/:key', { agent_id: siteId, key });

/** Binds the site to the machine with this hardware address. */
export const migrateAgent = (siteId: number, address: string) =>
  httpClient.put(userAddress('agent/:agent_id/bound_mac_address', { agent_id: siteId }), {
    bound_mac_address: address,
  });

/** "SILENT" hides the warning that a large network is only partly watched. */
export const setBigNetworksAlertFlag = (siteId: number, value: string) =>
  httpClient.put(setting(siteId, 'big-networks-alert'), { big_networks_alert: value });

/** Whether the collector shows its own pages on the local network. */
export const setAgentLocalInterface = (siteId: number, isOn: boolean) =>
  httpClient.put(setting(siteId, 'http-local-interface'), { http_local_interface: isOn });

/** How often all sensors of the site are read. */
export const setReadingsPerHour = (siteId: number, sensor_hourly_frequency: number) =>
  httpClient.put(setting(siteId, 'sensor-hourly-frequency'), { sensor_hourly_frequency });
