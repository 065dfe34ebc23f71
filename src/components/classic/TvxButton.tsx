/*
 * Translates the words of classic buttons, such as type, background and border, into the kit's
 * variants and a set of CSS classes. Props that are not named here go on to the kit's button and,
 * being spread last, win over what is worked out.
 */
import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import './TvxButton.css';

export type TvxButtonType = 'promote' | 'positive' | 'negative' | 'action' | 'control';

interface TvxButtonProps
  extends Omit<ButtonProps, 'type' | 'variant' | 'width' | 'height' | 'size'> {
  type?: TvxButtonType | undefined;
  label: ReactNode;
  background?: 'full' | undefined;
  radius?: 'less' | undefined;
  icon?: IconName | undefined;
  iconOnLeft?: boolean | undefined;
  border?: 'light' | 'none' | false | undefined;
  size?: 'big' | undefined;
  width?: 'full' | undefined;
  shadow?: boolean | undefined;
  /** Looks disabled, but still takes clicks: to say why it is. */
  enableDisabledClick?: boolean | undefined;
}

/**
 * Three types share the positive variant. What sets them apart is decided below: promote cannot
 * lose its border, and action without a background takes another kit type.
 */
const variants = {
  promote: 'positive',
  positive: 'positive',
  negative: 'negative',
  action: 'positive',
  control: 'neutral',
} as const;

/** The text button of classic screens. */
export function TvxButton({
  type = 'control',
  label,
  background,
  radius,
  icon,
  iconOnLeft = false,
  border,
  size,
  width,
  shadow = false,
  disabled = false,
  enableDisabledClick = false,
  className,
  ...props
}: TvxButtonProps) {
  const drawnIcon = icon && <SvgIcon iconName={icon} size="small" />;
  // Leaving the border out is not the same as false: only 'none' and false take it off.
  const isBorderless = (border === 'none' || border === false) && type !== 'promote';
  // A control with a background is 'dark' instead of 'neutral'; an action is an 'option' without a
  // background and a 'dialog' with one. With enableDisabledClick the kit's button stays enabled,
  // but the disabled class is set all the same, so it is the class that gives the look.
  return (
    <Button
      variant={type === 'control' && background ? 'dark' : variants[type]}
      type={type === 'action' && !background ? 'option' : 'dialog'}
      width={width ? 'grow' : 'fit'}
      disabled={disabled && !enableDisabledClick}
      leftIcon={iconOnLeft && drawnIcon}
      rightIcon={!iconOnLeft && drawnIcon}
      className={classNames(
        'tvx-classic-button',
        disabled && 'tvx-button--disabled',
        radius && 'tvx-classic-button--less-radius',
        border === 'light' && 'tvx-classic-button--light-border',
        isBorderless && 'tvx-classic-button--no-border',
        size && 'tvx-classic-button--big',
        width && 'tvx-classic-button--full',
        shadow && 'tvx-classic-button--shadow',
        className,
      )}
      {...props}
    >
      {label}
    </Button>
  );
}
