import { question } from '@/api/question';
import { isNumeric } from '@/kit/values/isNumeric';
import { now } from '@/platform/dates';
import {
  deviceInterfaceHistoryHandler,
  type InterfaceHistory,
} from '@/requests/devices/deviceInterfaceHandlers';
import { megabits } from './portState';

const DAY = 86_400;

/** What passed through a port, from so many days ago until now. */
export const portHistory = question(
  'portHistory',
  async (lifetime, siteId: number, deviceId: number, index: number, days: number) => {
    const to = Math.round(now() / 1000);
    const { getInterfaceHistory } = deviceInterfaceHistoryHandler;
    const from = to - days * DAY;
    const history = await getInterfaceHistory(siteId, deviceId, [index], from, to, lifetime);
    return { time: history.time ?? [], told: history.interfaces?.[index] };
  },
);

export type PortSeries = 'octets' | 'errors' | 'discards';
type RawSeries = InterfaceHistory['interfaces'][string] | undefined;

/** One value for each time: megabits a second with two decimals, packets with one. */
export function seriesOf(
  { time, told }: { time: readonly number[]; told: RawSeries },
  way: 'in' | 'out',
  series: PortSeries,
): (number | null)[] {
  const values = told?.[`${way}_${series}`] ?? [];
  return time.map((_, place) => {
    const value = values[place];
    // Counters may come as texts.
    if (!isNumeric(value)) return null;
    return series === 'octets' ? rounded(megabits(Number(value)), 2) : rounded(Number(value), 1);
  });
}

const rounded = (value: number, decimals: number) => Number(value.toFixed(decimals));
