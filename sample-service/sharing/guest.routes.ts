import { Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { guestAccess } from './sitesOf';

/** What a guest does with a site that was offered: take it, decline it, or leave it later on. */
export const addRoutes: AddRoutes = ({ site, world: { records, now } }) => {
  const refuse = () => new Refusal(409, 'CANNOT_COLLABORATE');
  const update = () => ({ update_time: new Date(now()).toISOString() });

  site.put('/access_right', (c) => {
    const { access_right } = c.var.site;
    if (access_right.status !== 'PROPOSED') throw refuse();
    const access = guestAccess(records, c.var.site, c.var.user);
    Object.assign(access ?? access_right, { status: 'GRANTED' }, access && update());
    return done(c);
  });
  site.delete('/access_right', (c) => {
    const { id, access_right } = c.var.site;
    if (access_right.status === 'OWNED') throw refuse();
    const access = guestAccess(records, c.var.site, c.var.user);
    const status = access?.status === 'PROPOSED' ? 'REJECTED' : 'TERMINATED';
    if (access) Object.assign(access, { status }, update());
    // The owner of the others is not among the sample accounts: nobody else sees them.
    else records.sites.delete(id);
    return done(c);
  });
};
