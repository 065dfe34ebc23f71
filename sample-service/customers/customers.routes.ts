/*
 * Keeps the customers of each site in `world.records.customers` and derives a blocking schedule
 * from the type of a device. Adding and deleting turn guests away before anything else is read or
 * changed. The renewal of credentials hangs on `everyone`, outside the groups, so it needs no
 * session and searches the customers of all sites.
 */
import { isMailAddress, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { findAccount } from '../session/credentials';
import { refuseGuest } from '../sites/siteAccess';

/**
 * Minutes, unlike the constants of the same names in core/time, which are milliseconds.
 */
const DAY = 1440;
const HOUR = 60;

/** Who uses the customer application of a site, and when they keep which device off the network. */
export const addRoutes: AddRoutes = ({ site, device, everyone, world }) => {
  const { customers } = world.records;

  site.get('/customer', (c) => c.json([...customers.get(c.var.site.id).values()]));
  site.post('/customer', async (c) => {
    refuseGuest(c.var.site);
    const body = await c.req.json<{ name: string; details: object }>();
    refuseNonsense(body, { name: isMailAddress, details: (value) => typeof value === 'object' });
    refuseNonsense(body.details, { phone: isText, display_name: isText, location: isText });
    // Who looks after networks can't be a customer with the same address.
    if (findAccount(world, body.name)) throw new Refusal(403, 'INVALID_CUSTOMER_USER');
    // The details are checked but not kept. A new customer starts unconfirmed, with an id that is
    // unique within the site only.
    const own = customers.get(c.var.site.id);
    const id = nextId(own);
    own.set(id, { id, name: body.name, confirmed: 0 });
    return created(c, id);
  });
  site.delete('/customer/:customer{[0-9]+}', (c) => {
    refuseGuest(c.var.site);
    const isGone = customers.get(c.var.site.id).delete(Number(c.req.param('customer')));
    if (!isGone) throw notFound('customer');
    return done(c);
  });

  everyone.put('/portal-api/v1/user/:name/credentials/renewal', async (c) => {
    const { email } = await c.req.json<{ email: string }>();
    const all = [...customers.values()].flatMap((own) => [...own.values()]);
    if (!all.some(({ name }) => name === email.toLowerCase())) throw notFound('customer');
    return done(c);
  });

  device.get('/customer/:customer{[0-9]+}/schedule', (c) => {
    // The tablets and phones of children, on the nights before school.
    const isPlanned = [30, 31].includes(c.var.device.user_type);
    const nights = isPlanned ? [6, 0, 1, 2, 3] : [];
    // Each night gives two actions, and the remainder carries the last one into the new week: day
    // 6 blocks at 6 * 1440 + 1260 = 9900 and unblocks at 360, with the ids 13 and 14. Sorted by
    // time, that UNJAM comes first and that JAM last.
    const actions = nights.flatMap((day) => [
      { id: day * 2 + 1, time: day * DAY + 21 * HOUR, action_code: 'JAM' },
      { id: day * 2 + 2, time: ((day + 1) % 7) * DAY + 6 * HOUR, action_code: 'UNJAM' },
    ]);
    return c.json({ actions: actions.toSorted((a, b) => a.time - b.time) });
  });
};
