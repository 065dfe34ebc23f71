import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

export const addRoutes: AddRoutes = ({ device, world }) => {
  addCollection(device, '/oid-sensor', (c) => world.records.oid_sensors.get(c.var.device));

  device.get('/oid/:oid', (c) => {
    const { oid } = c.req.param();
    const value = String(world.random(`${c.var.device.id} ${oid}`).between(1, 400));
    return c.json({ [oid]: { value, enum_value: null } });
  });
};
