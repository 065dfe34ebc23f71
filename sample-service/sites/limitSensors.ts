/*
 * Reads, replaces and enforces the sensor entry among the limits of a site. Without such an entry
 * the limit is 0, and every further sensor is refused.
 */
import { Refusal } from '../core/refusal';
import type { Site } from './sites.records';

/** How many sensors the devices of a site may have together. */
export const sensorLimitOf = ({ feature }: Site): number =>
  feature.limit.find(({ name }) => name === 'sensors')?.value ?? 0;

export function limitSensors({ feature }: Site, value: number): void {
  const others = feature.limit.filter(({ name }) => name !== 'sensors');
  feature.limit = [...others, { name: 'sensors', value }];
}

/**
 * To be called before a sensor is added: with a limit of 5, a usage of 4 passes and 5 throws.
 */
export function refuseBeyondLimit(site: Site): void {
  if (site.counters.usage.sensor < sensorLimitOf(site)) return;
  throw new Refusal(403, 'SENSOR_LIMIT_EXCEEDED', 'This site has all the sensors it may have');
}
