import { LazyMap } from '../core/LazyMap';

/** Whether an event of a device is told by e-mail (1) or on the phone (2). */
interface AlertRule {
  event_id: number;
  medium_id: number;
  enabled: boolean;
}

/** A device's `personal_alert` names the profile that watches it. */
export interface AlertProfile {
  id: number;
  /** Of a profile that was made for one device. */
  device_id: number | null;
  event_handlers: AlertRule[];
}

type Told = { email: boolean; mobile: boolean };

declare module '../core/records' {
  interface Records {
    /** By site, then by id. */
    alertProfiles: LazyMap<number, Map<number, AlertProfile>>;
    /** What happens to the site itself, by site, then by the name of the event. */
    siteAlerts: LazyMap<number, Record<string, Told>>;
  }
}

export const STANDARD = 1;

/** Went offline and back, by e-mail and on the phone. */
const standardRules = (): AlertRule[] =>
  [1, 2].flatMap((event_id) => [1, 2].map((medium_id) => ({ event_id, medium_id, enabled: true })));

export const records = {
  alertProfiles: () =>
    new LazyMap(
      () =>
        new Map<number, AlertProfile>([
          [STANDARD, { id: STANDARD, device_id: null, event_handlers: standardRules() }],
        ]),
    ),
  siteAlerts: () =>
    new LazyMap(
      (): Record<string, Told> => ({
        status: { email: true, mobile: true },
        new_device: { email: false, mobile: false },
        new_security_issue: { email: true, mobile: false },
        network_performance_decay: { email: false, mobile: false },
        wan_change: { email: false, mobile: false },
        lan_change: { email: false, mobile: false },
      }),
    ),
};
