/*
 * Answers queries about the Zigbee and Cresnet nodes of a site. The controllers are picked from
 * the site's device records by their internal type, and each is told with the same fixed list of
 * nodes. A reboot looks its controller up in the same way before it is answered as done.
 */
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

const ZIGBEE_CONTROLLER = 30;
const CRESNET_CONTROLLER = 31;

const NODES = ['c4:control4_kp6', 'NCZ-3011-HA', 'thermostat_e2', 'C4-SR260', 'light_dimmer'];
const PANELS = ['C2N-CBD-P', 'C2N-DB12', 'C2N-IO', 'C2N-THSTAT'];

/** What hangs on the site's controllers without an address of its own. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  const idsOf = (siteId: number, type: number) =>
    [...world.records.devices.of(siteId).values()].flatMap(({ id, internal_type }) =>
      internal_type === type ? id : [],
    );

  site.get('/zigbee/node', (c) => {
    // The charge falls by 22 with each place in the list: 95, 73, 51, 29 and 7.
    const networks = idsOf(c.var.site.id, ZIGBEE_CONTROLLER).map((controller_id) => ({
      controller_id,
      nodes: NODES.map((product_code, index) => ({
        product_code,
        battery_level: 95 - index * 22,
        status: index === 2 ? 'OFFLINE' : 'ONLINE',
        best_zap_id: controller_id,
        channel: 15,
      })),
    }));
    return c.json(networks);
  });

  site.get('/cresnet/node', (c) => {
    // Addresses are two hexadecimal digits counted from 3, so the four panels get 03 to 06.
    const controllers = idsOf(c.var.site.id, CRESNET_CONTROLLER).map((controller_id) => ({
      controller_id,
      nodes: PANELS.map((model, index) => ({
        model,
        address: (index + 3).toString(16).padStart(2, '0'),
        status: index === 3 ? 'DISCONNECTED' : 'CONNECTED',
      })),
    }));
    return c.json(controllers);
  });
  site.put('/cresnet/:controller{[0-9]+}/node/:address/reboot', (c) => {
    const controller = Number(c.req.param('controller'));
    if (!idsOf(c.var.site.id, CRESNET_CONTROLLER).includes(controller))
      throw notFound('controller');
    return done(c);
  });
};
