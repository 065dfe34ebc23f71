import type { SpeedHistory } from '@/network/diagnostics/diagnosticsHandler';
import { calculateTimeSeriesAverage } from '@/network/diagnostics/timeSeriesFigures';

/** Below these the internet connection counts as slow. */
export interface Speeds {
  download: number;
  upload: number;
}

const MEGABIT = 1_000_000;
const OF_THE_USUAL = 0.8;

export const UNIT = 'Mb/s';

/**
 * What people type, with or without the unit. A comma is a decimal point in much of the world, but "1,000"
 * is a thousand.
 */
export function toSpeed(text: string): number {
  const typed = text.replace(UNIT, '').trim();
  const figure = typed.startsWith('0,') ? typed : typed.replace(/,(?=\d{3}(\D|$))/g, '');
  return Math.round(Number(figure.replace(',', '.')) * 10) / 10;
}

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
