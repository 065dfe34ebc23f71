import { type ElementType, useId, useState } from 'react';
import { isMobile, MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { AnchoredLayer } from '../layers/AnchoredLayer';
import { listKeys } from '../listKeys';
import { SvgIcon } from '../SvgIcon';
import { MobileSelect } from './MobileSelect';
import {
  findOption,
  optionTitle,
  optionValue,
  type SelectGroup,
  type SelectOption,
} from './option';
import { SelectOptions } from './SelectOptions';
import '../Input.css';
import './Select.css';

interface SelectProps {
  groups: SelectGroup[];
  /** The chosen option or its value. Without it the select remembers the choice itself. */
  value?: SelectOption | string | undefined;
  /** Stands first, and is chosen at the start. */
  defaultOption?: SelectOption | undefined;
  /** The hint of the filter field; without it there is none. */
  filterPlaceholder?: string | undefined;
  /** Draws the current choice, which it gets as its children; not a button itself. */
  Component?: ElementType | undefined;
  /** The event's target holds the value of the chosen option, or its title when it has no value. */
  onChange?: ((event: { target: { value: string } }) => void) | undefined;
  name?: string | undefined;
  id?: string | undefined;
  error?: boolean | undefined;
  'aria-label'?: string | undefined;
  'aria-describedby'?: string | undefined;
  autoFocus?: boolean | undefined;
  disabled?: boolean | undefined;
}

/** A choice of one. Phones show their own list. */
export function Select({ filterPlaceholder, Component, value, error, ...props }: SelectProps) {
  const { groups, defaultOption } = props;
  const chosen = typeof value === 'string' ? findOption(value, groups, defaultOption) : value;
  return isMobile() && window.innerWidth < MOBILE_LAYOUT_BREAKPOINT ? (
    <MobileSelect {...props} value={chosen} aria-invalid={error || undefined} />
  ) : (
    <DropdownSelect
      {...props}
      value={chosen}
      error={error}
      filterPlaceholder={filterPlaceholder}
      Component={Component}
    />
  );
}

const RADIO = 'input[type="radio"]';
const isRadio = (target: EventTarget) => (target as Element).matches(RADIO);

function DropdownSelect({
  value,
  defaultOption,
  Component,
  onChange,
  name,
  id,
  error = false,
  'aria-label': label,
  'aria-describedby': describedBy,
  autoFocus,
  disabled = false,
  ...options
}: SelectProps & { value?: SelectOption | undefined }) {
  const listId = useId();
  const titleId = useId();
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [choice, setChoice] = useState(defaultOption);
  const selected = value ?? choice;
  const title = selected && optionTitle(selected);

  return (
    <>
      <button
        ref={setButton}
        id={id}
        type="button"
        className={classNames(
          Component ? 'tvx-select__trigger' : 'tvx-select__button',
          error && 'tvx-input--error',
        )}
        aria-label={label && `${label}: ${title ?? ''}`}
        // A label beside the button replaces its text as the name.
        aria-describedby={classNames(!label && titleId, describedBy) || undefined}
        aria-expanded={isOpen}
        // biome-ignore lint/a11y/noAutofocus: for a select that somebody has just asked for
        autoFocus={autoFocus}
        disabled={disabled}
        onClick={() => setOpen(!isOpen)}
        onKeyDown={(event) => {
          if (event.key !== 'ArrowDown') return;
          event.preventDefault();
          setOpen(true);
        }}
      >
        {Component ? (
          <Component>{title}</Component>
        ) : (
          <Label id={titleId} ellipsis>
            {title}
          </Label>
        )}
        {!Component && <SvgIcon iconName="arrow-down" size="small" color="medium-gray" />}
      </button>
      <AnchoredLayer
        anchor={button}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        placement="bottom-start"
        distance={4}
        className="tvx-select__list"
        style={{ minWidth: button?.offsetWidth }}
        onKeyDown={(event) => {
          listKeys(event, RADIO);
          const { type, value: search } = event.target as HTMLInputElement;
          if (event.key !== 'Enter' || type !== 'search' || search) return;
          // The choice stays.
          event.preventDefault();
          setOpen(false);
        }}
        // Also when the chosen option is chosen once more.
        onClick={({ target }) => isRadio(target) && setOpen(false)}
      >
        <SelectOptions
          {...options}
          aria-label={label}
          name={name ?? listId}
          defaultOption={defaultOption}
          selected={selected}
          setSelected={(item) => {
            setChoice(item);
            onChange?.({ target: { value: optionValue(item) } });
          }}
        />
      </AnchoredLayer>
    </>
  );
}
