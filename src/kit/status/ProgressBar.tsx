/*
 * Draws a percentage as a text beside a bar, or as a lone dash when the value is not numeric. The
 * value is tested first and then converted once, and both the text and the width of the filler
 * come from that number. Only the text is rounded. When the text is hidden, the bar carries it as
 * its label; otherwise the bar is hidden from screen readers, so that the figure is not read
 * twice.
 */
import { Box } from '../Box';
import { type ColorName, inkColor } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label, type LabelProps } from '../Label';
import { isNumeric } from '../values/isNumeric';
import './ProgressBar.css';

export interface ProgressBarProps {
  /** 0 to 100; a dash stands for anything that is no number. */
  filledPercentage: number | string | null | undefined;
  /** The percentage is a link. */
  active?: boolean | undefined;
  /**
   * Handed to the label whether or not `active` is set; a dash or a hidden percentage has nothing
   * to press.
   */
  onLabelClick?: (() => void) | undefined;
  fontSize?: LabelProps['size'];
  disabled?: boolean | undefined;
  showPercentage?: boolean | undefined;
  fillColor?: ColorName | undefined;
}

export function ProgressBar({
  filledPercentage,
  active = false,
  onLabelClick,
  fontSize = 'light',
  disabled = false,
  showPercentage = true,
  fillColor = 'light-blue',
}: ProgressBarProps) {
  // Disabled wins over active. This colours the text only.
  const color = disabled ? 'section-gray' : active ? 'light-blue' : 'dark-gray';
  if (!isNumeric(filledPercentage)) {
    return (
      <Label
        data-testid="progressbar-container-nan-value"
        className="tvx-progress__text"
        size={fontSize}
        color={disabled ? 'section-gray' : 'dark-gray'}
      >
        -
      </Label>
    );
  }

  const percentage = Number(filledPercentage);
  // Whole numbers stay bare, others get one decimal: 64 gives "64 %", 42.456 gives "42.5 %".
  const text = `${Number.isInteger(percentage) ? percentage : percentage.toFixed(1)} %`;
  return (
    <Box
      center="both"
      gap={2}
      data-testid="progressbar-container"
      className="tvx-progress__container"
    >
      {showPercentage && (
        <Label
          data-testid="progressbar-completion-label"
          className="tvx-progress__text"
          size={fontSize}
          color={color}
          isLink={active}
          onClick={onLabelClick}
        >
          {text}
        </Label>
      )}
      <span
        className="tvx-progress"
        {...(showPercentage ? { 'aria-hidden': true } : { role: 'img', 'aria-label': text })}
      >
        <span
          data-testid="progressbar-filled-percentage"
          className={classNames('tvx-progress__filler', disabled && 'tvx-progress__filler--off')}
          style={{ width: `${percentage}%`, backgroundColor: inkColor(fillColor) }}
        />
      </span>
    </Box>
  );
}
