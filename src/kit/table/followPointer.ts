import type { PointerEvent as Press } from 'react';

interface Followers {
  /** How far it has to go before it counts as a drag: until then it may become a click. */
  from?: number;
  /** Pixels since the press. */
  onMove: (distance: number, event: PointerEvent) => void;
  /** Not released: Escape was pressed, or the browser has taken the finger over, to scroll. */
  onEnd: (isReleased: boolean) => void;
}

/** Follows a mouse or a finger sideways until it lets go, also out of the element and its window. */
export function followPointer(press: Press<HTMLElement>, { from = 0, onMove, onEnd }: Followers) {
  if (!press.isPrimary || press.button !== 0) return;
  const { currentTarget: element, pointerId, clientX } = press;
  const listening = new AbortController();
  const { signal } = listening;
  let isDragged = false;
  const move = (event: PointerEvent) => {
    const distance = event.clientX - clientX;
    if (!isDragged && Math.abs(distance) < from) return;
    if (!isDragged) element.setPointerCapture(pointerId);
    isDragged = true;
    onMove(distance, event);
  };
  const end = ({ type }: Event) => {
    listening.abort();
    if (isDragged) onEnd(type === 'pointerup');
  };
  const giveUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !isDragged) return;
    // It closes nothing around the table.
    event.preventDefault();
    event.stopPropagation();
    end(event);
  };
  const page = element.ownerDocument;
  page.addEventListener('pointermove', move, { signal });
  page.addEventListener('pointerup', end, { signal });
  page.addEventListener('pointercancel', end, { signal });
  page.addEventListener('keydown', giveUp, { signal, capture: true });
}
