/*
 * Draws a titled card with a close button inside a `ModalLayer`, and turns the ways to close it
 * into one `onCloseClick`. The button calls `close` directly; Escape, the back button and a
 * backdrop click come through the layer's `onHide` with a reason. Nothing here takes the card
 * away: it stands until the owner passes `show` as false.
 */
import { type ReactNode, useId, useRef } from 'react';
import { Box } from '../Box';
import { tellGoesOn } from '../form/tellGoesOn';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';
import './Modal.css';

interface ModalProps extends Omit<ModalLayerProps, 'title' | 'onHide' | 'onEnter'> {
  onCloseClick(): void;
  title?: ReactNode;
  /** A click on the backdrop doesn't close it. */
  blockDropdownClick?: boolean;
  /** As high as its content, instead of the height that modals share. */
  heightFitContent?: boolean;
  modalWrapperClassName?: string;
}

/** A dialog for more than a question: a form, a list or a picker. */
export function Modal({
  onCloseClick,
  title,
  blockDropdownClick = false,
  heightFitContent = false,
  className,
  modalWrapperClassName,
  children,
  ...props
}: ModalProps) {
  // Names the dialog after its heading. A caller's own `aria-labelledby` wins, because the props
  // are spread after it.
  const titleId = useId();
  const card = useRef<HTMLDivElement>(null);
  // `tellGoesOn` comes first, while the card is still in place: `onCloseClick` may make the owner
  // take it away.
  function close() {
    tellGoesOn(card.current);
    onCloseClick();
  }
  return (
    <ModalLayer
      aria-labelledby={titleId}
      {...props}
      onHide={(reason) => {
        if (reason !== 'backdrop' || !blockDropdownClick) close();
      }}
    >
      <div
        ref={card}
        className={classNames('tvx-modal', heightFitContent && 'tvx-modal--fits', className)}
      >
        <Box center="both" className="tvx-modal__bar">
          <Label Component="h2" id={titleId} size="big">
            {title}
          </Label>
          <button
            type="button"
            className="tvx-modal__close"
            aria-label={translate('CLOSE')}
            onClick={close}
          >
            <SvgIcon iconName="close" />
          </button>
        </Box>
        <Box
          flexDirection="column"
          className={classNames('tvx-modal__body', modalWrapperClassName)}
        >
          {children}
        </Box>
      </div>
    </ModalLayer>
  );
}
