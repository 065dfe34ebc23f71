/*
 * Signs a phone up for push alerts: the posted body is checked, then put into the shared phones
 * list under the signed-in user, replacing the entry with the same channel_uid.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Phone } from './phones.records';

export const addRoutes: AddRoutes = ({ user, world }) => {
  user.post('/contact-channel', async (c) => {
    const phone = await c.req.json<Phone>();
    refuseNonsense(phone, {
      channel_uid: (token) => typeof token === 'string' && token !== '',
      type: isOneOf('APNS', 'GCM'),
      application: isOneOf('tarvex', 'saffron', 'cobalt', 'norbek'),
    });
    const { phones } = world.records;
    const known = phones.findIndex(({ channel_uid }) => channel_uid === phone.channel_uid);
    // Whoever signs in on a phone takes it over.
    if (known >= 0) phones.splice(known, 1);
    // user_id follows the spread, so one in the posted body gives way to the signed-in user.
    phones.push({ ...phone, user_id: c.var.user.id });
    return done(c);
  });
};
