import type { DeviceFilter } from '@/api/deviceFilters';
import { Button } from '@/kit/Button';
import { Input } from '@/kit/Input';
import { SvgIcon } from '@/kit/SvgIcon';
import { Select } from '@/kit/select/Select';
import { translate } from '@/platform/texts';
import type { SearchField } from './advancedSearch';

interface SearchFieldRowProps {
  field: DeviceFilter;
  /** The fields that may take its place. */
  others: SearchField[];
  choices: SearchField['choices'];
  onSwap: (chosen: SearchField) => void;
  onChange: (value: DeviceFilter['value']) => void;
  onRemove: () => void;
}

/** One field of the advanced search: what it is, what it should hold. */
export function SearchFieldRow({
  field: { name, label, value },
  others,
  choices,
  onSwap,
  onChange,
  onRemove,
}: SearchFieldRowProps) {
  const text = typeof value === 'string' ? value : value.label;
  const options = choices?.flatMap(({ items }) => items) ?? [];
  return (
    <li>
      <Select
        aria-label={translate('MANAGE.ADVANCED_SEARCH.FIELD')}
        value={{ value: name, title: label }}
        groups={[
          {
            items: [{ name, label }, ...others].map((one) => ({
              value: one.name,
              title: one.label,
            })),
          },
        ]}
        onChange={({ target }) => {
          const chosen = others.find((one) => one.name === target.value);
          if (chosen) onSwap(chosen);
        }}
      />
      {choices ? (
        <Select
          aria-label={label}
          value={{
            value: text,
            title: text || translate('MANAGE.ADVANCED_SEARCH.SELECT_DEVICE_TYPE'),
          }}
          groups={choices.map(({ title, items }) => ({
            title,
            items: items.map((item) => ({ value: item.label })),
          }))}
          {...(options.length > 5 && {
            filterPlaceholder: translate('MANAGE.ADVANCED_SEARCH.FILTER_TYPES'),
          })}
          onChange={({ target }) =>
            onChange(options.find((option) => option.label === target.value) ?? '')
          }
        />
      ) : (
        <Input
          aria-label={label}
          // Whoever adds or swaps a field goes on typing.
          autoFocus={text === ''}
          value={text}
          onChange={({ target }) => onChange(target.value)}
        />
      )}
      <Button
        type="navigation"
        aria-label={translate('MANAGE.ADVANCED_SEARCH.REMOVE', { field: label })}
        onClick={onRemove}
      >
        <SvgIcon iconName="close" />
      </Button>
    </li>
  );
}
