import { ownUser } from '@/api/actingUser';
import { create } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';

/** Each person is told in their own way, also a deputy: so the path has the own id. */
const ofUser = { defaults: ownUser };
const site = 'user/:user_id/agent/:agent_id';

const profiles = tvxResource(`${site}/alert-profile`, {
  ...ofUser,
  actions: {
    create,
    query: {
      isList: true,
      needs: ['id', 'monitored_devices', 'event_handlers'],
      kinds: { monitored_devices: 'list', event_handlers: 'list' },
    },
  },
});
const profile = tvxResource(`${site}/alert-profile/:profile_id`, ofUser);
const monitored = tvxResource(`${site}/alert-profile/:profile_id/device/:device_id`, ofUser);
const quick = { timeout: 15_000 };
const siteAlerts = tvxResource(`${site}/alert`, { ...ofUser, actions: { get: quick } });
const quickActions = {
  ...ofUser,
  actions: {
    get: quick,
    post: { method: 'POST', ...quick },
    delete: { method: 'DELETE', ...quick },
  },
} as const;
const siteAlert = tvxResource(`${site}/alert/:alert_name/:medium_name`, quickActions);
const groupAlert = tvxResource(`${site}/device-group/:group_name/alert`, quickActions);

/** How an alert is sent: by e-mail (1), or as a push notification (2). */
export type MediumId = 1 | 2;

/** Whether an event of a device is told in one way. */
export interface AlertRule {
  event_id: number;
  medium_id: MediumId;
  enabled: boolean;
}

/** Which events of its devices reach the person. */
export interface AlertProfile {
  /** 1 is the standard profile of a site. */
  id: number;
  /** The one device that a custom profile is for. */
  device_id?: number | null;
  monitored_devices: number[];
  event_handlers: AlertRule[];
}

export type SiteAlertMedium = 'email' | 'mobile';
export type SiteAlertName =
  | 'status'
  | 'new-device'
  | 'new-security-issue'
  | 'network-performance-decay'
  | 'wan-change'
  | 'lan-change';

type Told = Record<SiteAlertMedium, boolean>;
/** Events of the site itself. */
export interface SiteAlerts {
  status: Told;
  new_device: Told;
  new_security_issue?: Told;
  network_performance_decay?: Told;
  wan_change?: Told;
  lan_change?: Told;
}

export const alertProfileHandler = {
  getProfiles: (agent_id: number, lifetime?: AbortSignal) =>
    profiles.query<AlertProfile[]>({ agent_id }, undefined, lifetime),
  createProfile: (agent_id: number, device_id: number) =>
    profiles.create<{ id: number }>({ agent_id }, { device_id }),
  setRules: (agent_id: number, profile_id: number, event_handlers: AlertRule[]) =>
    profile.put({ agent_id, profile_id }, { event_handlers }),
  /** A device has at most one profile: the new one takes the place of the former. */
  watchDevice: (agent_id: number, profile_id: number, device_id: number) =>
    monitored.post({ agent_id, profile_id, device_id }),
  forgetDevice: (agent_id: number, profile_id: number, device_id: number) =>
    monitored.delete({ agent_id, profile_id, device_id }),
};

export const siteAlertHandler = {
  getAlerts: (agent_id: number, lifetime?: AbortSignal) =>
    siteAlerts.get<SiteAlerts>({ agent_id }, undefined, lifetime),
  switchOn: (agent_id: number, alert_name: SiteAlertName, medium_name: SiteAlertMedium) =>
    siteAlert.post({ agent_id, alert_name, medium_name }),
  switchOff: (agent_id: number, alert_name: SiteAlertName, medium_name: SiteAlertMedium) =>
    siteAlert.delete({ agent_id, alert_name, medium_name }),
};

/** Alerts of a whole group of devices. */
export const deviceGroupAlertHandler = {
  get: <Alerts>(agent_id: number, group_name: string) =>
    groupAlert.get<Alerts>({ agent_id, group_name }),
  create: (agent_id: number, group_name: string, body?: object) =>
    groupAlert.post({ agent_id, group_name }, body),
  delete: (agent_id: number, group_name: string) => groupAlert.delete({ agent_id, group_name }),
};
