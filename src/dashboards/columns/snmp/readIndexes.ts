import { logFailure } from '@/api/failure';
import { oidValueHandler } from '@/requests/devices/deviceSensorHandlers';

/** On which devices a column has a value, by its index. */
export type Indexes = readonly (readonly [index: string, deviceIds: readonly number[]])[];

/**
 * Asks devices for the rows of a column: one bulk after the other, since their collectors have other
 * work. What doesn't answer is left out.
 */
export async function readIndexes(
  oid: string,
  bulks: readonly (readonly (readonly [siteId: string, deviceId: number])[])[],
  onInspected: () => void,
  lifetime: AbortSignal,
): Promise<Indexes> {
  const found = new Map<string, Set<number>>();
  for (const bulk of bulks) {
    if (lifetime.aborted) break;
    await Promise.all(
      bulk.map(async ([siteId, deviceId]) => {
        try {
          const values = await oidValueHandler.getOidValue(deviceId, oid, Number(siteId));
          for (const instance of Object.keys(values)) {
            const index = instance.slice(instance.lastIndexOf('.') + 1);
            found.set(index, (found.get(index) ?? new Set()).add(deviceId));
          }
        } catch (error) {
          logFailure(`Device ${deviceId} does not tell its rows`, error);
        }
        if (!lifetime.aborted) onInspected();
      }),
    );
  }
  return [...found]
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([index, ids]) => [index, [...ids]]);
}
