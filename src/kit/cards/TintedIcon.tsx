/*
 * Draws an icon on a ground of its own colour at a tenth of the strength. The square and the round
 * variant only choose a default colour, a test id and a class; both end in one inner component.
 */
import { Box, type BoxProps } from '../Box';
import { type ColorName, mapColors } from '../colors';
import { classNames } from '../htmlEnhancer';
import { type IconName, type IconSize, SvgIcon } from '../SvgIcon';
import './TintedIcon.css';

interface TintedIconProps extends Omit<BoxProps, 'size' | 'color'> {
  iconName: IconName;
  color?: ColorName | undefined;
  size?: keyof typeof iconSizes | undefined;
}

/**
 * These keys are also the permitted sizes and the endings of the class names: 'big' gives
 * tvx-tinted-icon--big and an icon of size 3.
 */
const iconSizes = { tiny: 1, small: 'small', normal: 2, big: 3 } satisfies Record<string, IconSize>;

/** An icon on a light square of its own colour. */
export function SquareSvgIcon({ color = 'light-blue', ...props }: TintedIconProps) {
  return <TintedIcon data-testid="squareIconContainer" color={color} {...props} />;
}

/** An icon on a light circle of its own colour. */
export function CircleSvgIcon({ color = 'dark-blue', className, ...props }: TintedIconProps) {
  return (
    <TintedIcon
      data-testid="circleIconContainer"
      color={color}
      className={classNames('tvx-tinted-icon--round', className)}
      {...props}
    />
  );
}

/**
 * The background comes after the caller's style, so a caller can't replace it. The colour variable
 * has to hold bare channel numbers for rgba() to accept it.
 */
function TintedIcon({
  iconName,
  color = 'light-blue',
  size = 'normal',
  className,
  style,
  ...props
}: TintedIconProps) {
  return (
    <Box
      center="both"
      flexShrink="none"
      {...props}
      className={classNames('tvx-tinted-icon', `tvx-tinted-icon--${size}`, className)}
      style={{ ...style, backgroundColor: `rgba(var(--${mapColors(color)}), 0.1)` }}
    >
      <SvgIcon iconName={iconName} color={color} size={iconSizes[size]} />
    </Box>
  );
}
