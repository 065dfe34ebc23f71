import type { ColorName } from '@/kit/colors';
import { classNames } from '@/kit/htmlEnhancer';
import './ColoredRadio.css';

interface ColoredRadioProps {
  color?: ColorName | undefined;
  /** The colour that is chosen among all swatches. */
  value?: ColorName | undefined;
  onChange: (color: ColorName | undefined) => void;
  /** A second tap takes the choice back. */
  canBeUnselected?: boolean | undefined;
  'aria-label'?: string | undefined;
}

/** One colour of a choice of colours. */
export function ColoredRadio({
  color = 'light-blue',
  value,
  onChange,
  canBeUnselected = false,
  'aria-label': label = color,
}: ColoredRadioProps) {
  const isSelected = value === color;
  return (
    <button
      type="button"
      aria-label={label}
      aria-pressed={isSelected}
      className={classNames(
        'tvx-colored-radio',
        `border-color-${color}`,
        isSelected && 'tvx-colored-radio--selected',
      )}
      onClick={() => onChange(isSelected && canBeUnselected ? undefined : color)}
    >
      <span className={`background-color-${color}`} />
    </button>
  );
}
