/**
 * Turns a reported signal into a class name for its strength, by way of a percentage between two
 * fixed ends.
 */
export interface WifiSignal {
  rssiClass: string;
  /** As the access point reported it. */
  rssi: number | string | undefined;
}

const WEAKEST = 5;
const STRONGEST = 45;

export function wifiSignalOf(rssi: number | string | undefined): WifiSignal {
  const figure = Number.parseFloat(String(rssi));
  // Text without a number gives NaN, which falls back to the weakest figure.
  const held = Math.min(Math.max(figure || WEAKEST, WEAKEST), STRONGEST);
  // 29.5 gives 24.5 / 40 * 99, cut to 60 and so healthy; 30 gives 61, excellent.
  const percent = Math.trunc(((held - WEAKEST) / (STRONGEST - WEAKEST)) * 99);
  return { rssiClass: `tvx-rssi-${strengthOf(percent)}`, rssi };
}

function strengthOf(percent: number): string {
  if (percent === 0) return 'empty';
  if (percent < 30) return 'warning';
  return percent <= 60 ? 'healthy' : 'excellent';
}
