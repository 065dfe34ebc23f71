/*
 * Draws one line of the filter editor: a column's label, a removable chip for each value, and
 * buttons to edit or remove the whole field. It keeps no state; a press goes to the matching
 * callback, and the line changes when the caller passes new rows.
 */
import { RemovableChip } from '@/components/RemovableChip';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { RuleRow } from '../searchColumn';
import { translate } from './savedFilters.texts';

interface FilterFieldProps {
  label: string;
  /**
   * May be empty: the line then stays, with a note instead of chips, and both buttons remain. A
   * row's own label is shown only where it differs from the column's.
   */
  rows: readonly RuleRow[];
  /**
   * Gets the whole value, since its filterIds tell which condition fields it came from.
   */
  onRemoveValue: (value: RuleRow['values'][number]) => void;
  onEdit: () => void;
  onRemove: () => void;
}

/** What a saved filter says about one column: each value can be taken away alone. */
export function FilterField({ label, rows, onRemoveValue, onEdit, onRemove }: FilterFieldProps) {
  return (
    <li className="tvx-filter-field-line">
      <span className="tvx-filter-field-line__label">{label}</span>
      <div className="tvx-filter-field-line__values">
        {rows.length === 0 && (
          <small>{translate('CUSTOM_FILTERS.CONFIGURATOR.NOTHING_LEFT')}</small>
        )}
        {rows.map((row) => (
          <div key={row.label}>
            {row.label !== label && <small>{row.label}</small>}
            {row.values.map((value) => {
              // Values without text share one placeholder, both on the chip and in its removal
              // label. The key is built from filterIds and value, so two such chips with different
              // values still stay apart.
              const name = value.text ?? translate('CUSTOM_FILTERS.CONFIGURATOR.NAMELESS');
              return (
                <RemovableChip
                  key={`${value.filterIds} ${value.value}`}
                  name={name}
                  removal={translate('CUSTOM_FILTERS.CONFIGURATOR.REMOVE_VALUE', {
                    value: name,
                    field: label,
                  })}
                  onRemove={() => onRemoveValue(value)}
                />
              );
            })}
          </div>
        ))}
      </div>
      <Button
        type="navigation"
        height="small"
        aria-label={translate('CUSTOM_FILTERS.CONFIGURATOR.EDIT_FIELD', { field: label })}
        onClick={onEdit}
      >
        <SvgIcon iconName="edit" size={1} />
      </Button>
      <Button
        type="navigation"
        height="small"
        aria-label={translate('CUSTOM_FILTERS.CONFIGURATOR.REMOVE_FIELD', { field: label })}
        onClick={onRemove}
      >
        <SvgIcon iconName="delete" size={1} />
      </Button>
    </li>
  );
}
