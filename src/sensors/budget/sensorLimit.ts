import { isFailure } from '@/api/failure';
import { openVigilsLimitPopup } from '@/components/banners/openVigilsLimitPopup';
import { readBudget } from './sensorBudget';

/** Tells at once when a site has no sensors left, so that nobody waits for the refusal. */
export function hasSensorsLeft(siteId: number): boolean {
  const isFull = readBudget(siteId)?.isFull ?? false;
  if (isFull) void openVigilsLimitPopup(siteId);
  return !isFull;
}

/** The `explains` of whatever adds sensors: a colleague may have taken the last one. */
export const explainLimit =
  (siteId: number) =>
  (error: unknown): boolean => {
    const isLimit = isFailure(error, 403) && error.code === 'SENSOR_LIMIT_EXCEEDED';
    if (isLimit) void openVigilsLimitPopup(siteId);
    return isLimit;
  };
