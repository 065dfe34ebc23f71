/*
 * Draws an SVG circle inside a `Box` that is centred both ways. The diameter is written into the
 * style after the caller's own, so a width in `style` gives way to the `width` prop.
 */
import { Box, type BoxProps } from './Box';
import { type ColorName, inkColor } from './colors';
import { classNames } from './htmlEnhancer';
import './Spinner.css';

interface SpinnerProps extends Omit<BoxProps, 'width' | 'color'> {
  color?: ColorName;
  /** The diameter in pixels. */
  width?: number;
}

/** Something is on its way. */
export function Spinner({
  color = 'light-blue',
  width = 20,
  className,
  style,
  ...props
}: SpinnerProps) {
  // `minWidth` repeats `width`, so a flex row that is short of room can't squeeze the circle.
  return (
    <Box
      center="both"
      className={classNames('tvx-spinner', className)}
      style={{ ...style, width, minWidth: width }}
      {...props}
    >
      <svg
        className="tvx-spinner__circle"
        data-testid="spinner"
        viewBox="25 25 50 50"
        fill={inkColor(color)}
        stroke={inkColor(color)}
        aria-hidden="true"
      >
        <circle
          className="tvxSpinnerPath"
          cx="50"
          cy="50"
          r="20"
          fill="none"
          strokeWidth="3"
          strokeMiterlimit="10"
        />
      </svg>
    </Box>
  );
}
