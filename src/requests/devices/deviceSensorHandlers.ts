import { actingUser } from '@/api/actingUser';
import { create } from '@/api/created';
import type { Kinds } from '@/api/soundFields';
import { type Action, tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';

/** The open site, for callers that name none. */
const options = {
  defaults: { agent_id: () => inject('agentService').getCurrentAgentID(), ...actingUser },
};
const ofDevice = 'user/:user_id/agent/:agent_id/device/:device_id';

const kinds: Kinds<OidSensorRecord> = {
  oid: 'text',
  name: 'text',
  custom_name: 'text',
  description: 'text',
  oid_info: 'record',
  latest_enum_value: 'text',
  update_time: 'time',
};
const query: Action = { isList: true, needs: ['id', 'oid'], kinds };
const sensors = tvxResource(`${ofDevice}/oid-sensor`, { ...options, actions: { create, query } });
const sensor = tvxResource(`${ofDevice}/oid-sensor/:sensor_id`, options);
const sensorHistory = tvxResource(`${ofDevice}/oid-sensor/:sensor_id/history`, options);
const suggestions = tvxResource(`${ofDevice}/oid-sensor/suggestion`, {
  ...options,
  actions: { query: { isList: true, needs: ['oid', 'name'], kinds } },
});
const values = tvxResource(`${ofDevice}/oid/:oid`, {
  ...options,
  actions: { get: { timeout: 30_000 } },
});

/** A value that the site's agent reads from a device over SNMP. */
export interface OidSensorRecord {
  id: number;
  oid: string;
  name: string;
  custom_name?: string | null;
  description?: string;
  /** The MIB that describes the value. */
  mib_oid?: string;
  /** 3: one of the possible values of `oid_info`. */
  value_type?: number;
  oid_info?: { asn1?: string; possible_values?: Record<string, string> };
  latest_value?: string | number | null;
  latest_enum_value?: string | null;
  update_time?: string;
  creation_time?: string;
}

/** A value as the service takes it to watch it. */
export type NewOidSensor = Pick<
  OidSensorRecord,
  'oid' | 'name' | 'custom_name' | 'description' | 'mib_oid' | 'value_type'
>;

export interface OidValue {
  value: string | number | null;
  enum_value?: string | null;
  /** The first one names the row of a table. */
  details?: string[];
}

export const oidSensorHandler = {
  getDeviceOidSensors: (device_id: number, agent_id?: number, lifetime?: AbortSignal) =>
    sensors.query<OidSensorRecord[]>({ device_id, agent_id }, undefined, lifetime),
  createDeviceOidSensor: (device_id: number, body: object, agent_id?: number) =>
    sensors.create<{ id: number }>({ device_id, agent_id }, body),
  updateDeviceOidSensor: (
    device_id: number,
    sensor_id: number,
    body: Partial<OidSensorRecord>,
    agent_id?: number,
  ) => sensor.put({ device_id, sensor_id, agent_id }, body),
  deleteDeviceOidSensor: (device_id: number, sensor_id: number, agent_id?: number) =>
    sensor.delete({ device_id, sensor_id, agent_id }),
};

export const oidValueHandler = {
  getOidValue: (device_id: number, oid: string, agent_id?: number) =>
    values.get<Record<string, OidValue>>({ device_id, oid, agent_id }),
};

export const oidSensorHistoryHandler = {
  /** Both ends are Unix seconds. */
  getOidSensorHistory: (
    agent_id: number,
    device_id: number,
    sensor_id: number,
    from: number,
    to: number,
  ) => sensorHistory.query<object[]>({ agent_id, device_id, sensor_id, from, to }),
};

export const oidSensorSuggestionHandler = {
  /** What is worth watching on such a device. */
  getSuggestedOid: (device_id: number, agent_id?: number, lifetime?: AbortSignal) =>
    suggestions.query<NewOidSensor[]>({ device_id, agent_id }, undefined, lifetime),
};
