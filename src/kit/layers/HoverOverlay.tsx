/*
 * Draws a tooltip beside its anchor, in the window the anchor's screen belongs to. The element
 * stays mounted while hidden; isShown drives both the browser's popover state and the positioning.
 */
import { type ComponentType, type ReactElement, use, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { ModalContext } from './ModalLayer';
import { stayInside } from './stayInside';
import { useNewWindow } from './useNewWindow';
import { usePosition } from './usePosition';
import './HoverOverlay.css';

export type OverlaySide = 'top' | 'bottom' | 'left' | 'right';
export type OverlayContent = ReactElement | ComponentType<{ placement: string }>;

interface HoverOverlayProps {
  id: string;
  anchor: HTMLElement | null;
  placement: OverlaySide;
  isShown: boolean;
  children: OverlayContent;
}

/** Stands above everything but takes neither keys nor presses, so it is no part of the stack. */
export function HoverOverlay({ id, anchor, placement, isShown, children }: HoverOverlayProps) {
  const { document: page = document } = useNewWindow();
  // Inside a modal the overlay is put into the dialog, since the browser makes everything outside
  // an open modal dialog inert.
  const modal = use(ModalContext);
  const [floating, setFloating] = useState<HTMLElement | null>(null);

  useLayoutEffect(() => {
    if (!isShown || !floating) return;
    // Called only where the browser has popovers. The cleanup pairs each showing with a hiding,
    // also on unmounting.
    floating.showPopover?.();
    return () => floating.hidePopover?.();
  }, [isShown, floating]);

  const position = usePosition({ anchor, floating, placement, distance: 10, isOpen: isShown });
  // The capital lets JSX use it as a component. Components wrapped by memo are objects too, so
  // only the props key tells an element from them.
  const Content = children;
  return createPortal(
    <div
      {...stayInside({})}
      ref={setFloating}
      id={id}
      role="tooltip"
      popover="manual"
      className="tvx-hover-overlay"
      style={position.floatingStyles}
      data-testid={`tooltip-wrapper-${isShown ? 'visible' : 'hidden'}`}
    >
      {typeof Content === 'object' && 'props' in Content ? (
        Content
      ) : (
        <Content placement={position.placement} />
      )}
    </div>,
    modal ?? page.body,
  );
}
