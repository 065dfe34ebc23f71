import { type PointerEvent, useState } from 'react';
import type { Side } from './arrangeColumns';
import { followPointer } from './followPointer';

interface Drop {
  id: string;
  side: Side;
}

/** Near the edge of the table the columns out of sight come closer, by so many pixels a frame. */
const EDGE = 40;
const STEP = 8;

/** Lets a title be dragged to another place among its neighbours. */
export function useColumnMoving(onMove: (id: string, drop: Drop) => void) {
  const [drop, setDrop] = useState<Drop>();

  function start(press: PointerEvent<HTMLElement>) {
    const title = press.currentTarget;
    const area = title.closest('[role="grid"]');
    const id = title.dataset.column ?? '';
    // A window that is hidden has no frames, and the table may stand in another one.
    const home = title.ownerDocument.defaultView ?? window;
    let x = press.clientX;
    let target: Drop | undefined;
    let frame = 0;

    function look() {
      target = findDrop(title, x);
      setDrop((shown) =>
        shown?.id === target?.id && shown?.side === target?.side ? shown : target,
      );
      frame = home.requestAnimationFrame(look);
      const edges = area?.getBoundingClientRect();
      if (!edges) return;
      if (x > edges.right - EDGE) area?.scrollBy(STEP, 0);
      if (x < edges.left + EDGE) area?.scrollBy(-STEP, 0);
    }

    followPointer(press, {
      from: 6,
      onMove(_, event) {
        x = event.clientX;
        if (!frame) look();
      },
      onEnd(isReleased) {
        home.cancelAnimationFrame(frame);
        setDrop(undefined);
        if (target && isReleased) onMove(id, target);
      },
    });
  }
  return { drop, start };
}

/** Pinned columns stay among the pinned ones. */
function findDrop(title: HTMLElement, x: number): Drop | undefined {
  const { top, height } = title.getBoundingClientRect();
  const over = title.ownerDocument
    .elementsFromPoint(x, top + height / 2)
    .map((element) => element.closest<HTMLElement>('[role="columnheader"]'))
    .find((header) => header?.dataset.column);
  const id = over?.dataset.column;
  if (!over || !id || over === title || over.parentElement !== title.parentElement)
    return undefined;
  const { left, width } = over.getBoundingClientRect();
  return { id, side: x < left + width / 2 ? 'before' : 'after' };
}
