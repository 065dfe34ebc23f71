/*
 * Lists, links and unlinks the overlays of one device by changing the map that overlayLinks()
 * hands out.
 */
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { refuseBeyondLimit } from '../sites/limitSensors';
import { OVERLAYS } from './overlays';

const LINK = '/overlay/:overlay{[0-9]+}/link';

export const addRoutes: AddRoutes = ({ device, world }) => {
  device.get('/overlay/link', (c) =>
    c.json([...c.var.device.overlayLinks().keys()].map((id) => ({ overlay_id: id }))),
  );
  device.on(['PUT', 'DELETE'], LINK, (c) => {
    const id = Number(c.req.param('overlay'));
    const links = c.var.device.overlayLinks();
    if (!OVERLAYS.some((overlay) => overlay.id === id)) throw notFound('overlay');
    if (c.req.method === 'DELETE') links.delete(id);
    else if (!links.has(id)) {
      // Reached only for a new link: a repeated PUT keeps the first time and is not held against
      // the limit.
      refuseBeyondLimit(c.var.site);
      links.set(id, world.now());
    }
    return done(c);
  });
};
