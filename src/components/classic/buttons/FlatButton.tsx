import { tvxPopup } from '@/kit/layers/tvxPopup';
import { translate } from '../../components.texts';
import { TvxButton } from '../TvxButton';

interface FlatButtonProps extends Omit<React.ComponentProps<typeof TvxButton>, 'disabled'> {
  disabled?: boolean | undefined;
  /** Why it is disabled. */
  disabledMsg?: string | undefined;
}

/** Says in a popup why it is disabled. */
export function FlatButton({
  type = 'action',
  disabled = false,
  disabledMsg,
  onClick,
  ...props
}: FlatButtonProps) {
  const explain = () =>
    tvxPopup.customFlat({
      title: translate('DISABLED_BUTTON_TITLE'),
      subTitle: disabledMsg || translate('DISABLED_BUTTON_DESCRIPTION'),
      buttons: [{ text: translate('OK'), isOkButton: true, onTap() {} }],
    });
  return (
    <TvxButton
      {...props}
      type={type}
      disabled={disabled}
      enableDisabledClick
      onClick={disabled ? explain : onClick}
    />
  );
}
