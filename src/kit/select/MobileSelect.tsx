/*
 * Wraps the browser's own select and holds the choice in its state. That state starts from the
 * given value, then follows the user, and is overruled when another value is given.
 */
import { type SelectHTMLAttributes, useState } from 'react';
import { classNames } from '../htmlEnhancer';
import { optionTitle, optionValue, type SelectGroup, type SelectOption } from './option';
import '../Input.css';
import './MobileSelect.css';

interface MobileSelectProps
  extends Omit<SelectHTMLAttributes<HTMLSelectElement>, 'value' | 'defaultValue'> {
  groups: SelectGroup[];
  value?: SelectOption | undefined;
  /** Drawn first. */
  defaultOption?: SelectOption | undefined;
  name?: string | undefined;
}

/** The phone's own list of options. */
export function MobileSelect({
  groups,
  value,
  defaultOption,
  onChange,
  name = '',
  ...props
}: MobileSelectProps) {
  // Compared by its value and not as an object, so a new object for the same option leaves the
  // user's choice alone.
  const given = value && optionValue(value);
  const [chosen, choose] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  // Setting state while rendering makes React render again at once, before the old choice is
  // painted. Without setLastGiven the condition would stay true and the rendering would never end.
  if (given !== lastGiven) {
    setLastGiven(given);
    choose(given);
  }
  const option = (item: SelectOption) => (
    <option key={`${name}-${optionValue(item)}`} value={optionValue(item)}>
      {optionTitle(item)}
    </option>
  );
  // Looks through the groups only, as a defaultOption makes the hidden option unnecessary.
  const isListed = groups.some(({ items }) => items.some((item) => optionValue(item) === chosen));
  return (
    <span className={classNames('tvx-mobile-select', chosen && 'tvx-mobile-select--active')}>
      <select
        data-testid="select-id"
        {...props}
        value={chosen ?? ''}
        onChange={(event) => {
          // Without this the select would jump back to the old choice unless the parent passed the
          // new one.
          choose(event.target.value);
          onChange?.(event);
        }}
      >
        {defaultOption && option(defaultOption)}
        {/* Otherwise the first option would look chosen, and could not be chosen any more. */}
        {!defaultOption && !isListed && (
          <option value={chosen ?? ''} hidden>
            {value && optionTitle(value)}
          </option>
        )}
        {groups.map((group) =>
          group.title ? (
            <optgroup key={group.key ?? group.title} label={group.title}>
              {group.items.map(option)}
            </optgroup>
          ) : (
            group.items.map(option)
          ),
        )}
      </select>
    </span>
  );
}
