/*
 * Lays out a button beside a title and a description, where a press on either can start the same
 * action. A click on the button bubbles up to the row unless onButtonClick is given, which then
 * keeps it to itself. In that case the texts become a second stop for the keyboard, so that the
 * row's own action stays within reach.
 */
import { type ReactNode, useId } from 'react';
import { Box, type BoxProps } from '../Box';
import { Button, type ButtonProps } from '../Button';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label, type LabelProps } from '../Label';
import { pressable } from '../pressable';
import { type IconName, SvgIcon } from '../SvgIcon';
import './ActionRow.css';

interface ActionRowProps extends Omit<BoxProps, 'title' | 'ellipsis'> {
  title?: ReactNode;
  description?: ReactNode;
  icon?: IconName | undefined;
  variant?: ButtonProps['variant'];
  buttonSize?: ButtonProps['height'];
  /** "LEFT": the button first. "RIGHT": last. "SPACE": last, at the far end. */
  align?: 'LEFT' | 'RIGHT' | 'SPACE' | undefined;
  /**
   * Follows the variant unless it is given: "offline" for a negative one, else "dark-blue". While
   * the row is disabled, "sad-sky" takes its place.
   */
  titleColor?: ColorName | undefined;
  titleStyle?: LabelProps['fontStyle'] | 'normal';
  loading?: boolean | undefined;
  /**
   * Falls back to onClick, which is taken out of the other props so that it can't reach the Box
   * past the check for disabled and loading.
   */
  onRowClick?: BoxProps['onClick'];
  /** Without it the button does what the row does. */
  onButtonClick?: ButtonProps['onClick'];
  ellipsis?: boolean | undefined;
  innerBoxProps?: BoxProps | undefined;
}

/** Something to add or to do: a button, and what it is about. */
export function ActionRow({
  title,
  description,
  icon = 'plus',
  variant = 'positive',
  buttonSize = 'regular',
  align = 'LEFT',
  titleColor = variant === 'negative' ? 'offline' : 'dark-blue',
  titleStyle = 'bold',
  disabled = false,
  loading = false,
  onClick,
  onRowClick = onClick,
  onButtonClick,
  ellipsis = true,
  innerBoxProps,
  className,
  ...props
}: ActionRowProps) {
  // The button shows only an icon, so it borrows its name from the title by this id.
  const titleId = useId();
  const isBlocked = disabled || loading;
  // Being undefined does three things at once: the row ignores clicks, loses its clickable class,
  // and pressable gives the texts neither a role nor a tab stop.
  const onPress = isBlocked ? undefined : onRowClick;
  return (
    <Box
      gap={3}
      center="vertically"
      flexDirection={align === 'LEFT' ? 'row' : 'row-reverse'}
      justifyContent={align === 'SPACE' ? 'space-between' : 'flex-start'}
      data-testid="actionRowComponent"
      {...props}
      className={classNames(
        'tvx-action-row',
        onPress && 'tvx-action-row--clickable',
        disabled && 'tvx-action-row--disabled',
        className,
      )}
      onClick={onPress}
    >
      <Button
        type="option"
        variant={variant}
        height={buttonSize}
        loading={loading}
        disabled={disabled}
        aria-labelledby={titleId}
        onClick={(event) => {
          // The event goes on to the Box, whose onClick runs the row's action. Calling onRowClick
          // here as well would run it twice.
          if (!onButtonClick) return;
          // Without this a press on the button would also start the row's action.
          event.stopPropagation();
          onButtonClick(event);
        }}
      >
        <SvgIcon iconName={icon} />
      </Button>
      <Box
        flexDirection="column"
        gap={0.5}
        {...innerBoxProps}
        className={classNames('tvx-action-row__texts', innerBoxProps?.className)}
        // The button stands for the row, unless it has a task of its own.
        {...(onButtonClick && pressable(onPress))}
      >
        <Label
          id={titleId}
          fontStyle={titleStyle === 'normal' ? undefined : titleStyle}
          color={disabled ? 'sad-sky' : titleColor}
          ellipsis={ellipsis}
        >
          {title}
        </Label>
        {description && (
          <Label size="light" color="medium-gray" ellipsis={ellipsis}>
            {description}
          </Label>
        )}
      </Box>
    </Box>
  );
}
