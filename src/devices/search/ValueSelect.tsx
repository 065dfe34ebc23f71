/*
 * Offers the choices of a search field in a select, in their groups. The select works with
 * strings, so ids are turned into strings on the way in and looked up again on the way out;
 * onChange then gets the whole choice, or an empty string when none matches.
 */
import { Select } from '@/kit/select/Select';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { SearchField } from './advancedSearch';
import { translate } from './search.texts';

interface ValueSelectProps {
  field: SearchField;
  value: DeviceFilter['value'];
  onChange: (value: DeviceFilter['value']) => void;
  autoFocus: boolean;
}

/** More are found faster by typing. */
const FEW = 5;

/** The value of a field that only takes certain ones. */
export function ValueSelect({ field, value, onChange, autoFocus }: ValueSelectProps) {
  const { name, label, initial, choices = [] } = field;
  // Flat across the groups, for finding the chosen one and for counting whether a filter box is
  // worthwhile.
  const all = choices.flatMap(({ items }) => items);
  // Stands for no choice yet. It is offered only where the field starts empty; a field that starts
  // with a choice can't be emptied.
  const none = { value: '', title: translate('MANAGE.ADVANCED_SEARCH.SELECT_DEVICE_TYPE') };
  return (
    <Select
      aria-label={label}
      autoFocus={autoFocus}
      value={typeof value === 'string' ? none : { value: String(value.id), title: value.label }}
      defaultOption={initial === '' ? none : undefined}
      groups={choices.map(({ title, items }) => ({
        key: title ?? name,
        title,
        items: items.map((item) => ({ value: String(item.id), title: item.label })),
      }))}
      filterPlaceholder={
        all.length > FEW ? translate('MANAGE.ADVANCED_SEARCH.FILTER_TYPES') : undefined
      }
      onChange={({ target }) => onChange(all.find(({ id }) => String(id) === target.value) ?? '')}
    />
  );
}
