/*
 * Offers the shops to users of one programme and stores which shop is selected for a site. The
 * selection is kept by site, so everyone who reaches the site reads the same one.
 */
import { isOneOf, refuseNonsense } from '../core/changes';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { STORES } from './stores.records';

/** Only the retail programme has shops. */
export const addRoutes: AddRoutes = ({ site, world: { records } }) => {
  site.get('/contact-info', (c) =>
    c.json({
      available_contacts: c.var.user.program === 'saffron' ? STORES : [],
      selected: records.chosenStores.get(c.var.site.id).id,
    }),
  );
  site.put('/contact-info/selected', async (c) => {
    const body = await c.req.json<{ contact_info_id: number }>();
    // The choice must be the id of a listed shop, 41, 42 or 57, since `selected` is looked up by
    // that id.
    refuseNonsense(body, { contact_info_id: isOneOf(...STORES.map(({ id }) => id)) });
    records.chosenStores.set(c.var.site.id, { id: body.contact_info_id });
    return done(c);
  });
};
