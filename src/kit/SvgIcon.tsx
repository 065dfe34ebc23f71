import { type SVGAttributes, useState } from 'react';
import type { ColorName } from './colors';
import { classNames, htmlEnhancer } from './htmlEnhancer';
import type { LayoutAttributes } from './layoutAttributes';
import { pressable } from './pressable';
import './SvgIcon.css';

/**
 * The icons of the application by name. Each area names its own in `<area>.icons.ts`, which exports
 * `icons` (our name to the name of a line icon, or './picture.svg') and adds them here:
 *
 *   type KitIcons = typeof icons;
 *   declare module '@/kit/SvgIcon' { interface Icons extends KitIcons {} }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Icons {}
type BareIconName = keyof Icons & string;
export type IconName = BareIconName | `icon-${BareIconName}`;

export type IconSize =
  | 1
  | 2
  | 3
  | 4
  | 6
  | 'tiny'
  | 'extra-small'
  | 'very-small'
  | 'small'
  | 'normal'
  | 'large'
  | 'extra-large';

export interface SvgIconProps
  extends Omit<LayoutAttributes, 'size'>,
    Omit<SVGAttributes<SVGSVGElement>, keyof LayoutAttributes | 'color'> {
  iconName: IconName;
  color?: ColorName | undefined;
  /** Used instead of `color` while the pointer is over the icon. */
  hoverColor?: ColorName | undefined;
  /** `null` leaves it to a class or a style. */
  size?: IconSize | null | undefined;
  'data-testid'?: string | undefined;
}

/** One icon. It is read aloud only when it has an `aria-label`. */
export function SvgIcon({
  iconName,
  color,
  hoverColor,
  size = 'normal',
  className,
  ...props
}: SvgIconProps) {
  const [isHovered, setHovered] = useState(false);
  const hovering = hoverColor && {
    onMouseEnter: () => setHovered(true),
    onMouseLeave: () => setHovered(false),
  };
  return (
    // biome-ignore lint/a11y/noSvgWithoutTitle: an icon without a label is hidden from screen readers
    <svg
      data-testid={`icon-${iconName}`}
      {...(props['aria-label'] ? { role: 'img' } : !props.onClick && { 'aria-hidden': true })}
      {...pressable(props.onClick)}
      {...hovering}
      {...htmlEnhancer({
        className: classNames(
          'tvx-icon',
          size && `size-${size}`,
          isHovered && hoverColor ? hoverColor : color,
          className,
        ),
        ...props,
      })}
    >
      <use href={`#icon-${iconName.replace(/^icon-/, '')}`} />
    </svg>
  );
}
SvgIcon.displayName = 'SvgIcon';
