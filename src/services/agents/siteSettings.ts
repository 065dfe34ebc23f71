/*
 * Reads and saves the settings, features and capabilities of a site, and passes each result to
 * takeInSites as a partial change. Reads carry the signal of siteLifetime, so they can end with
 * the site, while saves are sent without it. The history is the exception among the reads: it is
 * returned to the caller and not stored.
 */
import type { SiteChanges, SiteSettings, SpeedTestThreshold } from '@/requests/sites/agentRecord';
import { agentHistoryHandler } from '@/requests/sites/siteNetworkHandlers';
import {
  agentCapabilityHandler,
  agentFeatureHandler,
  agentSettingsHandler as handler,
} from '@/requests/sites/siteSettingHandlers';
import { siteLifetime } from '../siteLifetime';
import { takeInSites } from '../takeInSites';
import type { SitesData } from './sitesData';

/**
 * The one way by which this code changes a site. Only the parts that are given are handed over,
 * marked as partial, and without an id nothing happens.
 */
const update = (id: number | undefined, changes: Omit<SiteChanges, 'id'>): void => {
  if (id !== undefined) takeInSites([{ ...changes, id }], { isPartial: true });
};

/** What is set and booked for a site; without an id, for the open one. */
export function createSiteSettings(data: SitesData) {
  // Used as a default parameter, so it is evaluated when a call begins. A save that is still
  // waiting when another site opens therefore still updates the site it was meant for.
  const openId = () => data.current.id as number;

  /** A setting counts once the service has accepted it. */
  const setter =
    <Value>(
      save: (id: number, value: Value) => Promise<unknown>,
      settingsOf: (value: Value) => SiteSettings,
    ) =>
    async (value: Value, siteId = openId()): Promise<void> => {
      // If this rejects, the next line is not reached: the stored setting keeps its old value and
      // the caller gets the error.
      await save(siteId, value);
      // settingsOf turns the bare value into the field of the record: setAutoSpeedTest(true)
      // stores { auto_speed_test: true } once it is accepted.
      update(siteId, { settings: settingsOf(value) });
    };

  return {
    async getAgentFeatures(siteId = openId()): Promise<void> {
      const limit = await agentFeatureHandler.getAgentFeatures(siteId, siteLifetime.signal);
      update(siteId, { feature: { limit } });
    },
    async fetchAgentCapabilities(siteId = openId()): Promise<void> {
      const { fetchAgentCapabilities } = agentCapabilityHandler;
      // The await stands inside the argument, so update runs only after the answer has come, and
      // not at all if the request fails or is aborted.
      update(siteId, { capabilities: await fetchAgentCapabilities(siteId, siteLifetime.signal) });
    },
    async getAgentSettings(siteId = openId()): Promise<void> {
      update(siteId, { settings: await handler.getAgentSettings(siteId, siteLifetime.signal) });
    },

    /** A snooze ends at a time in seconds. */
    async setAgentAlertLevel(
      alert_level: 'ALL' | 'NONE',
      wake_up_timestamp?: number,
      siteId = openId(),
    ): Promise<void> {
      await handler.setAgentAlertLevel(siteId, alert_level, wake_up_timestamp);
      // Without a time the stored value becomes null and not undefined, so that the end of an
      // earlier snooze is overwritten explicitly.
      const settings = { alert_level, wake_up_timestamp: wake_up_timestamp ?? null };
      update(siteId, { settings });
    },
    setDeviceAutoDiscovery: setter(handler.setDeviceAutoDiscovery, (broadcast_discovery) => ({
      broadcast_discovery,
    })),
    setDeviceDhcpDiscovery: setter(handler.setDeviceDhcpDiscovery, (dhcp_device_discovery) => ({
      dhcp_device_discovery,
    })),
    setUpnpIGDScanner: setter(handler.setUpnpIGDScanner, (upnp_igd_scanner) => ({
      upnp_igd_scanner,
    })),
    setAutoSpeedTest: setter(handler.setAutoSpeedTest, (auto_speed_test) => ({ auto_speed_test })),
    setSpeedTestThreshold: setter(handler.setSpeedTestThreshold, (speed_test_threshold) => ({
      speed_test_threshold,
    })),
    // Reads what is already stored and sends no request. A site that is unknown, or has no
    // threshold yet, gives an empty object, so callers can read its fields without a check.
    getSpeedTestThreshold: (siteId = openId()): SpeedTestThreshold =>
      data.agents[siteId]?.settings?.speed_test_threshold ?? {},

    /** Both ends count in seconds. */
    getHistoryWithTimeFrame: (
      from: number,
      to: number,
      group?: string,
      event?: string,
      deviceId?: number,
      type?: string,
      siteId = openId(),
    ) =>
      agentHistoryHandler.getHistoryWithTimeFrame(
        siteId,
        from,
        to,
        group,
        event,
        deviceId,
        type,
        siteLifetime.signal,
      ),
  };
}
