import type { DeviceRecord } from './deviceRecord';

/** What the service can do with a device; "LOCKED" while it waits for credentials. */
export interface SetupIntegration {
  type: string;
  status: 'LOCKED' | 'UNLOCKED' | (string & {});
}

/** A device as searches over the whole account tell it. */
export interface SearchedDevice extends DeviceRecord {
  agent_status?: string;
  setup_integrations?: SetupIntegration[] | null;
  counters?: {
    sensor_total?: number | null;
    sensor_overlay?: number | null;
    sensor_snmp?: number | null;
    sensor_tcp?: number | null;
    sensor_custom_driver?: number | null;
  } | null;
}
