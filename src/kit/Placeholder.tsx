/*
 * Stacks an icon, a bold title, an optional hint and a block of buttons in a centred column. The
 * hint and the button block are left out when empty, so they take no space.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import type { ColorName } from './colors';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import { type IconName, type IconSize, SvgIcon } from './SvgIcon';
import './Placeholder.css';

/**
 * `title` and `color` are taken out of the box's props because they are declared anew here and go
 * to the inner parts, not to the box.
 */
export interface PlaceholderProps extends Omit<BoxProps, 'title' | 'color'> {
  iconName: IconName;
  iconSize?: IconSize | undefined;
  title: ReactNode;
  /** What the person can do about it. */
  hint?: ReactNode;
  /**
   * Without it the icon and the hint become dark gray, while the title gets no colour of its own.
   */
  color?: ColorName | undefined;
}

/** Stands where a list or a screen has nothing to show. Its children are the buttons that help. */
export function Placeholder({
  iconName,
  iconSize = 'large',
  title,
  hint,
  color,
  className,
  children,
  ...props
}: PlaceholderProps) {
  return (
    <Box
      flexDirection="column"
      center="both"
      width="100%"
      {...props}
      className={classNames('tvx-placeholder', className)}
    >
      <SvgIcon iconName={iconName} size={iconSize} color={color ?? 'dark-gray'} />
      <Label Component="p" fontStyle="bold" color={color} className="tvx-placeholder__title">
        {title}
      </Label>
      {hint && (
        <Label Component="p" size="light" color={color ?? 'dark-gray'}>
          {hint}
        </Label>
      )}
      {children && <Box className="tvx-placeholder__buttons">{children}</Box>}
    </Box>
  );
}
