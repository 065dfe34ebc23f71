import { useId, useRef, useState } from 'react';
import { Button } from '../Button';
import type { ColorName } from '../colors';
import { SvgIcon } from '../SvgIcon';
import type { OpenedProps } from './layerList';
import { ModalLayer } from './ModalLayer';
import { PopupHeading } from './PopupHeading';
import type {
  PopupContent,
  TapEvent,
  TvxButtonType,
  TvxPopupButton,
  TvxPopupOptions,
} from './tvxPopupOptions';
import './Popup.css';

interface ClassicPopupProps extends TvxPopupOptions, OpenedProps {
  onCloseClick(value?: unknown): void;
}

const looks: Record<string, { color: ColorName; className: string }> = {
  positive: { color: 'light-blue', className: 'tvx-positive' },
  negative: { color: 'offline', className: 'tvx-destructive' },
  neutral: { color: 'dark-gray', className: 'tvx-neutral' },
};

/** The popup of classic screens: any number of buttons, each of which decides whether it closes. */
export function ClassicPopup({
  show,
  onCloseClick,
  type = 'neutral',
  color,
  title,
  subTitle,
  question,
  iconClass,
  iconMultilayer,
  hasCircleIcon,
  popupImg,
  cssClass = '',
  buttons = [],
  contentTemplate,
  contentTemplateFooter,
  preventClosing,
  backdropClickToClose = true,
  hidePopupCallback,
}: ClassicPopupProps) {
  const titleId = useId();
  const card = useRef<HTMLDivElement>(null);
  const [busy, setBusy] = useState<TvxPopupButton>();
  const look = looks[type] ?? looks.neutral;
  const mainColor = color ?? look?.color;

  async function tap(button: TvxPopupButton, event: TapEvent) {
    const invalid = button.onlyIfValid && card.current?.querySelector<HTMLInputElement>(':invalid');
    if (busy || (invalid && !invalid.reportValidity())) return;
    const result = button.onTap?.(event);
    if (!(result instanceof Promise)) {
      if (!event.defaultPrevented) onCloseClick(result);
      return;
    }
    setBusy(button);
    try {
      const value = await result;
      if (value && !event.defaultPrevented) onCloseClick(value);
    } catch {
      // Whoever refused has said why; the popup stays for another attempt.
    }
    setBusy(undefined);
  }

  function hide() {
    if (preventClosing) return;
    hidePopupCallback?.();
    onCloseClick();
  }

  function onHide(reason: string, event?: KeyboardEvent) {
    const cancel = buttons.findLast((button) => button.isCancelButton && button.onTap);
    if (reason === 'back') onCloseClick();
    else if (event && cancel) tap(cancel, event);
    else if (event || backdropClickToClose) hide();
  }

  const draw = (content: PopupContent) =>
    typeof content === 'function' ? content({ close: hide }) : content;

  return (
    <ModalLayer
      show={show}
      className={`tvx-popup-backdrop ${cssClass} ${look?.className}`}
      aria-labelledby={titleId}
      onHide={onHide}
      onEnter={(event) => {
        const ok = buttons.findLast((button) => button.isOkButton && button.onTap);
        if (ok) tap(ok, event);
      }}
    >
      <div ref={card} className="tvx-popup tvx-inner-content">
        {popupImg && <img className="tvx-popup__image" src={popupImg} alt="" />}
        <PopupHeading
          titleId={titleId}
          icon={iconMultilayer || (iconClass && <SvgIcon iconName={iconClass} color={mainColor} />)}
          hasCircle={hasCircleIcon}
          color={type === 'neutral' ? color : mainColor}
          title={title}
          subTitle={subTitle}
        />
        {(question || contentTemplate) && (
          <div className="tvx-popup-content">
            {question && <p>{question}</p>}
            {draw(contentTemplate)}
          </div>
        )}
        {contentTemplateFooter && (
          <div className="tvx-popup-content-footer">{draw(contentTemplateFooter)}</div>
        )}
        <div className="tvx-popup__buttons tvx-buttons-block">
          {buttons.map((button) => (
            <Button
              key={button.text}
              variant={variantOf(button.type)}
              loading={busy === button}
              leftIcon={button.leftIcon && <SvgIcon iconName={button.leftIcon} />}
              rightIcon={button.rightIcon && <SvgIcon iconName={button.rightIcon} />}
              onClick={(event) => tap(button, event)}
            >
              {button.text}
            </Button>
          ))}
        </div>
      </div>
    </ModalLayer>
  );
}

function variantOf(type: TvxButtonType = 'tvx-neutral') {
  if (/positive|add|primary/.test(type)) return 'positive';
  return /destructive|negative/.test(type) ? 'negative' : 'neutral';
}
