import { type ReactElement, type ReactNode, type Ref, useId, useRef } from 'react';
import { Box } from '../Box';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { type HideReason, ModalLayer, type ModalLayerProps } from './ModalLayer';
import { PopupHeading } from './PopupHeading';
import './PopupFrame.css';

export interface PopupButton {
  element: ReactElement;
  /** The key that presses it, wherever the focus is in the popup. */
  answers?: 'Enter' | 'Escape' | undefined;
}

interface PopupFrameProps extends Omit<ModalLayerProps, 'title' | 'onEnter'> {
  onHide(reason: HideReason, event?: KeyboardEvent): void;
  /** Absent in a neutral popup. */
  color?: ColorName | undefined;
  icon?: ReactNode;
  hasCircle?: boolean | undefined;
  title?: ReactNode;
  subTitle?: ReactNode;
  /** At the far end of the heading. */
  aside?: ReactNode;
  buttons: PopupButton[];
  cardClassName?: string | undefined;
  ref?: Ref<HTMLElement> | undefined;
}

/** Elements that use the Enter key themselves: there it doesn't confirm the popup. */
const TAKES_ENTER = 'a[href], button, [role="button"], select, textarea, [contenteditable]';

/** The card that all popups share. */
export function PopupFrame({
  onHide,
  color,
  icon,
  hasCircle,
  title,
  subTitle,
  aside,
  buttons,
  cardClassName,
  ref,
  children,
  ...props
}: PopupFrameProps) {
  const titleId = useId();
  const footer = useRef<HTMLElement>(null);

  /** A real click, so that the button itself decides whether it is disabled or busy. */
  function press(key: 'Enter' | 'Escape'): boolean {
    const button = footer.current?.querySelector<HTMLElement>(`[data-answers="${key}"] button`);
    button?.click();
    return Boolean(button);
  }

  return (
    <ModalLayer
      aria-labelledby={titleId}
      {...props}
      onHide={(reason, event) => {
        if (reason !== 'escape' || !press('Escape')) onHide(reason, event);
      }}
      onEnter={(event) => {
        if ((event.target as Element).closest(TAKES_ENTER)) return;
        if (press('Enter')) event.preventDefault();
      }}
    >
      <Box
        ref={ref}
        // Without a title, all that it says is its name.
        id={title ? undefined : titleId}
        flexDirection="column"
        p="lg"
        className={classNames('tvx-popup', 'popup__external-wrapper', cardClassName)}
      >
        <PopupHeading
          titleId={titleId}
          icon={icon}
          hasCircle={hasCircle}
          color={color}
          title={title}
          subTitle={subTitle}
          aside={aside}
        />
        {children}
        <Box ref={footer} gap="sm" className="tvx-popup__buttons">
          {buttons.map(({ element, answers }) => (
            <span key={element.key} className="tvx-popup__button" data-answers={answers}>
              {element}
            </span>
          ))}
        </Box>
      </Box>
    </ModalLayer>
  );
}
