/*
 * Reads and writes what is noted about a site's devices, one property per request. Notes are kept
 * by site and device, and a write goes both there and onto the device itself, so the two agree.
 */
import { notFound, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

const PROPERTIES = ['visibility', 'power_management', 'customer_name', 'customer_type'];

export const addRoutes: AddRoutes = ({ site, device, world: { records } }) => {
  site.get('/device/customer-data', (c) =>
    c.json([...records.customerData.get(c.var.site.id).values()]),
  );
  device.get('/customer-data', (c) => {
    const device_id = c.var.device.id;
    // A device without notes is answered with its bare id rather than refused.
    return c.json(records.customerData.get(c.var.site.id).get(device_id) ?? { device_id });
  });
  device.put('/customer-data/:property', async (c) => {
    const property = c.req.param('property');
    if (!PROPERTIES.includes(property)) throw notFound('property');
    const body = await c.req.json<{ value: unknown }>();
    refuseOtherFields(body, ['value']);
    const all = records.customerData.get(c.var.site.id);
    const device_id = c.var.device.id;
    // A type is sent as a plain id and kept as an object: 3 becomes `{ id: 3 }`. Null must stay
    // null, as `Number(null)` would make it id 0.
    const isType = property === 'customer_type' && body.value !== null;
    const value = isType ? { id: Number(body.value) } : body.value;
    all.set(device_id, { ...all.get(device_id), device_id, [property]: value });
    // The device itself tells it, too.
    Object.assign(c.var.device, { [property]: value });
    return done(c);
  });
};
