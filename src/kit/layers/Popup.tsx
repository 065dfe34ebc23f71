/*
 * Builds the question, alert and form popups on one base, which turns its props into a coloured
 * icon, a row of buttons and a single close path for `PopupFrame`. `Alert`, `Confirm` and `Config`
 * only fill in missing texts and buttons before they hand over to that base. Nothing here holds
 * state: closing means calling `onCloseClick`, and the owner then changes `show`.
 */
import { cloneElement, isValidElement, type ReactElement, type ReactNode, type Ref } from 'react';
import { Box } from '../Box';
import { Button, type ButtonProps } from '../Button';
import type { ColorName } from '../colors';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { type IconName, SvgIcon } from '../SvgIcon';
import type { ModalLayerProps } from './ModalLayer';
import { OverlayTrigger } from './OverlayTrigger';
import { type PopupButton, PopupFrame } from './PopupFrame';

type ButtonElement = ReactElement<Pick<ButtonProps, 'variant' | 'children'>>;

/**
 * `onHide` and `onEnter` are left out because the popup and its frame supply them; `title` is
 * declared anew to accept any node.
 */
interface PopupProps extends Omit<ModalLayerProps, 'title' | 'onHide' | 'onEnter'> {
  onCloseClick(): void;
  title?: ReactNode;
  subTitle?: ReactNode;
  message?: ReactNode;
  icon?: IconName | ReactElement | undefined;
  /** Colours the title, the icon and the primary button. */
  variant?: 'neutral' | 'positive' | 'negative' | undefined;
  /** An "alert" has one button and ignores Enter. */
  type?: 'standard' | 'alert';
  primaryButton: ButtonElement;
  secondaryButton?: ButtonElement | undefined;
  /** A click on the backdrop doesn't close it. */
  blockDropdownClick?: boolean;
  onEscapeKeyDown?: ((event: KeyboardEvent) => void) | undefined;
  /** The card. */
  ref?: Ref<HTMLElement> | undefined;
}

type FormProps = Omit<PopupProps, 'type'>;
/**
 * Makes the primary button optional for a popup that has a default one, and leaves the other props
 * as they are.
 */
type OptionalButton<Props extends FormProps> = Omit<Props, 'primaryButton'> &
  Partial<Pick<Props, 'primaryButton'>>;

/**
 * Neutral has no entry, so its colour is undefined and the heading falls back to its plain look.
 */
const colors: Record<string, ColorName> = { positive: 'light-blue', negative: 'offline' };

function StandardPopup({
  onCloseClick,
  message,
  icon,
  variant = 'neutral',
  type = 'standard',
  primaryButton,
  secondaryButton,
  blockDropdownClick = false,
  onEscapeKeyDown,
  children,
  ...props
}: PopupProps) {
  const isAlert = type === 'alert';
  const color = colors[variant];
  // `answers` becomes an attribute around the button, by which the frame finds what to click on
  // Enter. In an alert it is undefined, so Enter finds nothing to press.
  const primary: PopupButton = {
    element: withVariant(primaryButton, 'primary', variant),
    answers: isAlert ? undefined : 'Enter',
  };
  // An alert drops a second button even when one is given. Elsewhere it stays neutral, so that
  // only the primary button carries the variant's colour.
  const secondary: PopupButton[] =
    secondaryButton && !isAlert
      ? [{ element: withVariant(secondaryButton, 'secondary', 'neutral') }]
      : [];
  // The role comes before the spread, so a caller may replace it. Colour, icon, buttons and
  // `onHide` come after it and can't be overridden that way.
  return (
    <PopupFrame
      {...(isAlert && { role: 'alertdialog' })}
      {...props}
      color={color}
      icon={typeof icon === 'string' ? <SvgIcon iconName={icon} size={2} color={color} /> : icon}
      buttons={[...secondary, primary]}
      onHide={(reason, event) => {
        // Leaves before either callback runs, so a blocked backdrop click goes unnoticed by the
        // owner. Escape has another reason and still closes.
        if (reason === 'backdrop' && blockDropdownClick) return;
        if (event) onEscapeKeyDown?.(event);
        onCloseClick();
      }}
    >
      {(message || children) && (
        <Box display="block" className="tvx-popup__content">
          {message && (
            <Label Component="p" size="normal" color="medium-gray" className="tvx-popup__message">
              {message}
            </Label>
          )}
          {children}
        </Box>
      )}
    </PopupFrame>
  );
}

/** A button may stand in a tooltip that explains it. */
function withVariant(
  button: ButtonElement,
  key: string,
  variant: ButtonProps['variant'],
): ButtonElement {
  // For a trigger around a button, the trigger gets the key, which the frame reads for its list,
  // and the button inside gets the variant. With "negative", the trigger is keyed "primary" and
  // only its button turns negative. A variant set by the caller is replaced.
  const { children } = button.props;
  return button.type === OverlayTrigger && isValidElement<ButtonElement['props']>(children)
    ? cloneElement(button, { key }, withVariant(children, key, variant))
    : cloneElement(button, { key, variant });
}

/** Reports something. A negative one without texts reports the usual failure. */
function Alert({
  variant = 'neutral',
  title,
  message,
  primaryButton,
  ...props
}: OptionalButton<FormProps>) {
  // One text is enough to turn the fallback off: a negative alert with just a title shows no
  // message.
  const isGeneric = variant === 'negative' && !title && !message;
  return (
    <StandardPopup
      {...props}
      type="alert"
      variant={variant}
      title={isGeneric ? translate('ERROR') : title}
      message={isGeneric ? translate('SOMETHING_WENT_WRONG') : message}
      primaryButton={
        primaryButton ?? <Button onClick={() => props.onCloseClick()}>{translate('CLOSE')}</Button>
      }
    />
  );
}

/** Asks before an action. */
function Confirm({ secondaryButton, ...props }: FormProps) {
  return (
    <StandardPopup
      {...props}
      secondaryButton={
        secondaryButton ?? (
          <Button onClick={() => props.onCloseClick()}>{translate('CANCEL')}</Button>
        )
      }
    />
  );
}

/** A small form. */
function Config({
  hideSecondaryButton = false,
  ...props
}: FormProps & { hideSecondaryButton?: boolean }) {
  // The Cancel button is added by `Confirm`, so drawing the base directly leaves it out.
  return hideSecondaryButton ? <StandardPopup {...props} /> : <Confirm {...props} />;
}

/** The dialog of a question and its answers. */
export const Popup = Object.assign(StandardPopup, { Alert, Confirm, Config });
