/*
 * Copies sensors and access keys onto a device, entry by entry. Each helper returns a reason when
 * it refuses and `undefined` when the entry is in place, and the reasons are then reduced to one
 * per property. Nothing is rolled back: what was added before or after a refused entry stays.
 */
import { isWhole } from '../core/changes';
import type { World } from '../core/records';
import { nextId } from '../core/resources';
import { sensorLimitOf } from '../sites/limitSensors';
import { createOidSensor, type NewOidSensor } from '../snmpSensors/oidSensors.records';
import { findNode } from '../snmpSensors/readOid';
import { createSensor } from '../tcpSensors/tcpSensors.records';
import type { Device } from './devices.records';

const isPort = isWhole(1, 65_535);

/** What devices take over from another one, beside their plain fields. */
export interface DeviceConfiguration {
  oid_sensors?: NewOidSensor[];
  tcp_services?: { service_id: number; port: number }[];
  device_access_keys?: { purpose: string; username: string; password: string }[];
}

/** The device takes what it can; the rest is named. */
export function configureDevice(
  world: World,
  device: Device,
  { oid_sensors = [], tcp_services = [], device_access_keys = [] }: DeviceConfiguration,
): { property: keyof DeviceConfiguration; reason: string }[] {
  const { records } = world;
  const site = records.sites.get(device.agent_id);
  // A function, so that the limit is checked afresh before each new sensor. A device whose site is
  // not found counts as full.
  const isFull = () => !site || site.counters.usage.sensor >= sensorLimitOf(site);

  const addOidSensor = (told: NewOidSensor) => {
    const sensors = records.oid_sensors.get(device);
    // A sensor that is already there counts as success. Checked before the limit, so that
    // repeating a configuration on a full site is not refused for it.
    if ([...sensors.values()].some(({ oid }) => oid === told.oid)) return undefined;
    if (!findNode(told.oid)) return 'NOT_FOUND';
    if (isFull()) return 'SENSOR_LIMIT_EXCEEDED';
    const id = nextId(sensors);
    sensors.set(id, createOidSensor(world, device, id, told, world.now()));
    return undefined;
  };
  const addTcpSensor = ({ service_id, port }: { service_id: number; port: number }) => {
    const sensors = records.tcp_sensors.get(device);
    if (!isPort(port)) return 'INVALID_PORT';
    // One sensor per port: a second service on the same port is passed over without a reason, and
    // the existing sensor keeps its `service_id`.
    if ([...sensors.values()].some((sensor) => sensor.port === port)) return undefined;
    if (isFull()) return 'SENSOR_LIMIT_EXCEEDED';
    const id = nextId(sensors);
    sensors.set(id, createSensor(world, device, { id, service_id, port }));
    return undefined;
  };
  // Several keys may share a purpose, and the credentials are tried on each. The refusal means
  // that the device has no key for that purpose.
  const tryKey = ({ purpose, username, password }: Record<string, string>) => {
    const keys = device.device_access_keys.filter((key) => key.purpose === purpose);
    for (const key of keys) key.tryCredentials(username ?? '', password ?? '');
    return keys.length === 0 ? 'NOT_FOUND' : undefined;
  };

  // Evaluated from top to bottom, so OID sensors are added before TCP sensors.
  const refusals = {
    oid_sensors: oid_sensors.map(addOidSensor),
    tcp_services: tcp_services.map(addTcpSensor),
    device_access_keys: device_access_keys.map(tryKey),
  };
  return Object.entries(refusals).flatMap(([property, reasons]) => {
    // Only the first reason is told. Ports 80, 0 and 70000 add a sensor for 80 and give a single
    // 'INVALID_PORT'.
    const reason = reasons.find((one) => one !== undefined);
    return reason ? [{ property: property as keyof DeviceConfiguration, reason }] : [];
  });
}
