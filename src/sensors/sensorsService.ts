/*
 * Wraps the requests for triggers on SNMP sensors and for the alerts attached to them. A trigger
 * belongs to a sensor of a device, and an alert to a trigger, so the paths nest and a trigger must
 * exist before an alert can be set up for it. The sensor functions are the one thing kept here;
 * triggers and alerts are passed on as they come.
 */
import { ownUser } from '@/api/actingUser';
import { create } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';
import type {
  NewTrigger,
  TriggerChannel,
  TriggerRecord,
} from '@/domain/devices/sensors/sensorTrigger';
import { inject } from '@/platform/injector';

declare module '@/platform/injector' {
  interface Services {
    sensorsService: ReturnType<typeof createSensorsService>;
  }
}

const functions = tvxResource('metadata/sensor-function');
/**
 * The site is given as a function, so it isn't looked up while this module loads, when no site
 * need be open yet.
 */
const ofSensor = {
  defaults: { ...ownUser, agent_id: () => inject('agentService').getCurrentAgentID() },
};
const path = 'user/:user_id/agent/:agent_id/device/:device_id/oid-sensor/:sensor_id/trigger';
const triggers = tvxResource(path, { ...ofSensor, actions: { create } });
const trigger = tvxResource(`${path}/:trigger_id`, ofSensor);
const alert = tvxResource(`${path}/:trigger_id/alert/:alert_type`, ofSensor);

interface SensorFunction {
  name: string;
  /** How many values it compares with; one, unless told otherwise. */
  operands?: number;
}

/** Conditions on the SNMP values of the open site, and who is told when one is met. */
export function createSensorsService() {
  const data: { functions: SensorFunction[] } = { functions: [] };
  return {
    data,
    // The list is replaced only after the answer has come; a failed request rejects and leaves the
    // former list in place.
    async fetchSensorFunctions(): Promise<SensorFunction[]> {
      data.functions = await functions.query<SensorFunction[]>();
      return data.functions;
    },
    getSensorFunctions: () => data.functions,

    createSensorTrigger: (device_id: number, sensor_id: number, body: NewTrigger) =>
      triggers.create<{ id?: number }>({ device_id, sensor_id }, body),
    getSensorTriggers: (device_id: number, sensor_id: number) =>
      triggers.query<TriggerRecord[]>({ device_id, sensor_id }),
    deleteSensorTrigger: (device_id: number, sensor_id: number, trigger_id: number) =>
      trigger.delete({ device_id, sensor_id, trigger_id }),

    // Unlike its neighbours it lets the caller name the site. The body is empty, since the path
    // already says which trigger and which channel.
    createAlertSetup: (
      device_id: number,
      sensor_id: number,
      trigger_id: number,
      alert_type: TriggerChannel,
      agent_id?: number,
    ) => alert.post({ agent_id, device_id, sensor_id, trigger_id, alert_type }, {}),
    deleteAlertSetup: (
      device_id: number,
      sensor_id: number,
      trigger_id: number,
      alert_type: TriggerChannel,
    ) => alert.delete({ device_id, sensor_id, trigger_id, alert_type }),
  };
}
