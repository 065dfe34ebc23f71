import type { AlertProfile, SiteAlerts } from './alertProfileHandlers';

interface DeviceAlerts {
  /** The profile that was made for this device alone. */
  custom_alert?: number;
  /** The profile that watches it. */
  current_alert?: number | undefined;
}

/** What is known of the alerts of the open site. */
export const createAlertData = () => ({
  alerts: {} as Record<number, AlertProfile>,
  devices_map: {} as Record<number, DeviceAlerts>,
  /** Devices by the kind of their profile, site alerts that are on, shared alerts that watch here. */
  dashboard: { standard: 0, custom: 0, agent: 0, shared: 0 },
  agent_alerts: undefined as SiteAlerts | undefined,
});

export type AlertData = ReturnType<typeof createAlertData>;
