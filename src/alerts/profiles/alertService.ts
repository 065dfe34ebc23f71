/*
 * Keeps, for the open site, which alert profile watches each device and how many devices each kind
 * of profile has. Loading rebuilds this state from the answer of the service; a write goes to the
 * service first and is applied here only if its site is still open. Local changes run through take
 * and give, which change the device list of a profile, the counter and the device map together.
 * The state is one shared object, also handed to the parts for site alerts and profile rules, so
 * it is changed in place and never replaced.
 */
import { askForLatest, noteWrite } from '@/domain/core/acceptedWrites';
import type { Agent } from '@/domain/sites/Agent';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import { createAlertData } from './alertData';
import { type AlertProfile, alertProfileHandler } from './alertProfileHandlers';
import { createProfileRules } from './profileRules';
import { createSiteAlertSwitches } from './siteAlertSwitches';

declare module '@/platform/injector' {
  interface Services {
    alertService: ReturnType<typeof createAlertService>;
  }
}

/** The profile that all devices of a site may share. */
export const STANDARD_PROFILE = 1;

/** Who is told what about the open site and its devices. */
export function createAlertService() {
  const data = createAlertData();
  const siteId = () => {
    const id = inject('agentService').getCurrentAgentID();
    if (id === undefined) throw new Error('Agent undefined');
    return id;
  };
  /** By the time a write is accepted, another one may be: every site has a standard profile. */
  const isOpen = (id: number) => inject('agentService').getCurrentAgentID() === id;

  // Any profile but number 1 counts as custom.
  const count = (profileId: number, change: 1 | -1) => {
    data.dashboard[profileId === STANDARD_PROFILE ? 'standard' : 'custom'] += change;
  };

  // Does nothing unless the profile lists the device, so that a repeated call can't lower the
  // counter twice. The entry keeps custom_alert, by which the device's own profile is found again.
  function take(profileId: number | undefined, deviceId: number): void {
    const profile = profileId ? data.alerts[profileId] : undefined;
    if (!profile?.monitored_devices.includes(deviceId)) return;
    profile.monitored_devices = profile.monitored_devices.filter((id) => id !== deviceId);
    count(profile.id, -1);
    const entry = data.devices_map[deviceId];
    if (entry) entry.current_alert = undefined;
  }

  // The counterpart of take: an unknown profile, or one that already lists the device, changes
  // nothing.
  function give(profileId: number | undefined, deviceId: number): void {
    const profile = profileId ? data.alerts[profileId] : undefined;
    if (!profile || profile.monitored_devices.includes(deviceId)) return;
    profile.monitored_devices = [...profile.monitored_devices, deviceId];
    count(profile.id, 1);
    data.devices_map[deviceId] = { ...data.devices_map[deviceId], current_alert: profile.id };
  }

  // Taking comes first because it looks up the current profile, which giving overwrites; the other
  // way round the device would stay in its former list. From profile 1 to 5, standard loses one
  // and custom gains one. Without a next profile the device is only taken out.
  function move(deviceId: number, next: number | undefined): void {
    take(service.getDeviceCurrentAlert(deviceId), deviceId);
    give(next, deviceId);
    inject('deviceService').updateDevicesAlerts([deviceId]);
  }

  const service = {
    data,
    ...createSiteAlertSwitches(data, siteId),
    ...createProfileRules(data, siteId),

    async getAlerts(agentId: number, lifetime = siteLifetime.signal): Promise<void> {
      // The key must be the same text that the writes pass to noteWrite, here and in the profile
      // rules.
      const answer = await askForLatest(`alert profiles of site ${agentId}`, () =>
        alertProfileHandler.getProfiles(agentId, lifetime),
      );
      // The code below and take and give rely on both lists, so a profile without them is left
      // out.
      const profiles = answer.filter(
        (one) => Array.isArray(one.monitored_devices) && Array.isArray(one.event_handlers),
      );
      // This answer says nothing about these two: agent is set along with the site alerts, and
      // shared is counted anew below.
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
        // Only devices that the device service knows are counted, so they have to be loaded before
        // the profiles.
        for (const deviceId of monitored_devices.filter(getDevice)) {
          data.devices_map[deviceId] = { ...data.devices_map[deviceId], current_alert: id };
          count(id, 1);
        }
      }
      service.refreshSharedAlertsCounter();
      inject('deviceService').updateDevicesAlerts();
    },

    getDeviceCurrentAlert: (deviceId: number) => data.devices_map[deviceId]?.current_alert,
    getDeviceCustomAlert: (deviceId: number) => data.devices_map[deviceId]?.custom_alert,
    getAlertById: (profileId: number): AlertProfile | undefined => data.alerts[profileId],

    /** Makes a profile for one device; it watches nothing until the device is moved to it. */
    async createAlert(deviceId: number): Promise<void> {
      // Fixed before the request, since another site may be open once it is answered.
      const site = siteId();
      const { id } = await alertProfileHandler.createProfile(site, deviceId);
      // Noted even if the site was closed meanwhile, because the write still holds for it.
      noteWrite(`alert profiles of site ${site}`);
      if (!id || !isOpen(site)) return;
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
      const site = siteId();
      const { watchDevice, forgetDevice } = alertProfileHandler;
      // A next profile needs no request to forget the former, as the service replaces it. With
      // neither, nothing is sent.
      if (next) await watchDevice(site, next, deviceId);
      else if (former) await forgetDevice(site, former, deviceId);
      noteWrite(`alert profiles of site ${site}`);
      if (isOpen(site)) move(deviceId, next || undefined);
    },

    refreshSharedAlertsCounter(): void {
      const site: Agent | undefined = inject('agentService').getCurrentAgent();
      const ofDevices = inject('deviceService').data.devices.flatMap(
        ({ event_profile_ids }) => event_profile_ids,
      );
      // A profile shared by several devices, or by the site too, counts once: 3 and 4 at the site
      // with 4 and 5 at devices make 3.
      data.dashboard.shared = new Set([...(site?.event_profile_ids ?? []), ...ofDevices]).size;
    },

    /** The device got an alert of its own, or (1) lost it: many devices are changed at once elsewhere. */
    updateServiceData(deviceId: number, profileId: number | undefined, isRemoved: 0 | 1): void {
      // Changes only the local state; no request is sent from here.
      move(deviceId, isRemoved ? undefined : profileId);
    },
    forgetDevices(ids: readonly number[]): void {
      for (const id of ids) {
        // Must come before the entry is deleted, which holds the current profile.
        take(service.getDeviceCurrentAlert(id), id);
        delete data.devices_map[id];
      }
    },
    clearData(): void {
      Object.assign(data, createAlertData());
    },
  };

  return service;
}
