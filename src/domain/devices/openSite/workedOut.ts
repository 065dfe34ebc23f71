import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';

/**
 * For what is costly with thousands of devices. Who asks the same again, also after another screen, gets
 * what is known; news of any device, something else in `since` or another site asks for the work anew.
 */
export function workedOut<T>(name: string, since: readonly unknown[], work: () => T): T {
  const { data } = inject('deviceService');
  const now = [data.revision, ...since];
  const known = data.workedOut.get(name);
  if (known && sameValues(known.since, now)) return known.value as T;
  const value = work();
  data.workedOut.set(name, { since: now, value });
  return value;
}
