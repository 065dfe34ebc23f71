import type { Placement } from '@floating-ui/react-dom';
import {
  createContext,
  type HTMLAttributes,
  type RefObject,
  use,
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
import { enterStack } from './layerStack';
import { ModalContext } from './ModalLayer';
import { stayInside } from './stayInside';
import { useNewWindow } from './useNewWindow';
import { usePosition } from './usePosition';
import './AnchoredLayer.css';

interface AnchoredLayerProps extends HTMLAttributes<HTMLDivElement> {
  /** The element it opens beside, usually the control that opens it. */
  anchor: Element | null;
  isOpen: boolean;
  /** Escape, the back button, or a press or the focus outside of the layer and its anchor: see `useStayOnTab`. */
  onClose(): void;
  placement?: Placement | undefined;
  /** Pixels between the anchor and the layer. */
  distance?: number | undefined;
  /** Its content stays mounted while it is closed, and so keeps what was typed and chosen. */
  keepsContent?: boolean | undefined;
  /** Presses on these don't close it. */
  ignored?: readonly RefObject<Element | null>[] | undefined;
  'data-testid'?: string | undefined;
}

/** How many forms stand in the layer. */
const FormsContext = createContext({ current: 0 });

/**
 * For a form in a layer: one Tab too many leads back to its beginning. Closed, what was entered would be gone.
 */
export function useStayOnTab(): void {
  const forms = use(FormsContext);
  useEffect(() => {
    forms.current++;
    return () => {
      forms.current--;
    };
  }, [forms]);
}

/** A second window has an `HTMLElement` of its own. */
const isHtmlElement = (element: Element | null): element is HTMLElement =>
  element !== null && 'popover' in element;

/** A layer beside an element, such as a menu. The page below stays within reach. */
export function AnchoredLayer(props: AnchoredLayerProps) {
  const { document: page = document } = useNewWindow();
  const modal = use(ModalContext);
  if (!props.isOpen && !props.keepsContent) return null;
  return createPortal(<AnchoredElement {...props} />, modal ?? page.body);
}

function AnchoredElement({
  anchor,
  isOpen,
  onClose,
  placement = 'bottom',
  distance = 10,
  keepsContent,
  ignored = [],
  className,
  style,
  children,
  ...props
}: AnchoredLayerProps) {
  const ref = useRef<HTMLDivElement>(null);
  const forms = useRef(0);
  const [floating, setFloating] = useState<HTMLDivElement | null>(null);
  const close = useEffectEvent(onClose);
  const closeUnlessIgnored = useEffectEvent((event: Event) => {
    const target = event.target as Node;
    if ([anchor, ...ignored.map((element) => element.current)].some((one) => one?.contains(target)))
      return;
    // What follows may lie below the form.
    if (event.type === 'focusin' && forms.current > 0) return ref.current?.focus();
    // A finger that closes a menu presses nothing below.
    if (event.type === 'touchstart') {
      event.preventDefault();
      event.stopPropagation();
    }
    onClose();
  });
  const appear = useEffectEvent((element: HTMLElement) => {
    // With its source, the Tab key leads from the anchor into the layer and on to what follows.
    element.showPopover?.(isHtmlElement(anchor) ? { source: anchor } : {});
    element.focus();
  });

  useLayoutEffect(() => {
    const element = ref.current;
    setFloating(element);
    if (!element || !isOpen) return;
    const leave = enterStack({
      element,
      onKey(event) {
        if (event.key !== 'Escape') return;
        event.preventDefault();
        close();
      },
      onBack: close,
      onOutside: closeUnlessIgnored,
    });
    appear(element);
    return () => {
      element.hidePopover?.();
      leave();
    };
  }, [isOpen]);

  const { floatingStyles } = usePosition({ anchor, floating, placement, distance, isOpen });

  return (
    <div
      {...props}
      {...stayInside(props)}
      ref={ref}
      popover="manual"
      tabIndex={-1}
      className={classNames('tvx-anchored-layer', className)}
      style={{ ...style, ...floatingStyles }}
    >
      {floating && (
        <FormsContext value={forms}>
          <Boundary fallback={<BrokenLayer onClose={onClose} />}>{children}</Boundary>
        </FormsContext>
      )}
    </div>
  );
}
