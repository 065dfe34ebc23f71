import type { SelectGroup } from './option';
import { zoneNames } from './zoneNames';

/** Every time zone for a `Select`; people find "New York", whatever its name in the database. */
export function zoneOptions(): SelectGroup[] {
  const items = zoneNames().map((name) => ({ value: name, title: name.replaceAll('_', ' ') }));
  return [{ key: 'zones', items }];
}
