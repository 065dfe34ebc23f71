/*
 * Keeps triggers for each OID sensor and switches their alerts by email or mobile. Both routes go
 * through triggersOf, so an unknown sensor is refused before a trigger is looked for.
 */
import { LazyMap } from '../core/LazyMap';
import { notFound } from '../core/refusal';
import { addCollection, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { OidSensor } from '../snmpSensors/oidSensors.records';

interface Trigger {
  id: number;
  name: string;
  function_id: number;
  operands: (string | number)[];
  alert?: Record<string, boolean>;
}

const SENSOR = '/oid-sensor/:sensor{[0-9]+}/trigger';

/** Conditions on the SNMP values of a device. */
export const addRoutes: AddRoutes = ({ device, world: { records } }) => {
  // Keyed by the sensor object and not by its id, so another object under the same id begins
  // without triggers.
  const triggers = new LazyMap((_sensor: OidSensor) => new Map<number, Trigger>());
  const triggersOf = (sensors: Map<number, OidSensor>, id: string | undefined) => {
    // A missing id becomes NaN, which finds no sensor.
    const sensor = sensors.get(Number(id));
    if (!sensor) throw notFound('sensor');
    return triggers.get(sensor);
  };

  addCollection(device, SENSOR, (c) =>
    triggersOf(
      records.oid_sensors.get(c.var.device),
      (c.req.param() as Record<string, string>).sensor,
    ),
  );

  device.on(['POST', 'DELETE'], `${SENSOR}/:trigger/alert/:type{email|mobile}`, (c) => {
    const all = triggersOf(records.oid_sensors.get(c.var.device), c.req.param('sensor'));
    const trigger = all.get(Number(c.req.param('trigger')));
    if (!trigger) throw notFound('trigger');
    // The spread keeps the other channel: DELETE for mobile turns { email: true } into { email:
    // true, mobile: false }.
    trigger.alert = {
      ...trigger.alert,
      [c.req.param('type')]: c.req.method === 'POST',
    };
    return done(c);
  });
};
