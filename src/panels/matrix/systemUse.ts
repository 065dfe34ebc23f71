import type { DeviceDetails } from '@/requests/devices/deviceRecord';

interface SystemInformation {
  cpuinfo?: { idle?: number };
  meminfo?: { used?: number; total?: number };
}

/** How busy a controller is, in percent. */
export function systemUse(details: DeviceDetails | null | undefined) {
  const { cpuinfo, meminfo } = (details?.system_info ?? {}) as SystemInformation;
  const { used = 0, total = 0 } = meminfo ?? {};
  return {
    cpu: 100 - (cpuinfo?.idle ?? 100),
    memory: total === 0 ? 0 : Math.round((used / total) * 100),
  };
}
