/*
 * Reads and writes the settings, capabilities and booked features of one site. Reads go through
 * `read`, which asks the service and hands the answer to `takeInSites`; writes save first and then
 * report the accepted value through `sitesWritten`. The results therefore reach callers through
 * the shared sites data and not through the promises, which carry no value. The history is the
 * exception: its answer goes straight to the caller.
 */
import type { SiteChanges, SiteSettings, SpeedTestThreshold } from '@/requests/sites/agentRecord';
import { agentHistoryHandler } from '@/requests/sites/siteNetworkHandlers';
import {
  agentCapabilityHandler,
  agentFeatureHandler,
  agentSettingsHandler as handler,
} from '@/requests/sites/siteSettingHandlers';
import { siteSettingsOf } from '@/requests/sites/siteSettings';
import { beforeAsking } from '../core/acceptedWrites';
import { siteLifetime } from './siteLifetime';
import type { SitesData } from './sitesData';
import { sitesWritten, takeInSites } from './takeInSites';

/** What is set and booked for a site; without an id, for the open one. */
export function createSiteSettings(data: SitesData) {
  // Evaluated anew at each call that leaves out the id, so it follows the open site. The cast
  // assumes that a site is open by then.
  const openId = () => data.current.id as number;
  // `newsIn` puts the bare answer in the place that it has within a site.
  const read = async <Answer>(
    siteId: number,
    ask: (siteId: number, lifetime: AbortSignal) => Promise<Answer>,
    newsIn: (answer: Answer) => Omit<SiteChanges, 'id'>,
  ): Promise<void> => {
    // Taken before the request goes out, so that it marks the time of the question and not that of
    // the answer.
    const asked = beforeAsking();
    const answer = await ask(siteId, siteLifetime.signal);
    // The id comes after the spread, so the site that was asked about decides where the answer
    // goes. The record holds just one part of the site, hence `isPartial`.
    takeInSites([{ ...newsIn(answer), id: siteId }], { asked, isPartial: true });
  };

  /** A setting counts once the service has accepted it. */
  const setter =
    <Value>(
      save: (id: number, value: Value) => Promise<unknown>,
      settingsOf: (value: Value) => SiteSettings,
    ) =>
    async (value: Value, siteId = openId()): Promise<void> => {
      // `siteId` was settled when the call began, so opening another site during the save doesn't
      // redirect the value. A rejected save leaves through here and reaches the caller.
      await save(siteId, value);
      sitesWritten([{ id: siteId, settings: settingsOf(value) }]);
    };

  return {
    // The answer itself becomes the limit: an answer X is taken in as `{ feature: { limit: X } }`.
    getAgentFeatures: (siteId = openId()): Promise<void> =>
      read(siteId, agentFeatureHandler.getAgentFeatures, (limit) => ({ feature: { limit } })),
    fetchAgentCapabilities: (siteId = openId()): Promise<void> =>
      read(siteId, agentCapabilityHandler.fetchAgentCapabilities, (capabilities) => ({
        capabilities,
      })),
    getAgentSettings: (siteId = openId()): Promise<void> =>
      read(siteId, handler.getAgentSettings, (settings) => ({ settings })),

    /** The end of a snooze counts in seconds here, as the service has it. */
    async setAgentAlertLevel(
      alert_level: 'ALL' | 'NONE',
      wake_up_timestamp?: number,
      siteId = openId(),
    ): Promise<void> {
      await handler.setAgentAlertLevel(siteId, alert_level, wake_up_timestamp);
      // A missing end becomes an explicit null in the settings, while the request above gets it as
      // undefined.
      const settings = { alert_level, wake_up_timestamp: wake_up_timestamp ?? null };
      sitesWritten([{ id: siteId, settings: siteSettingsOf(settings) }]);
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
    /** Whether the collector measures all the time how long devices take to answer. */
    setPingRtdSetting: setter(handler.setPingRtdSetting, (rtd_scan) => ({ rtd_scan })),
    setAutoSpeedTest: setter(handler.setAutoSpeedTest, (auto_speed_test) => ({ auto_speed_test })),
    setSpeedTestThreshold: setter(handler.setSpeedTestThreshold, (speed_test_threshold) => ({
      speed_test_threshold,
    })),
    // Answers at once from what is already loaded and asks nothing. An unknown site, or one
    // without a threshold, gives an empty object.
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
