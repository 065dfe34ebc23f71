import { translate } from '@/platform/texts';
import { SvgIcon } from '../SvgIcon';
import { areFiltersEmptyOrAll } from './areFiltersEmptyOrAll';
import type { Column } from './column';
import type { FilterRule } from './useRows';
import './TableFilterBar.css';

interface TableFilterBarProps {
  columns: readonly Pick<Column<never>, 'id' | 'title' | 'label'>[];
  filters: readonly FilterRule[];
  onChange: (filters: FilterRule[]) => void;
}

/** Names the filters that are on, also those of columns out of sight, and takes them away. */
export function TableFilterBar({ columns, filters, onChange }: TableFilterBarProps) {
  const shown = columns.flatMap(({ id, title, label = title }) => {
    const filter = filters.find((one) => one.id === id);
    return filter && !areFiltersEmptyOrAll(filter.value) ? [{ ...filter, label }] : [];
  });
  if (shown.length === 0) return null;
  return (
    <div className="tvx-filter-bar" data-testid="TableFilterBar">
      <button
        type="button"
        className="tvx-filter-bar__clear"
        aria-label={translate('TABLE.CLEAR_FILTERS')}
        title={translate('TABLE.CLEAR_FILTERS')}
        onClick={() => onChange([])}
      >
        <SvgIcon iconName="close" size={1} />
      </button>
      <small>{translate('FILTERED_BY')}</small>
      {shown.map(({ id, label, value }) => (
        <button
          key={id}
          type="button"
          data-testid="FilterBadge"
          className="tvx-filter-bar__badge"
          title={typeof value === 'string' ? `${label}: ${value}` : label}
          aria-label={translate('TABLE.REMOVE_FILTER', { title: label })}
          onClick={() => onChange(filters.filter((filter) => filter.id !== id))}
        >
          <span className="tvx-text-ellipsis">{label}</span>
          <SvgIcon iconName="close" size={1} />
        </button>
      ))}
    </div>
  );
}
