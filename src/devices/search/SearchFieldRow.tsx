import { Button } from '@/kit/Button';
import { Input } from '@/kit/Input';
import { SvgIcon } from '@/kit/SvgIcon';
import { Select } from '@/kit/select/Select';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { SearchField } from './advancedSearch';
import { translate } from './search.texts';
import { ValueSelect } from './ValueSelect';

interface SearchFieldRowProps {
  field: SearchField;
  value: DeviceFilter['value'];
  /** The fields that may take its place. */
  others: SearchField[];
  onSwap: (chosen: SearchField) => void;
  onChange: (value: DeviceFilter['value']) => void;
  onRemove: () => void;
}

/** One field of the advanced search: what it is, and what it should hold. */
export function SearchFieldRow({
  field,
  value,
  others,
  onSwap,
  onChange,
  onRemove,
}: SearchFieldRowProps) {
  // After a field was added or swapped, the next thing to enter is its value.
  const autoFocus = value === field.initial;
  const items = [field, ...others].map(({ name, label }) => ({ value: name, title: label }));
  return (
    <li>
      <Select
        aria-label={translate('MANAGE.ADVANCED_SEARCH.FIELD')}
        value={items[0]}
        groups={[{ key: 'fields', items }]}
        onChange={({ target }) => {
          const chosen = others.find(({ name }) => name === target.value);
          if (chosen) onSwap(chosen);
        }}
      />
      {typeof value !== 'string' || field.choices ? (
        <ValueSelect field={field} value={value} onChange={onChange} autoFocus={autoFocus} />
      ) : (
        <Input
          aria-label={field.label}
          autoFocus={autoFocus}
          value={value}
          onChange={({ target }) => onChange(target.value)}
        />
      )}
      <Button
        type="navigation"
        aria-label={translate('MANAGE.ADVANCED_SEARCH.REMOVE', { field: field.label })}
        onClick={onRemove}
      >
        <SvgIcon iconName="close" />
      </Button>
    </li>
  );
}
