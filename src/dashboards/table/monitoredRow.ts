import type { RowVariable } from '@/components/variables/WithCallToActionButtonCard';
import type { ListedDevice, ListedSite } from '@/inventory/listedRows';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';

interface Uptime {
  agent?: number | null;
  device?: number | null;
}

export interface RowSensor {
  oid: string;
  latest_value?: string | null;
  latest_enum_value?: string | null;
  creation_time?: string | null;
}

/** What is asked of a device only for the columns that show it. */
interface DeviceFigures {
  vendor?: string | null;
  model?: string | null;
  hw_address?: string | null;
  main_ip_address?: string | null;
  ip_addresses?: string[] | null;
  details?: Pick<NonNullable<DeviceRecord['details']>, 'room' | 'zone' | 'serial'> | null;
  /** Seconds of silence after which it counts as offline. */
  grace_period?: number | null;
  count_status_change?: number | null;
  rtd_stats?: { worst?: number | null; median?: number | null; loss?: number | null } | null;
  snmp_status?: { status?: string | null } | null;
  statistics?: { uptime?: Record<string, Uptime | null> | null } | null;
  os_info?: Record<string, string | null> | null;
  oid_sensors?: readonly RowSensor[] | null;
  mib_overlay?:
    | readonly { id: number; is_linked?: boolean; link_creation_time?: string | null }[]
    | null;
}

interface RowParts {
  /** Its id with the value that tells it from the other lines of the device. */
  key: string;
  variable_data: readonly RowVariable[];
}

export type MonitoredSite = ListedSite & RowParts;
export type MonitoredDevice = ListedDevice & DeviceFigures & RowParts;

/** One line of a table: a device has as many as its sensor. */
export type MonitoredRow = MonitoredSite | MonitoredDevice;

export const isDevice = (row: MonitoredRow): row is MonitoredDevice => 'agent_id' in row;
export const siteIdOf = (row: MonitoredRow): number => (isDevice(row) ? row.agent_id : row.id);

/** Of an offline site nobody knows how its devices are. */
export function isOffline(row: MonitoredRow): boolean {
  if (!isDevice(row)) return row.status.value !== 'ONLINE';
  return row.status !== 'ONLINE' || row.agent_status === 'OFFLINE';
}
