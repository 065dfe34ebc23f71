/*
 * Lets the ports of a device be watched, lists what is watched, and switches who is told. A new
 * sensor has to pass the checks of its fields, the site's limit, the service, the port and
 * duplicates before it gets an id and joins the device's map, which the other routes read too.
 */
import { TCP_SERVICES } from '../catalogues/tcpServices';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { addCollection, created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { refuseBeyondLimit } from '../sites/limitSensors';
import { createSensor } from './tcpSensors.records';

const LAST_PORT = 65_535;
/** Until the collector has tried a new one. */
const FIRST_TRY = 20_000;

export const addRoutes: AddRoutes = ({ device, world }) => {
  const { tcp_sensors } = world.records;

  device.post('/tcp-service', async (c) => {
    const body = await c.req.json<{ service_id: number; port: number }>();
    refuseOtherFields(body, ['service_id', 'port']);
    refuseBeyondLimit(c.var.site);
    const { service_id, port } = body;
    const sensors = tcp_sensors.get(c.var.device);
    if (!TCP_SERVICES.some(({ id }) => id === service_id)) throw notFound('service');
    // Both ends count: 1 and 65535 pass, while 0, 80.5 and the text "80" are refused.
    if (!Number.isInteger(port) || port < 1 || port > LAST_PORT) {
      throw new Refusal(400, 'INVALID_PORT', `Ports go from 1 to ${LAST_PORT}`);
    }
    // The port alone decides, so another service on it is refused too.
    if ([...sensors.values()].some((sensor) => sensor.port === port)) {
      throw new Refusal(409, 'ALREADY_EXISTS', 'This port is watched already');
    }
    const id = nextId(sensors);
    // Until the clock gets here, the sensor has neither status nor last_update.
    const triedAt = world.now() + FIRST_TRY;
    sensors.set(id, createSensor(world, c.var.device, { id, service_id, port, triedAt }));
    return created(c, id);
  });
  addCollection(device, '/tcp-service', (c) => tcp_sensors.get(c.var.device));

  const alert = '/tcp-service/:sensor{[0-9]+}/alert/:contact{email|mobile}';
  device.on(['POST', 'DELETE'], alert, (c) => {
    const sensor = tcp_sensors.get(c.var.device).get(Number(c.req.param('sensor')));
    if (!sensor) throw notFound('sensor');
    sensor.alert = { ...sensor.alert, [c.req.param('contact')]: c.req.method === 'POST' };
    return done(c);
  });
};
