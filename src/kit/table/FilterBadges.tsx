/*
 * Turns the active filters into badges that each remove one filter, beside a button that clears
 * them all. Each column is matched with its rule, and rules that filter nothing are left out.
 * Filters stay with the owner, which hears of a removal by column id.
 */
import type { ReactNode } from 'react';
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import { areFiltersEmptyOrAll } from './areFiltersEmptyOrAll';
import type { Column } from './column';
import { chosenWords } from './columnFilter';
import { translate } from './table.texts';
import type { FilterRule } from './useRows';
import './FilterBadges.css';

export interface FilterBadgesProps {
  /**
   * Only these fields are read, so columns of any row type can be passed.
   */
  columns: readonly Pick<Column<never>, 'id' | 'title' | 'label' | 'filter'>[];
  filters: readonly FilterRule[];
  onRemove: (id: string) => void;
  onClear: () => void;
  /** Stands at the other end. */
  saveButton?: ReactNode;
  /** Also without a filter, so that the first one moves nothing. */
  keepsPlace?: boolean;
  className?: string | undefined;
}

/** Names the filters that are on, also those of columns out of sight, and takes them away. */
export function FilterBadges({
  columns,
  filters,
  onRemove,
  onClear,
  saveButton,
  keepsPlace = false,
  className,
}: FilterBadgesProps) {
  // Badges follow the order of the columns, not of the filters, and a rule without a column here
  // gets none. Returning an empty array drops a column, returning an object adds its badge.
  const shown = columns.flatMap(({ id, title, label = title, filter }) => {
    const rule = filters.find((one) => one.id === id);
    if (!rule || areFiltersEmptyOrAll(rule.value)) return [];
    // Some filters are declared as plain texts, on which the in operator would throw, hence the
    // check for an object first.
    const isOn = typeof filter === 'object' && 'isOn' in filter ? filter.isOn : undefined;
    // Only a clear false hides the badge. A filter without isOn gives undefined here and is shown.
    if (isOn?.(rule.value) === false) return [];
    // Filters without declared choices pass a falsy value on, and the words are then made without
    // a list.
    const choices = typeof filter === 'object' && 'choices' in filter && filter.choices;
    return { id, label, words: chosenWords(choices, rule.value) };
  });
  // With keepsPlace the bar stays as an empty element, without the save button; otherwise nothing
  // is drawn.
  if (shown.length === 0) return keepsPlace ? <div className="tvx-filter-bar" /> : null;
  // The tooltip adds the chosen words to the label, such as "Site: Core", and falls back to the
  // label alone when there are none. The visible badge has the label only.
  return (
    <div className={classNames('tvx-filter-bar', className)} data-testid="TableFilterBar">
      <button
        type="button"
        className="tvx-filter-bar__clear"
        aria-label={translate('TABLE.CLEAR_FILTERS')}
        title={translate('TABLE.CLEAR_FILTERS')}
        onClick={onClear}
      >
        <SvgIcon iconName="close" size={1} />
      </button>
      <small>{translate('FILTERED_BY')}</small>
      {shown.map(({ id, label, words }) => (
        <button
          key={id}
          type="button"
          data-testid="FilterBadge"
          className="tvx-filter-bar__badge"
          title={words ? `${label}: ${words}` : label}
          aria-label={translate('TABLE.REMOVE_FILTER', { title: label })}
          onClick={() => onRemove(id)}
        >
          <span className="tvx-text-ellipsis">{label}</span>
          <SvgIcon iconName="close" size={1} />
        </button>
      ))}
      {saveButton && <div className="tvx-filter-bar__end">{saveButton}</div>}
    </div>
  );
}
