import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { patienceWith } from './outageAlerts';

const ALERT_SETTINGS =
  /\/(alert|alert-level|alert-profile|event-profile|monitoring-profile|communication-channel)\b/;

/** What people were told, and outages on demand, for browser tests and for trying things by hand. */
export const addRoutes: AddRoutes = ({ everyone, world: { records, now } }) => {
  everyone.use('/user-api/*', async (c, next) => {
    if (c.req.method !== 'GET' && ALERT_SETTINGS.test(c.req.path)) records.sentAlerts();
    await next();
  });

  everyone.get('/sample/alerts', (c) => c.json(records.sentAlerts()));

  everyone.on(['POST', 'DELETE'], '/sample/outages/:site/:device?', (c) => {
    const { site, device } = c.req.param() as { site: string; device?: string };
    const thing = device
      ? records.devices.of(Number(site)).get(Number(device))
      : records.sites.get(Number(site));
    if (!thing) throw notFound('site or device');
    // It counts at once, since whoever asks for it wants to see what follows.
    const from = now() - patienceWith(thing);
    if (c.req.method === 'POST') records.timeline.takeDown(thing, { from });
    else records.timeline.bringBack(thing);
    return c.body(null, 204);
  });
};
