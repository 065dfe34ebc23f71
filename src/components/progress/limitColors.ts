import type { ColorScales } from './usageColors';

const plain = (top: string, bottom: string): ColorScales => ({
  startGradientTop: top,
  startGradientBottom: bottom,
  endGradientTop: top,
  endGradientBottom: bottom,
});

const WITHIN = plain('rgb(107, 170, 218)', 'rgb(66, 136, 193)');
const EXCEEDED = plain('rgb(232, 97, 176)', 'rgb(204, 50, 120)');

/** For a bar that changes its colour only where nothing is left. */
export const limitColors = (isExceeded: boolean): ColorScales => (isExceeded ? EXCEEDED : WITHIN);
