const CHANNELS_OF_5_GHZ = new Set([
  36, 40, 44, 48, 52, 56, 60, 64, 100, 104, 108, 112, 116, 120, 124, 128, 132, 136, 140, 149, 153,
  157, 161, 165,
]);

/** Of a wireless network; undefined for a channel that no such network has. */
export function radioBand(channel: number | string | undefined): string | undefined {
  const first = Number.parseInt(String(channel), 10);
  const is24 = first >= 1 && first <= 14;
  if (!is24 && !CHANNELS_OF_5_GHZ.has(first)) return undefined;
  if (String(channel).includes('/')) return '2.4 GHz/5 GHz';
  return is24 ? '2.4 GHz' : '5 GHz';
}
