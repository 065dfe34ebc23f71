import { classNames } from '../htmlEnhancer';
import { ClearFilterButton } from './ClearFilterButton';
import type { FilterControlProps } from './column';
import { translate } from './table.texts';
import './FilterField.css';

interface StringFilterProps extends FilterControlProps {
  autoFocus?: boolean | undefined;
}

/** Keeps the rows whose text has the typed letters in it. */
export function StringFilter({ title, value, onChange, autoFocus }: StringFilterProps) {
  const text = typeof value === 'string' ? value : '';
  return (
    <div className={classNames('tvx-filter-field', text && 'tvx-filter-field--active')}>
      <input
        aria-label={translate('TABLE.FILTER', { title })}
        placeholder={translate('ALL')}
        // biome-ignore lint/a11y/noAutofocus: only for a filter that a press has opened
        autoFocus={autoFocus}
        value={text}
        onChange={({ target }) => onChange(target.value || undefined)}
      />
      {text && <ClearFilterButton title={title} onClick={() => onChange(undefined)} />}
    </div>
  );
}
