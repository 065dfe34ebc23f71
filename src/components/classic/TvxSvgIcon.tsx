import { type ColorName, colorNames } from '@/kit/colors';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon, type SvgIconProps } from '@/kit/SvgIcon';
import { type ClassicIconSize, iconSizeClass } from './iconSizes';

type HexColor = `#${string}`;

export interface TvxSvgIconProps
  extends Omit<SvgIconProps, 'iconName' | 'color' | 'size' | 'width' | 'viewBox'> {
  iconId: IconName;
  /** A name of the palette, or "#" and a hexadecimal colour. */
  color?: ColorName | HexColor | undefined;
  /** Takes precedence over `color`. */
  hexColor?: HexColor | undefined;
  /** Without it and a width the icon is of normal size. */
  size?: ClassicIconSize | undefined;
  width?: string | number | undefined;
  flip?: 'horizontal' | 'vertical' | undefined;
}

/** Logos that have a word beside their mark. */
const wideFrames = new Map([
  ['logo-full', '0 0 1000 250'],
  ['menu-logo', '0 0 750.9 246.6'],
]);

/** The icon of classic screens. */
export function TvxSvgIcon({
  iconId,
  color = 'dark-gray',
  hexColor,
  size,
  width,
  flip,
  opacity = 1,
  className,
  style,
  ...props
}: TvxSvgIconProps) {
  const own = hexColor ?? (colorNames.includes(color as ColorName) ? undefined : color);
  const wideFrame = wideFrames.get(iconId.replace(/^icon-/, ''));
  return (
    <SvgIcon
      iconName={iconId}
      size={null}
      className={classNames(
        iconSizeClass(size ?? (width === undefined ? 'normal' : undefined)),
        className,
      )}
      color={own ? undefined : (color as ColorName)}
      opacity={opacity}
      viewBox={wideFrame ?? '0 0 64 64'}
      style={{
        ...(own && { color: own }),
        ...(wideFrame && { width: 'auto' }),
        ...(width !== undefined && { width, height: 'auto' }),
        ...(flip && { transform: flip === 'horizontal' ? 'scaleX(-1)' : 'scaleY(-1)' }),
        ...style,
      }}
      {...props}
    />
  );
}
