/*
 * Reports on the network of one site, from values that siteVariables and dhcpRequests work out
 * when they are read: how often devices ask for addresses, and which devices are in conflict over
 * one.
 */
import type { AddRoutes } from '../core/routes';
import { IP_CONFLICT } from './siteVariables.records';

/** What the collector has seen of addresses on its network. */
export const addRoutes: AddRoutes = ({ site, world: { records, random } }) => {
  site.get('/dhcp/requests', (c) => {
    const { id } = c.var.site;
    return c.json({
      devices: records.dhcpRequests.get(id).map(({ device_id, variable }) => ({
        device_id,
        requests_per_hour: Number(variable.value),
        variable_id: variable.id,
        value_update_time: variable.value_update_time,
      })),
      unknown_devices_count: random(`unknown devices of ${id}`).pick([0, 1, 3]),
    });
  });

  site.get('/ip-conflicts', (c) => {
    const { id } = c.var.site;
    const status = records.siteVariables.get(id).find(({ path }) => path === IP_CONFLICT);
    // A site without variables has no status and is answered like one without a conflict.
    if (status?.value !== 'True') return c.json([]);
    const [first, ...others] = [...records.devices.of(id).values()].filter(
      ({ protocol }) => protocol === 'IP',
    );
    // Names the first and the last IP device: of 3, 5 and 9 these are 3 and 9. With fewer than two
    // devices the missing ones are undefined, and flatMap drops them.
    const conflicting = [first, others.at(-1)].flatMap((device) => device ?? []);
    return c.json([
      {
        ip: first?.ip_addresses[0],
        conflicting_devices: conflicting.map((device) => ({
          id: device.id,
          mac: device.hw_address,
        })),
      },
    ]);
  });
};
