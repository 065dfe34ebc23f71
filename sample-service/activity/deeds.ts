/*
 * Decides whether a request is worth an entry in the activity log, and words that entry. `deedOf`
 * takes the first row of `DEEDS` whose method and path fit and calls its function with the request
 * and the records. The middleware calls it once the route has succeeded, so the rows describe the
 * state after the change.
 */
import type { Context } from 'hono';
import type { Records } from '../core/records';
import type { OnDevice } from '../core/routes';
import type { Activity } from './activity.records';

type Deed = Pick<Activity, 'type' | 'subtype' | 'description'>;
type Tell = (c: Context<OnDevice>, records: Records) => Deed | Promise<Deed>;

const connection = (c: Context<OnDevice>, { sessions_to_devices }: Records) => {
  const all = sessions_to_devices.get(c.var.site.id);
  // When a connection is closed, the path ends in its id. When one is opened, it ends in `c2e`,
  // which is no id, so the first of the list is taken. An empty list gives `tcp`.
  const id = c.req.path.split('/').at(-1);
  // A new one stands first.
  return (all.find((one) => one.id === id) ?? all[0])?.protocol ?? 'tcp';
};

/** What people do through the service is written into the log of the site. */
const DEEDS: [method: string, path: RegExp, tell: Tell][] = [
  [
    'POST',
    /\/device\/\d+\/c2e$/,
    (c, records) => {
      const subtype = connection(c, records);
      // A camera stream thus stays out of the `remote-connection` category, which takes types that
      // begin with `click2enter` or `vpn`.
      return subtype === 'rtsp'
        ? { type: 'camera_streaming', description: 'Live picture watched' }
        : { type: 'click2enter', subtype, description: 'Remote connection opened' };
    },
  ],
  [
    'DELETE',
    /\/c2e\/[^/]+$/,
    (c, records) => ({
      type: 'click2enter_terminated',
      subtype: connection(c, records),
      description: 'Remote connection closed',
    }),
  ],
  [
    'POST',
    /\/agent\/\d+\/vpn$/,
    () => ({ type: 'vpn', subtype: 'started', description: 'VPN started' }),
  ],
  [
    'DELETE',
    /\/agent\/\d+\/vpn\/\d+$/,
    () => ({ type: 'vpn', subtype: 'terminated', description: 'VPN closed' }),
  ],
  [
    'GET',
    /\/camera\/snapshot$/,
    () => ({ type: 'camera_snapshot', description: 'Snapshot taken' }),
  ],
  [
    'POST',
    /\/configuration\/[^/]+$/,
    () => ({ type: 'device_configuration_restore', description: 'Configuration restored' }),
  ],
  ['POST', /\/action\/reboot$/, () => ({ type: 'device_reboot', description: 'Rebooted' })],
  [
    'POST',
    /\/action\/update-firmware$/,
    () => ({ type: 'update_firmware', description: 'Firmware updated' }),
  ],
  [
    'PUT',
    /\/outlet\/[^/]+\/cycle$/,
    () => ({ type: 'outlet_power_cycle', description: 'Outlet turned off and on' }),
  ],
  [
    'PUT',
    /\/outlet\/[^/]+$/,
    async (c) => {
      // The route may have read the body already; Hono keeps it, so it can be read again.
      const { power } = await c.req.json<{ power: 'ON' | 'OFF' }>();
      return {
        type: `outlet_power_${power.toLowerCase()}`,
        description: `Outlet turned ${power.toLowerCase()}`,
      };
    },
  ],
  [
    'PUT',
    /\/settings\/alert-level$/,
    (c) => {
      // These are the settings after the change. A wake-up time turns "off" into "snoozed", unless
      // the level is `ALL`.
      const { alert_level, wake_up_timestamp } = c.var.site.settings;
      const off = wake_up_timestamp ? 'Alerts snoozed' : 'Alerts turned off';
      return {
        type: 'agent_alert_level',
        description: alert_level === 'ALL' ? 'Alerts turned on' : off,
      };
    },
  ],
];

/**
 * Gives undefined when no row fits, and a promise from the row that reads the body, so the caller
 * has to await it.
 */
export const deedOf = (c: Context<OnDevice>, records: Records) =>
  DEEDS.find(([method, path]) => method === c.req.method && path.test(c.req.path))?.[2](c, records);
