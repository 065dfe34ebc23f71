import type { IconName } from '@/kit/SvgIcon';

/** Makers write the kind of a node into its product code; the first that fits counts. */
const icons: readonly [part: string, icon: IconName][] = [
  ['NCZ', 'sensor'],
  ['control4_kp', 'keypad'],
  ['C4-RE', 'generic'],
  ['C4-SR', 'control'],
  ['thermostat', 'therm'],
  ['light', 'light'],
];

export const zigbeeIcon = (productCode?: string | null): IconName =>
  icons.find(([part]) => productCode?.includes(part))?.[1] ?? 'generic';

/** The product code without the prefix of its maker. */
export const simplifiedProductCode = (productCode?: string | null): string =>
  (productCode ?? '').replace(/^c4:/, '');

const FULL = 15;

/** How far the gauge of a battery is filled. */
export const batteryWidth = (level: number): string =>
  `${(FULL * Math.min(Math.max(level, 0), 100)) / 100}px`;
