import {
  type ComponentProps,
  type SyntheticEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { enterStack, isWholeClick, passKey } from './layerStack';
import './ModalLayer.css';

export type HideReason = 'escape' | 'back' | 'backdrop';

export interface ModalLayerProps extends Omit<ComponentProps<'dialog'>, 'open'> {
  show: boolean;
  /** Somebody wants it closed; the owner decides. */
  onHide?(reason: HideReason, event?: KeyboardEvent): void;
  onEnter?(event: KeyboardEvent): void;
}

/** A layer over the whole window; nothing below it can be reached while it stands. */
export function ModalLayer({ show, ...props }: ModalLayerProps) {
  const [isPresent, setPresent] = useState(show);
  if (show && !isPresent) setPresent(true);
  if (!isPresent) return null;
  return createPortal(
    <ModalDialog show={show} onGone={() => setPresent(false)} {...props} />,
    document.body,
  );
}

function ModalDialog({
  show,
  onGone,
  onHide,
  onEnter,
  onClick,
  className = '',
  children,
  ...rest
}: ModalLayerProps & { onGone(): void }) {
  const ref = useRef<HTMLDialogElement>(null);
  // The content comes once the layer stands: layers inside it then open above it, and a field that
  // wants the focus can take it.
  const [stands, setStands] = useState(false);

  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') {
      event.preventDefault();
      onHide?.('escape', event);
    }
    if (event.key === 'Enter' && !event.repeat) onEnter?.(event);
  });
  const onBack = useEffectEvent(() => onHide?.('back'));
  const gone = useEffectEvent(onGone);

  useLayoutEffect(() => {
    const dialog = ref.current;
    if (!dialog || !show) return;
    const leave = enterStack({ element: dialog, onKey, onBack });
    dialog.showModal();
    dialog.focus();
    setStands(true);
    return () => {
      dialog.close();
      leave();
    };
  }, [show]);

  useEffect(() => {
    if (show) return;
    let isWaiting = true;
    const exits = ref.current?.getAnimations?.().map((animation) => animation.finished) ?? [];
    Promise.allSettled(exits).then(() => isWaiting && gone());
    return () => {
      isWaiting = false;
    };
  }, [show]);

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: keys reach it through the stack of layers
    <dialog
      {...stayInside}
      {...rest}
      ref={ref}
      tabIndex={-1}
      className={`tvx-modal-layer ${className}`}
      onCancel={(event) => {
        event.preventDefault();
        onBack();
      }}
      onClick={(event) => {
        event.stopPropagation();
        onClick?.(event);
        if (event.target === ref.current && isWholeClick(ref.current)) onHide?.('backdrop');
      }}
    >
      {stands && children}
    </dialog>
  );
}

const stop = (event: SyntheticEvent) => event.stopPropagation();

/** A layer is drawn elsewhere, but its events would still reach the row or form it is declared in. */
const stayInside = {
  onMouseDown: stop,
  onMouseUp: stop,
  onPointerDown: stop,
  onPointerUp: stop,
  onTouchStart: stop,
  onTouchEnd: stop,
  onDoubleClick: stop,
  onContextMenu: stop,
  onChange: stop,
  onInput: stop,
  onSubmit: stop,
  onFocus: stop,
  onBlur: stop,
  onKeyUp: stop,
  onKeyDown: (event: SyntheticEvent<Element, KeyboardEvent>) => {
    passKey(event.nativeEvent);
    event.stopPropagation();
  },
};
