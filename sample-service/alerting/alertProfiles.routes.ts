/*
 * Manages who is alerted about a site: profiles with rules for its devices, and separate switches
 * for events of the site itself. A device names its profile in `personal_alert`, and the profile
 * keeps no list of its own, so the list route gathers `monitored_devices` from the devices each
 * time. The routes that change a profile or assign it find it through `profileOf`, which refuses
 * an id that the site doesn't have.
 */
import { ALERT_OPTIONS } from '../catalogues/alertOptions';
import { readEach } from '../core/eachRecord';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { AlertProfile } from './alertProfiles.records';

/**
 * The pattern admits just these names and media, so the handler doesn't check them again.
 */
const NAMES =
  '/alert/:name{status|new-device|new-security-issue|network-performance-decay|wan-change|lan-change}/:medium{email|mobile}';

/** Who is told what about a site and its devices. */
export const addRoutes: AddRoutes = ({ site, world: { records } }) => {
  const profileOf = (siteId: number, id: string): AlertProfile => {
    const profile = records.alertProfiles.get(siteId).get(Number(id));
    if (!profile) throw notFound('alert profile');
    return profile;
  };

  site.get('/alert-profile', (c) => {
    const devices = [...records.devices.of(c.var.site.id).values()];
    const profiles = [...records.alertProfiles.get(c.var.site.id).values()];
    return c.json(
      profiles.map((profile) => ({
        ...profile,
        monitored_devices: readEach(devices, ({ id, personal_alert }) =>
          personal_alert?.id === profile.id ? id : [],
        ),
      })),
    );
  });

  site.post('/alert-profile', async (c) => {
    const { device_id } = await c.req.json<{ device_id: number }>();
    const profiles = records.alertProfiles.get(c.var.site.id);
    if (!records.devices.of(c.var.site.id).has(device_id)) throw notFound('device');
    // The standard profile has null here and so never stands in the way.
    if ([...profiles.values()].some((profile) => profile.device_id === device_id)) {
      throw new Refusal(409, 'ALREADY_EXISTS', 'This device has a profile of its own already');
    }
    const id = nextId(profiles);
    // It starts without rules and isn't assigned yet: the device keeps its former `personal_alert`
    // until it is posted to the profile's `/device/` path.
    profiles.set(id, { id, device_id, event_handlers: [] });
    return created(c, id);
  });

  site.put('/alert-profile/:profile{[0-9]+}', async (c) => {
    const body = await c.req.json<Pick<AlertProfile, 'event_handlers'>>();
    refuseOtherFields(body, ['event_handlers']);
    const { event_handlers } = body;
    // All rules are checked before the list is replaced, so one unknown event or medium leaves the
    // old rules as they were. An empty list passes.
    const isKnown = event_handlers.every(
      ({ event_id, medium_id }) =>
        event_id in ALERT_OPTIONS.event && medium_id in ALERT_OPTIONS.action,
    );
    if (!isKnown) throw new Refusal(400, 'UNKNOWN_RULE', 'There is no such event or medium');
    profileOf(c.var.site.id, c.req.param('profile')).event_handlers = event_handlers;
    return done(c);
  });

  site.on(['POST', 'DELETE'], '/alert-profile/:profile{[0-9]+}/device/:watched', (c) => {
    const { id } = profileOf(c.var.site.id, c.req.param('profile'));
    const device = records.devices.of(c.var.site.id).get(Number(c.req.param('watched')));
    if (!device) throw notFound('device');
    // A device can name one profile only, so assigning it here takes it away from another.
    device.personal_alert = c.req.method === 'POST' ? { id } : null;
    return done(c);
  });

  site.get('/alert', (c) => c.json(records.siteAlerts.get(c.var.site.id)));
  site.on(['POST', 'DELETE'], NAMES, (c) => {
    const { name, medium } = c.req.param();
    const alerts = records.siteAlerts.get(c.var.site.id);
    const key = name.replaceAll('-', '_');
    const told = alerts[key] ?? { email: false, mobile: false };
    // The copy keeps the other medium: when both are on, a DELETE on `/alert/status/email` leaves
    // `{ email: false, mobile: true }`.
    alerts[key] = { ...told, [medium]: c.req.method === 'POST' };
    return done(c);
  });
};
