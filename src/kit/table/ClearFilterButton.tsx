/*
 * Draws a cross that calls its handler on a click and is named after the filter it clears, since
 * the icon alone gives a screen reader no words.
 */
import { SvgIcon } from '../SvgIcon';
import { translate } from './table.texts';

interface ClearFilterButtonProps {
  title: string;
  onClick: () => void;
}

export function ClearFilterButton({ title, onClick }: ClearFilterButtonProps) {
  return (
    <button
      type="button"
      className="tvx-filter-field__clear"
      aria-label={translate('TABLE.NO_FILTER', { title })}
      onClick={onClick}
    >
      <SvgIcon iconName="close" size={1} />
    </button>
  );
}
