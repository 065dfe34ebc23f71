import type { Device } from '@/domain/devices/Device';
import { consumptionOf } from '@/domain/devices/outlets/devicePoe';

/** How much of its power a switch gives away; undefined when it doesn't tell how much it has. */
export function poeUsage({ details, outlet }: Pick<Device, 'details' | 'outlet'>) {
  // The service tells milliwatts.
  const budget = Number(details?.max_power) / 1000;
  if (!(budget > 0)) return undefined;
  const consumption = Object.values(outlet)
    .filter(({ type }) => type === 'POE')
    .reduce((sum, port) => sum + (consumptionOf(port) ?? 0), 0);
  const percentage = Math.ceil((consumption / budget) * 100);
  return { budget, consumption, percentage, isExceeded: percentage >= 100 };
}
