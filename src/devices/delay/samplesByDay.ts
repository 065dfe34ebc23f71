/*
 * Groups samples by UTC day and condenses each group into one sample: highest maximum, lowest
 * minimum, middle median and summed packets. Days come out in the order in which they first
 * appear.
 */
import type { DelaySample } from '@/requests/devices/deviceMonitoringHandlers';
import { secondsOf } from './outages';
import { DAY } from './period';

/** One sample for each day, which stands for all that was measured then. */
export function samplesByDay(samples: readonly DelaySample[]): DelaySample[] {
  const days = new Map<number, DelaySample[]>();
  for (const sample of samples) {
    const day = Math.floor(secondsOf(sample.timestamp) / DAY);
    days.set(day, [...(days.get(day) ?? []), sample]);
  }
  return [...days.values()].map((day) => {
    // Nulls are dropped and texts become numbers before sorting, since sorting as text would put
    // 10 before 9.
    const inOrder = (field: 'max' | 'median' | 'min' | 'sent' | 'lost') =>
      day
        .flatMap((sample) => sample[field] ?? [])
        .map(Number)
        .sort((a, b) => a - b);
    return {
      timestamp: middleOf(day)?.timestamp ?? '',
      max: inOrder('max').at(-1) ?? null,
      median: middleOf(inOrder('median')) ?? null,
      min: inOrder('min')[0] ?? null,
      sent: sum(inOrder('sent')),
      lost: sum(inOrder('lost')),
    };
  });
}

/**
 * With an even count this takes the later of the two middle entries: index 2 of 4.
 */
const middleOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(list.length / 2)];
const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);
