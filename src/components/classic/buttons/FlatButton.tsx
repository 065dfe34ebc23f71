/*
 * Wraps the classic button so that it takes clicks even while disabled, and then explains itself
 * instead of running its action. Icons come as names and are drawn here, on either side or in
 * place of the label.
 */
import type { ComponentProps } from 'react';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../../components.texts';
import { TvxButton } from '../TvxButton';

interface FlatButtonProps
  extends Omit<ComponentProps<typeof TvxButton>, 'icon' | 'iconOnLeft' | 'leftIcon' | 'rightIcon'> {
  label: string;
  leftIcon?: IconName | undefined;
  rightIcon?: IconName | undefined;
  /** Leaves the label to screen readers. */
  onlyIcon?: boolean | undefined;
  /** Why it is disabled. */
  disabledMsg?: string | undefined;
}

/** Says in a popup why it is disabled. */
export function FlatButton({
  type = 'action',
  label,
  leftIcon,
  rightIcon,
  onlyIcon = false,
  disabled = false,
  disabledMsg,
  onClick,
  ...props
}: FlatButtonProps) {
  // An empty message counts as none and gives way to the general text.
  const explain = () =>
    tvxPopup.customFlat({
      title: translate('DISABLED_BUTTON_TITLE'),
      subTitle: disabledMsg || translate('DISABLED_BUTTON_DESCRIPTION'),
      buttons: [{ text: translate('OK'), isOkButton: true, onTap() {} }],
    });
  const [left, right] = [leftIcon, rightIcon].map(
    (icon) => icon && <SvgIcon iconName={icon} size="small" />,
  );
  // With onlyIcon the left icon wins if there are two, and at least one is needed for anything to
  // be seen. Otherwise both icons reach the kit's button through the remaining props of TvxButton,
  // in place of the ones it draws.
  const look = onlyIcon
    ? { label: left ?? right, 'aria-label': label }
    : { label, leftIcon: left, rightIcon: right };
  // What follows the spread props cannot be overridden, so a caller cannot switch the explanation
  // off.
  return (
    <TvxButton
      {...props}
      {...look}
      type={type}
      disabled={disabled}
      enableDisabledClick
      onClick={disabled ? explain : onClick}
    />
  );
}
