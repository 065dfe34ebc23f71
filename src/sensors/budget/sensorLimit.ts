import { isFailure } from '@/api/failure';
import { openVigilsLimitPopup } from '@/components/banners/openVigilsLimitPopup';
import { readBudget } from './sensorBudget';

/** Closes the list from which nothing more can be added, before the message about it opens. */
type CloseList = () => void;

/** Tells at once when a site has no sensors left, so that nobody waits for the refusal. */
export function hasSensorsLeft(siteId: number, closeList?: CloseList): boolean {
  const isFull = readBudget(siteId)?.isFull ?? false;
  if (isFull) tellLimit(siteId, closeList);
  return !isFull;
}

/** The `explains` of whatever adds sensors: a colleague may have taken the last one. */
export const explainLimit =
  (siteId: number, closeList?: CloseList) =>
  (error: unknown): boolean => {
    const isLimit = isFailure(error, 403) && error.code === 'SENSOR_LIMIT_EXCEEDED';
    if (isLimit) tellLimit(siteId, closeList);
    return isLimit;
  };

function tellLimit(siteId: number, closeList?: CloseList): void {
  closeList?.();
  void openVigilsLimitPopup(siteId);
}
