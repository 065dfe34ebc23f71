/** Two presses within this time (in milliseconds) and, of a finger, this distance (in pixels) are a double one. */
const TIME = 400;
const DISTANCE = 24;

let changes = 0;

/** Something that people press for opens or closes, or its script is on its way. */
export function noteOpening(): void {
  changes++;
}

/**
 * Some people press everything twice. What the first press has opened or closed doesn't get the second one:
 * it would answer a question that nobody has read, or open the same once more.
 */
export function ignoreSecondPresses(page: Document): void {
  let changesBefore = changes;
  let tap: PointerEvent | undefined;
  let isSecondTap = false;
  let lastEnter: number | undefined;
  let changesBeforeEnter = changes;

  // Browsers count the clicks of a mouse, but not always the taps of a finger.
  const followTaps = (event: PointerEvent) => {
    lastEnter = undefined;
    const last = tap;
    tap = event.pointerType === 'touch' ? event : undefined;
    isSecondTap =
      last !== undefined &&
      tap !== undefined &&
      tap.timeStamp - last.timeStamp < TIME &&
      Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < DISTANCE;
  };
  const pass = (event: MouseEvent) => {
    const isSecond = event.detail > 1 || (isSecondTap && event.detail > 0);
    if (event.type === 'mousedown' && !isSecond) changesBefore = changes;
    if (isSecond && changes !== changesBefore) ignore(event);
  };
  // No other key and no pointer may come between the two.
  const passEnter = (event: KeyboardEvent) => {
    const before = lastEnter;
    lastEnter = event.key === 'Enter' ? event.timeStamp : undefined;
    if (lastEnter === undefined) return;
    // A key that is held down presses again, too.
    const isSecond = before !== undefined && (event.repeat || lastEnter - before < TIME);
    if (!isSecond) changesBeforeEnter = changes;
    else if (changes !== changesBeforeEnter) ignore(event);
  };

  const { defaultView } = page;
  defaultView?.addEventListener('pointerdown', followTaps, true);
  defaultView?.addEventListener('mousedown', pass, true);
  defaultView?.addEventListener('click', pass, true);
  defaultView?.addEventListener('keydown', passEnter, true);
}

function ignore(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}
