/*
 * Draws the popup that classic screens describe by options, and settles what closes it. Look,
 * heading and icon go to PopupFrame, the remaining options to ClassicPopupBody, and each entry of
 * buttons becomes a Button paired with the key it answers. A press runs through tap, which may
 * check the fields, wait for a promise and then pass the result out by onCloseClick. Escape and
 * the backdrop go through _hidePopup instead, where preventClosing and hidePopupCallback count.
 */
import { type MouseEvent, useRef, useState } from 'react';
import { Button } from '../Button';
import type { ColorName } from '../colors';
import { FormContext } from '../form/formContext';
import { useCheck } from '../form/useCheck';
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import { ClassicPopupBody } from './ClassicPopupBody';
import type { OpenedProps } from './layerList';
import { PopupFrame } from './PopupFrame';
import type { TvxButtonType, TvxPopupButton, TvxPopupOptions } from './tvxPopupOptions';
import './ClassicPopup.css';

/**
 * Takes a value here, because the result of the tapped button travels out through it.
 */
interface ClassicPopupProps extends TvxPopupOptions, OpenedProps {
  onCloseClick(value?: unknown): void;
}

const positive = { color: 'light-blue', className: 'tvx-positive' } as const;
const negative = { color: 'offline', className: 'tvx-destructive' } as const;
/**
 * The annotation gives color an optional key, so look.color can be read whichever of the three
 * looks is chosen.
 */
const neutral: { color?: ColorName; className: string } = { className: 'tvx-neutral' };

/** The popup of classic screens: any number of buttons, each of which decides whether it closes. */
export function ClassicPopup({
  show,
  onCloseClick,
  type,
  color,
  title,
  subTitle,
  iconClass,
  iconMultilayer,
  hasCircleIcon = true,
  cssClass,
  isFlat = false,
  computeContentHeight = false,
  buttons = [],
  preventClosing = false,
  backdropClickToClose = true,
  hidePopupCallback,
  'data-testid': testId,
  ...body
}: ClassicPopupProps) {
  const card = useRef<HTMLElement>(null);
  const { hasProblems, isRight } = useCheck();
  // The button whose promise is pending. It is held by reference, since the spinner compares it
  // with the entries of buttons.
  const [busy, setBusy] = useState<TvxPopupButton>();
  const look = type === 'positive' ? positive : type === 'negative' ? negative : neutral;
  const mainColor = color ?? look.color;

  function isValid(): boolean {
    // The fields are asked only after isRight agrees. every stops at the first field that fails,
    // so the browser reports one problem at a time; a card without fields passes.
    if (!card.current || !isRight(card.current)) return false;
    const fields = card.current.querySelectorAll<HTMLInputElement>('input, select, textarea');
    return [...fields].every((field) => field.reportValidity());
  }

  async function tap(button: TvxPopupButton, event: MouseEvent) {
    if (busy || (button.onlyIfValid && !isValid())) return;
    const result = button.onTap?.(event);
    // A plain result closes at once, even undefined or false. Only event.preventDefault() inside
    // onTap keeps the popup open then.
    if (!(result instanceof Promise)) {
      if (!event.defaultPrevented) onCloseClick(result);
      return;
    }
    setBusy(button);
    // A promise has to yield something truthy to close. A rejection becomes false, so a failed
    // request ends the spinner and leaves the popup open for another try.
    const value = await result.catch(() => false);
    setBusy(undefined);
    if (value && !event.defaultPrevented) onCloseClick(value);
  }

  function _hidePopup() {
    // preventClosing stops this path only: buttons and closeCurrentPopup call onCloseClick
    // directly and skip the callback as well.
    if (preventClosing) return;
    hidePopupCallback?.();
    onCloseClick();
  }

  return (
    <PopupFrame
      ref={card}
      show={show}
      data-testid={testId}
      className={classNames('tvx-popup-backdrop', look.className, cssClass)}
      cardClassName={classNames(
        'tvx-inner-content',
        isFlat && 'tvx-popup--flat',
        computeContentHeight && 'tvx-popup--high',
      )}
      color={mainColor}
      icon={iconMultilayer || (iconClass && <SvgIcon iconName={iconClass} color={mainColor} />)}
      hasCircle={hasCircleIcon && !isFlat}
      title={title}
      subTitle={subTitle}
      onHide={(reason) => {
        // Going back closes without asking preventClosing. Escape works even where
        // backdropClickToClose is false.
        if (reason === 'back') onCloseClick();
        else if (reason === 'escape' || backdropClickToClose) _hidePopup();
      }}
      buttons={buttons.map((button) => ({
        answers: keyOf(button, buttons),
        element: (
          <Button
            key={button.text}
            data-testid={button['data-testid']}
            variant={variantOf(button.type)}
            loading={busy === button}
            leftIcon={button.leftIcon && <SvgIcon iconName={button.leftIcon} />}
            rightIcon={button.rightIcon && <SvgIcon iconName={button.rightIcon} />}
            onClick={(event) => tap(button, event)}
          >
            {button.text}
          </Button>
        ),
      }))}
    >
      <FormContext value={{ hasProblems, checksTyping: false }}>
        <ClassicPopupBody
          {...body}
          _hidePopup={_hidePopup}
          closeCurrentPopup={() => onCloseClick()}
        />
      </FormContext>
    </PopupFrame>
  );
}

/** Of several buttons for the same key, the last answers it. */
function keyOf(button: TvxPopupButton, buttons: TvxPopupButton[]): 'Enter' | 'Escape' | undefined {
  // A button without onTap is passed over, and one marked for both keys answers Enter.
  if (button === buttons.findLast((one) => one.isOkButton && one.onTap)) return 'Enter';
  if (button === buttons.findLast((one) => one.isCancelButton && one.onTap)) return 'Escape';
  return undefined;
}

function variantOf(type: TvxButtonType = 'tvx-neutral') {
  // Matches parts of the name, the positive words first; 'tvx-neutral' fits neither pattern and
  // ends as 'neutral'.
  if (/positive|add|primary/.test(type)) return 'positive';
  return /destructive|negative/.test(type) ? 'negative' : 'neutral';
}
