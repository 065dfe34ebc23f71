import type { BoxProps } from './Box';
import { type ColorName, inkColor } from './colors';
import { classNames, htmlEnhancer } from './htmlEnhancer';
import { pressable } from './pressable';

export interface LabelProps extends Omit<BoxProps, 'size' | 'color'> {
  color?: ColorName | undefined;
  /** A step of the text sizes, or pixels. */
  size?: BoxProps['size'] | number;
  classes?: { label?: string };
}

/** The text of every screen. A link without an address acts as a button. */
export function Label({ Component, className, classes, color, size, style, ...props }: LabelProps) {
  const Element = Component ?? (props.href ? 'a' : 'span');
  const isButton = props.isLink && !props.href && typeof Element === 'string';
  return (
    <Element
      {...(isButton && pressable(props.onClick))}
      {...htmlEnhancer({
        className: classNames('tvx-label', classes?.label, className),
        ...(typeof size !== 'number' && { size }),
        ...props,
      })}
      style={{
        ...style,
        ...(color && { color: inkColor(color) }),
        ...(typeof size === 'number' && { fontSize: size }),
      }}
    />
  );
}
