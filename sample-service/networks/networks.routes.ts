/*
 * Hands out the WebSocket address of a site's live ping.
 */
import type { AddRoutes } from '../core/routes';

/** A direct line to a site's collector. */
export const addRoutes: AddRoutes = ({ site }) => {
  site.post('/wss-session', (c) => {
    const link = new URL(`/wss-api/v1/agent/${c.var.site.id}/live-ping`, c.req.url);
    // Turns http into ws, and likewise https into wss.
    link.protocol = link.protocol.replace('http', 'ws');
    return c.json({ connection: { link: link.href } });
  });
};
