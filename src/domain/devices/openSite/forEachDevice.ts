import { logFailure } from '@/api/failure';

/** One device with an odd record must not keep the others from the screen. */
export function forEachDevice<Item extends { id: number }>(
  items: readonly Item[],
  run: (item: Item) => void,
): void {
  for (const item of items) {
    try {
      run(item);
    } catch (error) {
      logFailure(`Something is wrong with device ${item.id}`, error);
    }
  }
}
