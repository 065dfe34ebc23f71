import { ColumnProperty } from './ColumnProperty';
import type { ColumnValue } from './columnValue';
import { type EditFieldOptions, editField } from './EditFieldPopup';

interface TypedPropertyProps extends Omit<EditFieldOptions, 'label' | 'value'> {
  /** The caption. */
  property: string;
  value: ColumnValue | undefined;
  isBusy: boolean;
}

/** One text of a selection; a press asks for another one. */
export const TypedProperty = ({ property, value, isBusy, ...options }: TypedPropertyProps) => (
  <ColumnProperty
    property={property}
    value={value}
    isBusy={isBusy}
    onEdit={() => value && editField({ ...options, label: property, value })}
  />
);
