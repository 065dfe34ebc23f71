/*
 * Shows a checkbox with its label inside a property line and passes each tick on to onChange. It
 * keeps no state of its own: the box shows the given value, so a tick lasts only once the owner
 * supplies a new one.
 */
import { useId } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { ColumnProperty } from './ColumnProperty';
import type { TickValue } from './tickValue';

interface TickPropertyProps {
  property: string;
  value: TickValue | undefined;
  /** Beside the box. */
  label: string;
  isBusy: boolean;
  onChange: (isTicked: boolean) => void;
}

/** A yes or no that changes at once; a dash means that the selected ones differ. */
export function TickProperty({ property, value, label, isBusy, onChange }: TickPropertyProps) {
  // Links the label to its box. The id has to differ for each line, as several of them stand on
  // one page.
  const id = useId();
  return (
    <ColumnProperty property={property} value={value}>
      {value && (
        <span className="tvx-column-property__tick">
          <Checkbox
            id={id}
            aria-label={property}
            checked={value.isTicked}
            indeterminate={value.isIndeterminate}
            loading={isBusy}
            onChange={({ target }) => onChange(target.checked)}
          />
          <label htmlFor={id}>{label}</label>
        </span>
      )}
    </ColumnProperty>
  );
}
