import { sameValues } from '@/platform/live';

/** What somebody has changed in a form. */
export function changedFields<Fields extends object>(
  before: Fields,
  after: Fields,
): Partial<Fields> {
  const changed = Object.entries(after).filter(
    ([name, value]) => !sameValues(value, Reflect.get(before, name)),
  );
  return Object.fromEntries(changed) as Partial<Fields>;
}
