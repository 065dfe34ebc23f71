/*
 * Draws a kit button around one icon and tells its on state to the eye and, through aria-pressed,
 * to screen readers. The given colour shows only while it is active; otherwise the icon is dark
 * gray.
 */
import { Button, type ButtonProps } from '@/kit/Button';
import { type ColorName, fillColor } from '@/kit/colors';
import type { IconName } from '@/kit/SvgIcon';
import { TvxSvgIcon, type TvxSvgIconProps } from './TvxSvgIcon';

interface IconButtonProps extends Omit<ButtonProps, 'size' | 'color'> {
  iconId: IconName;
  color?: ColorName | undefined;
  size?: TvxSvgIconProps['size'];
  active?: boolean | undefined;
  'aria-label': string;
}

/** An icon that shows whether something is on. */
export function IconButton({
  iconId,
  color = 'light-blue',
  size,
  active = false,
  ...props
}: IconButtonProps) {
  // A style from the caller replaces the active background, as the remaining props come last.
  return (
    <Button
      aria-pressed={active}
      p="none"
      style={active ? { backgroundColor: fillColor(color, 0.18) } : undefined}
      {...props}
    >
      <TvxSvgIcon iconId={iconId} size={size} color={active ? color : 'dark-gray'} />
    </Button>
  );
}
