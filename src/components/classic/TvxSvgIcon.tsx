import { type ColorName, colorNames } from '@/kit/colors';
import { type IconName, type IconSize, SvgIcon, type SvgIconProps } from '@/kit/SvgIcon';

const sizes = [
  'tiny',
  'extra-small',
  'very-small',
  'small',
  'normal',
  'large',
  'extra-large',
] as const satisfies IconSize[];

export interface TvxSvgIconProps
  extends Omit<SvgIconProps, 'iconName' | 'color' | 'size' | 'width'> {
  iconId: IconName;
  /** A name of the palette, or "#" and a hexadecimal colour. */
  color?: ColorName | `#${string}` | undefined;
  /** A word, or its place among the sizes. */
  size?: (typeof sizes)[number] | number | undefined;
  width?: string | number | undefined;
  flip?: 'horizontal' | 'vertical' | undefined;
}

/** The icon of classic screens. */
export function TvxSvgIcon({
  iconId,
  color = 'dark-gray',
  size,
  width,
  flip,
  opacity = 1,
  style,
  ...props
}: TvxSvgIconProps) {
  const isNamed = colorNames.includes(color as ColorName);
  return (
    <SvgIcon
      iconName={iconId}
      size={typeof size === 'number' ? sizes[Math.max(size, 0)] : size}
      color={isNamed ? (color as ColorName) : undefined}
      opacity={opacity}
      style={{
        ...(!isNamed && { color }),
        ...(width !== undefined && { width, height: 'auto' }),
        ...(flip && { transform: flip === 'horizontal' ? 'scaleX(-1)' : 'scaleY(-1)' }),
        ...style,
      }}
      {...props}
    />
  );
}
