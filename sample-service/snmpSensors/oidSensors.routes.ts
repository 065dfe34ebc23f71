/*
 * Serves the SNMP values that are watched on one device, and reads OIDs on demand. The handlers
 * for sensors share the oid_sensors map of the device in the context, so a change is seen by the
 * next request. Adding checks the body, then the sensor limit of the site, then duplicates, and
 * stores the sensor only if none of them refused.
 */
import { isOneOf, isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { addCollection, created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { refuseBeyondLimit } from '../sites/limitSensors';
import { ENUM, MIB_NODES, NUMBER, TEXT } from './mibs';
import { createOidSensor, type NewOidSensor, SUGGESTED } from './oidSensors.records';
import { findNode, readOid, rowsOf } from './readOid';

export const addRoutes: AddRoutes = ({ device, world }) => {
  const { oid_sensors } = world.records;

  device.post('/oid-sensor', async (c) => {
    const told = await c.req.json<NewOidSensor>();
    refuseNonsense(told, {
      oid: (oid) => findNode(String(oid)) !== undefined,
      name: isText,
      custom_name: isText,
      description: isText,
      value_type: isOneOf(TEXT, NUMBER, ENUM),
      mib_oid: isText,
    });
    refuseBeyondLimit(c.var.site);
    const sensors = oid_sensors.get(c.var.device);
    if ([...sensors.values()].some(({ oid }) => oid === told.oid)) {
      throw new Refusal(409, 'ALREADY_EXISTS', 'This value is watched already');
    }
    const id = nextId(sensors);
    // With the present time as createdAt, the new sensor has no latest value for its first 15
    // seconds.
    sensors.set(id, createOidSensor(world, c.var.device, id, told, world.now()));
    return created(c, id);
  });
  device.put('/oid-sensor/:sensor{[0-9]+}', async (c) => {
    const change = await c.req.json<{ custom_name: string }>();
    refuseNonsense(change, { custom_name: isText });
    const sensor = oid_sensors.get(c.var.device).get(Number(c.req.param('sensor')));
    if (!sensor) throw notFound('sensor');
    // Other members of the body are ignored, so a sensor cannot be moved to another OID.
    sensor.custom_name = change.custom_name;
    return done(c);
  });
  device.get('/oid-sensor/suggestion', (c) => {
    const watched = [...oid_sensors.get(c.var.device).values()].map(({ oid }) => oid);
    const all = c.var.device.snmp_authentication ? SUGGESTED : [];
    return c.json(all.filter(({ oid }) => !watched.includes(oid)));
  });
  addCollection(device, '/oid-sensor', (c) => oid_sensors.get(c.var.device));

  /** Of a column, all of its rows. */
  device.get('/oid/:oid', (c) => {
    const { oid } = c.req.param();
    const column = MIB_NODES.find((one) => one.oid === oid);
    // With rows 1 and 2, the column 1.3.6.1.2.1.2.2.1.8 is asked as 1.3.6.1.2.1.2.2.1.8.1 and
    // 1.3.6.1.2.1.2.2.1.8.2; anything else is read as given.
    const asked = column ? rowsOf(c.var.device, column).map((row) => `${oid}.${row}`) : [oid];
    const answer = asked.flatMap((one) => {
      const told = readOid(world, c.var.device, one, world.now());
      return told ? [[one, { ...told, details: [nameOfRow(one)] }] as const] : [];
    });
    // Rows without an answer were dropped above, so this fails only when none is left.
    if (answer.length === 0) {
      throw new Refusal(504, 'DEVICE_UNREACHABLE', 'The device does not answer');
    }
    return c.json(Object.fromEntries(answer));
  });
};

/**
 * A column gives a label such as 'Disk 1' or 'Port 3', a single value the name of its node, and an
 * unknown OID an empty text.
 */
function nameOfRow(oid: string): string {
  const { node, row } = findNode(oid) ?? {};
  if (node?.node_type !== 'COLUMN') return node?.name ?? '';
  return `${node.mib_name === 'Disks' ? 'Disk' : 'Port'} ${row}`;
}
