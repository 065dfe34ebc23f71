/*
 * Draws a small label in a `Box`, coloured by a class that is put together from the variant. Plain
 * text is wrapped in a `Label` that cuts it short; other content is rendered as it is. Remaining
 * props go to the `Box` after the defaults, so a caller can replace the padding, for instance.
 */
import { Children, type ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import { type IconName, SvgIcon } from './SvgIcon';
import './Badge.css';

export interface BadgeProps extends BoxProps {
  /**
   * Becomes part of the class name, as in `badge--negative--noBackgroundGradient`, so a new
   * variant needs its own rules in the stylesheet.
   */
  variant?: 'neutral' | 'positive' | 'negative' | 'success' | 'warning' | undefined;
  isDisabled?: boolean | undefined;
  /** A plain background with a border instead of the tint. */
  noBackgroundGradient?: boolean | undefined;
  /**
   * Wins over `iconName`, which is used only if this is null or undefined.
   */
  icon?: ReactNode;
  iconName?: IconName | undefined;
}

/** A short word about a thing: its state, a tag. */
export function Badge({
  variant = 'neutral',
  isDisabled = false,
  noBackgroundGradient = false,
  icon,
  iconName,
  className,
  children,
  ...props
}: BadgeProps) {
  // Disabled replaces the variant, so a disabled negative badge gets no negative colour.
  const look = isDisabled ? 'disabled' : variant;
  // `toArray` drops null, undefined and booleans, so only strings and numbers are left to count as
  // text. `VLAN {12}` makes two parts, both text; a single element among them turns the `Label`
  // off.
  const parts = Children.toArray(children);
  const isText = parts.length > 0 && parts.every((part) => typeof part !== 'object');
  return (
    <Box
      px="xs"
      alignItems="center"
      data-testid="badge-container"
      className={classNames(
        'tvx-badge',
        `badge--${look}${noBackgroundGradient ? '--noBackgroundGradient' : ''}`,
        className,
      )}
      {...props}
    >
      {icon ?? (iconName && <SvgIcon iconName={iconName} size={1} mr="xxs" />)}
      {isText ? (
        <Label size="small" ellipsis>
          {children}
        </Label>
      ) : (
        children
      )}
    </Box>
  );
}

/** Several badges in a row that wraps. */
export function BadgeContainer(props: BoxProps) {
  return <Box flexWrap="wrap" alignItems="center" gap="xs" {...props} />;
}
