/*
 * Turns the unknown data of a configuration file into a DeviceTemplate whose fields have known
 * types. Small readers each return their value or undefined, and listOf applies one to the entries
 * of a list and drops those that fail. Nothing throws on a wrong kind of value, so one bad field
 * costs only itself. The offers are built from the result.
 */
import { isPort } from '@/platform/networkAddress';
import { SHORTEST_SILENCE } from '../actions/offlineRule';

/** What a file tells of the device that it was exported from; what it lacks is undefined or empty. */
export interface DeviceTemplate {
  name: string | undefined;
  vendor: string | undefined;
  model: string | undefined;
  room: string | undefined;
  zone: string | undefined;
  serial: string | undefined;
  importance: 'VITAL' | 'FLOATING' | undefined;
  typeId: number | undefined;
  /**
   * Three states: on, off, and undefined for a file that does not say.
   */
  hasStandardAlert: boolean | undefined;
  sharedAlertIds: number[];
  has_custom_offline: boolean | undefined;
  grace_period: number | undefined;
  oid_sensors: { oid: string; name: string | undefined; custom_name: string | undefined }[];
  tcp_services: { service_id: number; port: number }[];
  /** Only older files hold the user and the password, */
  keys: TemplateKey[];
  /** and the communities. */
  communities: { read: string | undefined; write: string | undefined };
}

export interface TemplateKey {
  purpose: string;
  username: string | undefined;
  password: string | undefined;
}

/**
 * At least two numbers joined by dots, with an optional dot in front: "1.3.6" and ".1.3.6" fit,
 * "1", "1.3." and "sysName" do not.
 */
const OID = /^\.?\d+(\.\d+)+$/;

type Fields = Record<string, unknown>;

/**
 * Object turns null and undefined into an empty object and wraps a text or number, so a field can
 * be read from whatever the file holds.
 */
const fieldsOf = (value: unknown): Fields => Object(value);
/**
 * Blank texts count as missing; others are kept as they are, with the blanks around them.
 */
const text = (value: unknown) => (typeof value === 'string' && value.trim() ? value : undefined);
/**
 * No conversion takes place: the text "4" gives undefined, while 0 and negative numbers pass and
 * are up to the caller.
 */
const whole = (value: unknown) => (Number.isInteger(value) ? Number(value) : undefined);
const silence = (value: unknown) => {
  const seconds = whole(value);
  // Compared with undefined explicitly, so that 0 is judged by the limit and not by being falsy.
  return seconds !== undefined && seconds >= SHORTEST_SILENCE ? seconds : undefined;
};
const importanceOf = (value: unknown) =>
  value === 'VITAL' || value === 'FLOATING' ? value : undefined;
/** None is a device without its standard alert; whatever else can't be read switches nothing off. */
function isAlertOn(value: unknown): boolean | undefined {
  // Null becomes id 0 and so false; {} and the text "on" have no id and give undefined, as does an
  // id of 7.
  const id = value === null ? 0 : fieldsOf(value).id;
  return id === 0 || id === 1 ? id === 1 : undefined;
}
const flag = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

function listOf<Item>(value: unknown, read: (fields: Fields) => Item | undefined): Item[] {
  // flatMap leaves out an entry for which an empty list is returned, so undefined never gets into
  // the result.
  return Array.isArray(value) ? value.flatMap((one) => read(fieldsOf(one)) ?? []) : [];
}

/** Anybody can write such a file: known fields alone are read, each as what it has to be. */
export function readTemplate(data: object): DeviceTemplate {
  const device = fieldsOf(data);
  const details = fieldsOf(device.details);
  const snmp = fieldsOf(device.snmp_authentication);
  return {
    name: text(device.name),
    vendor: text(device.vendor),
    model: text(device.model),
    room: text(details.room),
    zone: text(details.zone),
    serial: text(details.serial),
    importance: importanceOf(device.importance),
    typeId: whole(fieldsOf(device.type).id),
    hasStandardAlert: isAlertOn(device.personal_alert),
    sharedAlertIds: Array.isArray(device.event_profile_ids)
      ? device.event_profile_ids.filter(Number.isInteger)
      : [],
    has_custom_offline: flag(device.has_custom_offline),
    grace_period: silence(device.grace_period),
    oid_sensors: listOf(device.oid_sensors, ({ oid, name, custom_name }) => {
      const known = text(oid);
      return known && OID.test(known)
        ? { oid: known, name: text(name), custom_name: text(custom_name) }
        : undefined;
    }),
    tcp_services: listOf(device.tcp_services, ({ service_id, port }) => {
      const [id, number] = [whole(service_id), whole(port)];
      // The truth test also drops an id or a port of 0; isPort takes a text and sets the upper
      // limit.
      return id && number && isPort(String(number)) ? { service_id: id, port: number } : undefined;
    }),
    keys: listOf(device.device_access_keys, ({ purpose, username, password }) => {
      const known = text(purpose);
      return known
        ? { purpose: known, username: text(username), password: text(password) }
        : undefined;
    }),
    communities: { read: text(snmp.snmp_read_community), write: text(snmp.snmp_write_community) },
  };
}
