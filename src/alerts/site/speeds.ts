import type { SpeedHistory } from '@/network/diagnostics/diagnosticsHandler';
import { calculateTimeSeriesAverage } from '@/network/diagnostics/timeSeriesFigures';
import { typedNumber } from '@/platform/figures';

/** Below these the internet connection counts as slow. */
export interface Speeds {
  download: number;
  upload: number;
}

const MEGABIT = 1_000_000;
const OF_THE_USUAL = 0.8;

export const UNIT = 'Mb/s';

/** What people type, with or without the unit. */
export const toSpeed = (text: string): number =>
  Math.round(typedNumber(text.replace(UNIT, '')) * 10) / 10;

/** With one decimal. */
export const toMegabits = (bits: number): number => Math.round(bits / (MEGABIT / 10)) / 10;
export const toBits = (megabits: number): number => Math.round(megabits * MEGABIT);

/** A fifth below what was usual; nothing without speed tests to go by. */
export function proposeThresholds(
  { speedtest }: SpeedHistory,
  from: number,
  to: number,
): Speeds | undefined {
  const propose = (name: keyof Speeds) =>
    toMegabits(Number(calculateTimeSeriesAverage(speedtest[name].series, from, to)) * OF_THE_USUAL);
  const proposed = { download: propose('download'), upload: propose('upload') };
  return proposed.download && proposed.upload ? proposed : undefined;
}
