import { cloneElement, type ReactElement, useId } from 'react';
import { Box, type BoxProps } from '../Box';
import { type ColorName, fillColor } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import type { SvgIconProps } from '../SvgIcon';
import './ActionBadge.css';

interface ActionBadgeProps extends Omit<BoxProps, 'onClick'> {
  /** The only part that can be clicked; it is named after the text unless it has a label. */
  icon?: ReactElement<SvgIconProps> | undefined;
  onClick?: (() => void) | undefined;
  hasBorderTop?: boolean | undefined;
  borderTopColor?: ColorName | undefined;
}

/** A value with something to do to it: a filter that can be taken away. */
export function ActionBadge({
  icon,
  onClick,
  hasBorderTop = false,
  borderTopColor = 'dark-gray',
  className,
  style,
  children,
  ...props
}: ActionBadgeProps) {
  const textId = useId();
  const borderTop = hasBorderTop ? `2px solid ${fillColor(borderTopColor)}` : undefined;
  return (
    <Box
      center="vertically"
      {...props}
      className={classNames('tvx-action-badge', className)}
      style={{ ...style, ...(borderTop && { borderTop }) }}
    >
      {icon && (
        <button
          type="button"
          className="tvx-action-badge__button"
          aria-labelledby={icon.props['aria-label'] ? undefined : textId}
          onClick={() => onClick?.()}
        >
          {cloneElement(icon, { size: 1 })}
        </button>
      )}
      <Label id={textId} size="small" color="medium-gray" ellipsis>
        {children}
      </Label>
    </Box>
  );
}
