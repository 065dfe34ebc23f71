import { now } from '@/platform/dates';

/**
 * When an offline site was last seen, by this device's clock. The service measures with its own, so
 * the time that has passed is worked out on its side.
 */
export function calculateLastSeenDate(serviceNow: Date, lastChange: Date, here = now()): Date {
  return new Date(here - (serviceNow.getTime() - lastChange.getTime()));
}
