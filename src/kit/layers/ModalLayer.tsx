import {
  type ComponentProps,
  createContext,
  type MouseEvent,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Boundary } from '../Boundary';
import { classNames } from '../htmlEnhancer';
import { BrokenLayer } from './BrokenLayer';
import { enterStack, isWholeClick } from './layerStack';
import { stayInside } from './stayInside';
import { useNewWindow } from './useNewWindow';
import './ModalLayer.css';

export type HideReason = 'escape' | 'back' | 'backdrop';

export interface ModalLayerProps extends Omit<ComponentProps<'dialog'>, 'open' | 'ref'> {
  show: boolean;
  /** The browser's back button leads past it, to the page before. */
  isPassing?: boolean | undefined;
  /** What it holds goes on while it is out of sight. */
  keepsContent?: boolean;
  /** Somebody wants it closed; the owner decides. */
  onHide?(reason: HideReason, event?: KeyboardEvent): void;
  onEnter?(event: KeyboardEvent): void;
  'data-testid'?: string | undefined;
}

/** The modal layer around a component: what opens inside it must be part of it to be reached. */
export const ModalContext = createContext<HTMLDialogElement | null>(null);

/** A form begins with its first field; a question is read first. */
const FIELDS =
  ':is(input, textarea, select):not(:disabled, [type="checkbox"], [type="radio"], [type="file"])';

/** A layer over the whole window; nothing below it can be reached while it stands. */
export function ModalLayer({ show, keepsContent = false, ...props }: ModalLayerProps) {
  const { document: page = document } = useNewWindow();
  const [isPresent, setPresent] = useState(show);
  if (show && !isPresent) setPresent(true);
  if (!isPresent) return null;
  return createPortal(
    <ModalDialog show={show} onGone={() => setPresent(keepsContent)} {...props} />,
    page.body,
  );
}

function ModalDialog({
  show,
  onGone,
  onHide,
  onEnter,
  isPassing,
  onClick,
  className,
  children,
  ...props
}: ModalLayerProps & { onGone(): void }) {
  const ref = useRef<HTMLDialogElement>(null);
  // The content comes once the layer stands: layers inside it then open above it, and a field that
  // wants the focus can take it.
  const [standing, setStanding] = useState<HTMLDialogElement | null>(null);

  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') {
      event.preventDefault();
      onHide?.('escape', event);
    }
    if (event.key === 'Enter' && !event.repeat) onEnter?.(event);
  });
  const onBack = useEffectEvent(() => onHide?.('back'));
  const leaveThePage = useEffectEvent(onGone);

  useLayoutEffect(() => {
    const dialog = ref.current;
    if (!dialog || !show) return;
    const leave = enterStack({ element: dialog, onKey, onBack, isPassing });
    // A browser may close it without asking; only the owner decides.
    const stay = () => {
      if (dialog.open) return;
      dialog.showModal();
      onBack();
    };
    dialog.addEventListener('close', stay);
    dialog.showModal();
    dialog.focus();
    setStanding(dialog);
    return () => {
      dialog.removeEventListener('close', stay);
      dialog.close();
      leave();
    };
  }, [show, isPassing]);

  useLayoutEffect(() => {
    if (!show || !standing || standing.ownerDocument.activeElement !== standing) return;
    standing.querySelector<HTMLElement>(FIELDS)?.focus();
  }, [show, standing]);

  useEffect(() => {
    if (show) return;
    let isWaiting = true;
    const exits = ref.current?.getAnimations?.().map((animation) => animation.finished) ?? [];
    Promise.allSettled(exits).then(() => isWaiting && leaveThePage());
    return () => {
      isWaiting = false;
    };
  }, [show]);

  function onPress(event: MouseEvent<HTMLDialogElement>) {
    onClick?.(event);
    if (event.target === ref.current && isWholeClick(ref.current)) onHide?.('backdrop');
  }

  return (
    <dialog
      {...props}
      {...stayInside({ ...props, onClick: onPress })}
      ref={ref}
      tabIndex={-1}
      className={classNames('tvx-modal-layer', className)}
      onCancel={(event) => {
        event.preventDefault();
        onHide?.('back');
      }}
    >
      {standing && (
        <ModalContext value={standing}>
          <Boundary fallback={<BrokenLayer onClose={() => onHide?.('back')} />}>
            {children}
          </Boundary>
        </ModalContext>
      )}
    </dialog>
  );
}
