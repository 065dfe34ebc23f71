import { quickGet, quickList } from '../sites/siteResource';
import { at, deviceResource } from './deviceResource';

const logs = deviceResource('/logs');
const interfaces = deviceResource('/interface', quickList);
const camera = deviceResource('/multimedia/camera/:resource', {
  get: { timeout: 15_000, answer: 'bytes', transform: (data: ArrayBuffer) => ({ data }) },
});
const schedule = deviceResource('/customer/:customer_id/schedule', quickGet);

export const deviceLogsHandler = {
  getLogs: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    logs.query<object[]>(at(siteId, deviceId), undefined, lifetime),
};

/** A network interface as the device tells it over SNMP. */
export interface InterfaceRecord {
  /** The SNMP index, by which the port's history is asked for. */
  if_index?: number | null;
  /** Of a stack with the numbers of its member and module, such as "1/0/7". */
  port_number?: string | null;
  name?: string | null;
  admin_status?: 'up' | 'down';
  operational_status?: string;
  /** Megabits a second. */
  high_speed?: number;
  /** Bytes a second, now; nothing where nobody counts them. */
  in_octets?: number | null;
  out_octets?: number | null;
}

export const deviceInterfaceHandler = {
  getInterfaces: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    interfaces.query<InterfaceRecord[]>(at(siteId, deviceId), undefined, lifetime),
};

export const deviceMultimediaHandler = {
  getDeviceSnapshot: (siteId: number, deviceId: number, lifetime?: AbortSignal) =>
    camera.get<{ data: ArrayBuffer }>(
      { ...at(siteId, deviceId), resource: 'snapshot' },
      undefined,
      lifetime,
    ),
};

/** At these minutes of the week, from Monday on, a device is blocked or let in again. */
export interface CustomerSchedule {
  actions?: { id: number; time: number; action_code: 'JAM' | 'UNJAM' }[];
}

export const deviceCustomerHandler = {
  getCustomerSchedule: (
    siteId: number,
    deviceId: number,
    customerId: number,
    lifetime?: AbortSignal,
  ) =>
    schedule.get<CustomerSchedule>(
      { ...at(siteId, deviceId), customer_id: customerId },
      undefined,
      lifetime,
    ),
};
