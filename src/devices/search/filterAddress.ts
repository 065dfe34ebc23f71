import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { advancedSearch } from './advancedSearch';

/** Applied filters as they stand in an address: "vendor:Cisco", "importance:VITAL". */
export const writeFilters = (filters: readonly DeviceFilter[]): string[] =>
  filters.map(({ name, value }) => `${name}:${typeof value === 'string' ? value : value.id}`);

/** What an address says that nobody offers is left out. */
export function readFilters(
  address: readonly string[],
  entity: keyof typeof advancedSearch = 'device',
): DeviceFilter[] {
  const { fields } = advancedSearch[entity]();
  return address.flatMap((text) => {
    const [name, ...rest] = text.split(':');
    const id = rest.join(':');
    const field = fields.find((one) => one.name === name);
    const value = field?.choices
      ? field.choices.flatMap(({ items }) => items).find((item) => String(item.id) === id)
      : id;
    return field && value ? [{ name: field.name, label: field.label, value }] : [];
  });
}
