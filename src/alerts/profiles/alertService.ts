import type { Agent } from '@/domain/sites/Agent';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import {
  type AlertProfile,
  type AlertRule,
  alertProfileHandler,
  type SiteAlertMedium,
  type SiteAlertName,
  type SiteAlerts,
  siteAlertHandler,
} from './alertProfileHandlers';

declare module '@/platform/injector' {
  interface Services {
    alertService: ReturnType<typeof createAlertService>;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The rules of an alert profile were saved. */
    alertEventsUpdatedEvent: [];
  }
}

/** The profile that all devices of a site may share. */
export const STANDARD_PROFILE = 1;

interface DeviceAlerts {
  /** The profile that was made for this device alone. */
  custom_alert?: number;
  /** The profile that watches it. */
  current_alert?: number | undefined;
}

const COUNTED = [
  'status',
  'new_device',
  'new_security_issue',
  'network_performance_decay',
] as const;

const createData = () => ({
  alerts: {} as Record<number, AlertProfile>,
  devices_map: {} as Record<number, DeviceAlerts>,
  /** Devices by the kind of their profile, site alerts that are on, shared alerts that watch here. */
  dashboard: { standard: 0, custom: 0, agent: 0, shared: 0 },
  agent_alerts: undefined as SiteAlerts | undefined,
});

/** Who is told what about the open site and its devices. */
export function createAlertService() {
  const data = createData();
  let lastRules: Promise<void> = Promise.resolve();
  const siteId = () => {
    const id = inject('agentService').getCurrentAgentID();
    if (id === undefined) throw new Error('Agent undefined');
    return id;
  };

  const count = (profileId: number, change: 1 | -1) => {
    data.dashboard[profileId === STANDARD_PROFILE ? 'standard' : 'custom'] += change;
  };

  function take(profileId: number | undefined, deviceId: number): void {
    const profile = profileId ? data.alerts[profileId] : undefined;
    if (!profile?.monitored_devices.includes(deviceId)) return;
    profile.monitored_devices = profile.monitored_devices.filter((id) => id !== deviceId);
    count(profile.id, -1);
    const entry = data.devices_map[deviceId];
    if (entry) entry.current_alert = undefined;
  }

  function give(profileId: number | undefined, deviceId: number): void {
    const profile = profileId ? data.alerts[profileId] : undefined;
    if (!profile || profile.monitored_devices.includes(deviceId)) return;
    profile.monitored_devices = [...profile.monitored_devices, deviceId];
    count(profile.id, 1);
    data.devices_map[deviceId] = { ...data.devices_map[deviceId], current_alert: profile.id };
  }

  function move(deviceId: number, next: number | undefined): void {
    take(service.getDeviceCurrentAlert(deviceId), deviceId);
    give(next, deviceId);
    inject('deviceService').updateDevicesAlerts([deviceId]);
  }

  const service = {
    data,

    async getAlerts(agentId: number, lifetime = siteLifetime.signal): Promise<void> {
      const profiles = await alertProfileHandler.getProfiles(agentId, lifetime);
      const { agent, shared } = data.dashboard;
      Object.assign(data, {
        alerts: Object.fromEntries(profiles.map((profile) => [profile.id, profile])),
        devices_map: {},
        dashboard: { standard: 0, custom: 0, agent, shared },
      });
      const { getDevice } = inject('deviceService');
      for (const { id, device_id, monitored_devices } of profiles) {
        if (device_id) {
          data.devices_map[device_id] = { ...data.devices_map[device_id], custom_alert: id };
        }
        for (const deviceId of monitored_devices.filter(getDevice)) {
          data.devices_map[deviceId] = { ...data.devices_map[deviceId], current_alert: id };
          count(id, 1);
        }
      }
      service.refreshSharedAlertsCounter();
      inject('deviceService').updateDevicesAlerts();
    },

    async getAgentAlerts(lifetime = siteLifetime.signal): Promise<SiteAlerts> {
      const alerts = await siteAlertHandler.getAlerts(siteId(), lifetime);
      keepSiteAlerts(alerts);
      return alerts;
    },
    createAgentAlert: (name: SiteAlertName, medium: SiteAlertMedium) =>
      switchSiteAlert(name, medium, true),
    deleteAgentAlert: (name: SiteAlertName, medium: SiteAlertMedium) =>
      switchSiteAlert(name, medium, false),

    getDeviceCurrentAlert: (deviceId: number) => data.devices_map[deviceId]?.current_alert,
    getDeviceCustomAlert: (deviceId: number) => data.devices_map[deviceId]?.custom_alert,
    getAlertById: (profileId: number): AlertProfile | undefined => data.alerts[profileId],

    /** Makes a profile for one device; it watches nothing until the device is moved to it. */
    async createAlert(deviceId: number): Promise<void> {
      const { id } = await alertProfileHandler.createProfile(siteId(), deviceId);
      if (!id) return;
      data.alerts[id] = { id, device_id: deviceId, monitored_devices: [], event_handlers: [] };
      data.devices_map[deviceId] = { ...data.devices_map[deviceId], custom_alert: id };
      liveChanged();
    },

    /** 0 or nothing in place of a profile: the device is watched by none. */
    async updateDeviceCurrentAlert(
      deviceId: number,
      next: number | null | undefined,
      former: number | null | undefined,
    ): Promise<void> {
      const { watchDevice, forgetDevice } = alertProfileHandler;
      if (next) await watchDevice(siteId(), next, deviceId);
      else if (former) await forgetDevice(siteId(), former, deviceId);
      move(deviceId, next || undefined);
    },

    addAlertEventHandler(profileId: number, rule: AlertRule): void {
      service.removeAlertEventHandler(profileId, rule);
      data.alerts[profileId]?.event_handlers.push(rule);
    },
    removeAlertEventHandler(
      profileId: number,
      { event_id, medium_id }: Pick<AlertRule, 'event_id' | 'medium_id'>,
    ): void {
      const profile = data.alerts[profileId];
      if (!profile) return;
      profile.event_handlers = profile.event_handlers.filter(
        (rule) => rule.event_id !== event_id || rule.medium_id !== medium_id,
      );
    },
    async updateAlertEvents(profileId: number): Promise<void> {
      const { event_handlers = [] } = data.alerts[profileId] ?? {};
      await alertProfileHandler.setRules(siteId(), profileId, event_handlers);
      rootScope.$broadcast('alertEventsUpdatedEvent');
    },
    /**
     * Changes rules and saves them; a refusal leaves the profile as it was. One after the other, since
     * each time all rules are sent: the next change must not carry along a refused one.
     */
    changeRules(profileId: number, change: () => void): Promise<void> {
      const saving = lastRules.then(() => saveRules(profileId, change));
      lastRules = saving.catch(() => {});
      return saving;
    },

    refreshSharedAlertsCounter(): void {
      const site: Agent | undefined = inject('agentService').getCurrentAgent();
      const ofDevices = inject('deviceService').data.devices.flatMap(
        ({ event_profile_ids }) => event_profile_ids,
      );
      data.dashboard.shared = new Set([...(site?.event_profile_ids ?? []), ...ofDevices]).size;
    },

    /** The device got an alert of its own, or (1) lost it: many devices are changed at once elsewhere. */
    updateServiceData(deviceId: number, profileId: number | undefined, isRemoved: 0 | 1): void {
      move(deviceId, isRemoved ? undefined : profileId);
    },
    forgetDevices(ids: readonly number[]): void {
      for (const id of ids) {
        take(service.getDeviceCurrentAlert(id), id);
        delete data.devices_map[id];
      }
    },
    clearData(): void {
      Object.assign(data, createData());
    },
  };

  async function saveRules(profileId: number, change: () => void): Promise<void> {
    const before = data.alerts[profileId]?.event_handlers ?? [];
    change();
    try {
      await service.updateAlertEvents(profileId);
    } catch (error) {
      const profile = data.alerts[profileId];
      if (profile) profile.event_handlers = before;
      throw error;
    }
  }

  function keepSiteAlerts(alerts: SiteAlerts): void {
    data.agent_alerts = alerts;
    data.dashboard.agent = COUNTED.filter(
      (name) => alerts[name]?.email || alerts[name]?.mobile,
    ).length;
    liveChanged();
  }

  async function switchSiteAlert(
    name: SiteAlertName,
    medium: SiteAlertMedium,
    isOn: boolean,
  ): Promise<void> {
    const { switchOn, switchOff } = siteAlertHandler;
    await (isOn ? switchOn : switchOff)(siteId(), name, medium);
    if (!data.agent_alerts) return;
    const key = name.replaceAll('-', '_') as keyof SiteAlerts;
    const told = { email: false, mobile: false, ...data.agent_alerts[key], [medium]: isOn };
    keepSiteAlerts({ ...data.agent_alerts, [key]: told });
  }

  return service;
}
