import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import {
  type DeviceVariable,
  deviceVariableHandler,
} from '@/requests/devices/deviceMonitoringHandlers';

/** Bytes. */
export interface Traffic {
  rx?: number | undefined;
  tx?: number | undefined;
}

export interface InterfaceCounters {
  rx_packets?: string;
  tx_packets?: string;
  rx_packets_errors?: string;
  tx_packets_errors?: string;
}

/** What an access point or its controller counts. */
interface AccessPointStatistics {
  cpu?: string | undefined;
  ram?: { total: number; available: number; usedPerc: string | undefined };
  /** The counters of each interface. */
  wlan: Record<string, InterfaceCounters>;
  total: Traffic;
  /** The traffic of each radio, by its id in small letters. */
  radios: Record<string, Traffic>;
}

const METRICS = ['cpu', 'radio-', 'ram', 'total_rx_B', 'total_tx_B', 'wlan-'];
export const isAccessPointMetric = (name: string): boolean =>
  METRICS.some((metric) => name.includes(metric));

/** Devices of several makers count under names of their own, so that each is recognised by its parts. */
export function accessPointStatistics(variables: readonly DeviceVariable[]): AccessPointStatistics {
  const found: AccessPointStatistics = { wlan: {}, total: {}, radios: {} };
  for (const variable of variables) {
    // A broken one must not take the others along.
    const uid = variable?.uid ?? '';
    const value = variable?.last_value ?? '';
    if (!isAccessPointMetric(uid.split('@')[0] ?? '')) continue;
    const key = uid.toLowerCase();
    if (key.includes('cpu')) found.cpu = value;
    if (key.includes('ram')) found.ram = memoryOf(value, variable.unit ?? '');
    if (key.includes('wlan')) countPackets(found, key, value);
    if (key.includes('total_rx')) found.total.rx = bytes(value);
    if (key.includes('total_tx')) found.total.tx = bytes(value);
    if (key.startsWith('radio-')) {
      const radio = key.split('-')[1] ?? '';
      found.radios[radio] = {
        ...found.radios[radio],
        ...(key.includes('rx_b') && { rx: bytes(value) }),
        ...(key.includes('tx_b') && { tx: bytes(value) }),
      };
    }
  }
  return found;
}

/** A counter at 0 was never fed, so there is nothing to tell. */
const bytes = (value: string): number | undefined => Number.parseInt(value, 10) || undefined;

function memoryOf(value: string, unit: string): AccessPointStatistics['ram'] {
  const factor = unit.toLowerCase().includes('kbytes') ? 1000 : 1;
  const [total = Number.NaN, available = Number.NaN] = value
    .split(',')
    .map((part) => Number.parseInt(part, 10) * factor);
  const used = Math.round(((total - available) / total) * 100);
  return { total, available, usedPerc: Number.isFinite(used) ? String(used) : undefined };
}

/** "wlan-ath0-rx_pkts", "wlan-ath0-rx-errors" */
function countPackets({ wlan }: AccessPointStatistics, key: string, value: string): void {
  const [, name, counter, kind = ''] = key.split('-');
  if (!name || !counter) return;
  const isErrors = kind.includes('errors');
  wlan[name] = {
    ...wlan[name],
    ...(counter.includes('rx_pkts') && { rx_packets: value }),
    ...(counter.includes('tx_pkts') && { tx_packets: value }),
    ...(isErrors && counter.includes('rx') && { rx_packets_errors: value }),
    ...(isErrors && counter.includes('tx') && { tx_packets_errors: value }),
  };
}

const statisticsOf = question(
  'accessPointStatistics',
  async (lifetime, siteId: number, deviceId: number) =>
    accessPointStatistics(
      await deviceVariableHandler.getDeviceVariables(siteId, deviceId, lifetime),
    ),
);

const NOTHING: AccessPointStatistics = { wlan: {}, total: {}, radios: {} };

/** Without an answer everything is missing, which the panels show as such. */
export function useAccessPointStatistics(siteId: number, deviceId: number): AccessPointStatistics {
  const { answer = NOTHING } = useAnswer(statisticsOf(siteId, deviceId));
  return answer;
}
