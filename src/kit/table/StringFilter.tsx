import { translate } from '@/platform/texts';
import { classNames } from '../htmlEnhancer';
import { useTypedText } from '../useTypedText';
import { ClearFilterButton } from './ClearFilterButton';
import type { FilterControlProps } from './column';
import './FilterField.css';

interface StringFilterProps extends Omit<FilterControlProps, 'id'> {
  /** Milliseconds that typing rests before the filter changes. */
  pause?: number | undefined;
}

/** Keeps the rows whose text has the typed letters in it. */
export function StringFilter({ title, value, onChange, pause = 0 }: StringFilterProps) {
  const [text, type] = useTypedText({
    value: typeof value === 'string' ? value : '',
    onChange: (typed) => onChange(typed || undefined),
    pause,
  });
  return (
    <div className={classNames('tvx-filter-field', text && 'tvx-filter-field--active')}>
      <input
        aria-label={translate('TABLE.FILTER', { title })}
        placeholder={translate('ALL')}
        value={text}
        onChange={({ target }) => type(target.value)}
      />
      {text && <ClearFilterButton title={title} onClick={() => type('')} />}
    </div>
  );
}
