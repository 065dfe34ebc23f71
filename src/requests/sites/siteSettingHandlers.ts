/*
 * Reads and writes what can be set on one site, through addresses that are bound once and shared
 * by the handler objects below. A write of a single setting goes through `set`, which puts the
 * setting's key in the address and its value in the body. Settings that are read pass through
 * `siteSettingsOf`, which turns the end of a snooze into milliseconds. `setAgentAlertLevel` sends
 * that moment as it gets it, so a value read here must be divided by 1000 before it goes back.
 */
import { tvxResource } from '@/api/tvxResource';
import type { SiteFeature, SiteSettings, SpeedTestThreshold } from './agentRecord';
import { quickGet, quickList, siteResource } from './siteResource';
import { siteSettingsOf } from './siteSettings';

const settings = siteResource('/settings', quickGet);
/**
 * Declares its own `put` to give it a timeout. The other addresses written to here set none.
 */
const setting = siteResource('/settings/:setting_key', {
  put: { method: 'PUT', timeout: 15_000 },
});
const features = siteResource('/feature', quickList);
const allFeatures = tvxResource('user/:user_id/agent/feature', { actions: quickGet });
const capabilities = siteResource('/capability', quickList);
const vigilCount = siteResource('/vigil-count', quickGet);
const tags = siteResource('/tag');
const timezone = siteResource('/timezone');
const snmpCommunity = siteResource('/snmp-community');
const snmpCredentials = siteResource('/default-snmp-credentials');

/**
 * A key has dashes and the field in the body underscores: `rtd-scan` goes with `{ rtd_scan: true
 * }`. Both must name the same setting, and since the body may be any object, the compiler does not
 * notice when they differ.
 */
const set = (agent_id: number, setting_key: string, body: object) =>
  setting.put({ agent_id, setting_key }, body);

export const agentSettingsHandler = {
  // The undefined holds the place of the second argument, so that the lifetime lands in the third.
  getAgentSettings: async (agent_id: number, lifetime?: AbortSignal) =>
    siteSettingsOf(await settings.get<SiteSettings>({ agent_id }, undefined, lifetime)),
  /** The end of a snooze counts in seconds. */
  setAgentAlertLevel: (id: number, alert_level: 'ALL' | 'NONE', wake_up_timestamp?: number) =>
    set(id, 'alert-level', { alert_level, wake_up_timestamp }),
  setAutoSpeedTest: (id: number, auto_speed_test: boolean) =>
    set(id, 'auto-speed-test', { auto_speed_test }),
  setDeviceAutoDiscovery: (id: number, broadcast_discovery: boolean) =>
    set(id, 'broadcast-discovery', { broadcast_discovery }),
  setDeviceDhcpDiscovery: (id: number, dhcp_device_discovery: boolean) =>
    set(id, 'dhcp-device-discovery', { dhcp_device_discovery }),
  setVigilsFrequencySettings: (id: number, vigils_hourly_frequency: number) =>
    set(id, 'vigils-hourly-frequency', { vigils_hourly_frequency }),
  setPingRtdSetting: (id: number, rtd_scan: boolean) => set(id, 'rtd-scan', { rtd_scan }),
  setSpeedTestSuite: (id: number, speed_test_suite: unknown) =>
    set(id, 'speed-test-suite', { speed_test_suite }),
  setSpeedTestThreshold: (id: number, speed_test_threshold: SpeedTestThreshold) =>
    set(id, 'speed-test-threshold', { speed_test_threshold }),
  setUpnpIGDScanner: (id: number, upnp_igd_scanner: boolean) =>
    set(id, 'upnp-igd-scanner', { upnp_igd_scanner }),
};

export const agentFeatureHandler = {
  // Asked with `query`, because the address is bound with `quickList`. Those bound with `quickGet`
  // are asked with `get`.
  getAgentFeatures: (agent_id: number, lifetime?: AbortSignal) =>
    features.query<SiteFeature[]>({ agent_id }, undefined, lifetime),
  /** The features of all sites of a user, by site id. */
  getAgentsFeatures: (user_id: number) =>
    allFeatures.get<Record<string, SiteFeature[]>>({ user_id }),
};

export const agentCapabilityHandler = {
  fetchAgentCapabilities: (agent_id: number, lifetime?: AbortSignal) =>
    capabilities.query<string[]>({ agent_id }, undefined, lifetime),
};

export const agentVigilCountHandler = {
  getAgentVigils: (agent_id: number, lifetime?: AbortSignal) =>
    vigilCount.get<{ value: number; limit: number }>({ agent_id }, undefined, lifetime),
};

export interface DeviceTag {
  name: string;
  /** A tag with a value is kept by its name, such as "dealer". */
  value?: string;
}

export const agentTagHandler = {
  /** The tags of the site's devices, by device id. */
  getTags: (agent_id: number, lifetime?: AbortSignal) =>
    tags.get<Record<string, DeviceTag[]>>({ agent_id }, undefined, lifetime),
};

export const agentTimezoneHandler = {
  // The zone itself is the body, not a field of an object as with the settings above.
  setTimezone: (agent_id: number, zone: string) => timezone.put({ agent_id }, zone),
};

export const agentSnmpCommunityHandler = {
  // A community that is missing or empty is left out of the body: `{ read: 'public' }` sends just
  // that, with no `write`. Spreading undefined or empty text adds no field.
  setAgentCommunities: (agent_id: number, { read, write }: { read?: string; write?: string }) =>
    snmpCommunity.put({ agent_id }, { ...(read && { read }), ...(write && { write }) }),
};

export const agentSnmpDefaultCredentialsHandler = {
  setSnmpDefaultCredentials: (agent_id: number, credentials: object) =>
    snmpCredentials.put({ agent_id }, credentials),
};
