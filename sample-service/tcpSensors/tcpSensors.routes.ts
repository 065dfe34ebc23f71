import { notFound } from '../core/refusal';
import { addCollection, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

export const addRoutes: AddRoutes = ({ device, world }) => {
  const { tcp_sensors } = world.records;
  addCollection(device, '/tcp-service', (c) => tcp_sensors.get(c.var.device));

  const alert = '/tcp-service/:sensor{[0-9]+}/alert/:contact{email|mobile}';
  device.on(['POST', 'DELETE'], alert, (c) => {
    const sensor = tcp_sensors.get(c.var.device).get(Number(c.req.param('sensor')));
    if (!sensor) throw notFound('sensor');
    sensor.alert = { ...sensor.alert, [c.req.param('contact')]: c.req.method === 'POST' };
    return done(c);
  });
};
