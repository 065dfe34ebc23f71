import { meetsAnother, type PressedControl, pressedControl } from './pressedControl';

/** Two presses within this time (in milliseconds) and, of a finger, this distance (in pixels) are a double one. */
const TIME = 500;
const DISTANCE = 24;

let changes = 0;

/** What people press for opens, closes or goes on to its next page, or its script is on its way. */
export function noteOpening(): void {
  changes++;
}

/**
 * Some people press everything twice. What the first press has opened or closed doesn't get the second one:
 * it would answer a question that nobody has read, or open the same once more. Nor does what has moved to the
 * place of the first: the next row of a list, once a row has gone.
 */
export function ignoreSecondPresses(page: Document): void {
  let changesBefore = changes;
  let tap: PointerEvent | undefined;
  let isSecondTap = false;
  let lastKey: KeyboardEvent | undefined;
  let changesBeforeKey = changes;
  /** By the last press that counted. */
  let pressed: PressedControl | undefined;
  let isElsewhere = false;

  // Browsers count the clicks of a mouse, but not always the taps of a finger.
  const followTaps = (event: PointerEvent) => {
    lastKey = undefined;
    const last = tap;
    tap = event.pointerType === 'touch' ? event : undefined;
    isSecondTap =
      last !== undefined &&
      tap !== undefined &&
      tap.timeStamp - last.timeStamp < TIME &&
      Math.hypot(tap.clientX - last.clientX, tap.clientY - last.clientY) < DISTANCE;
    // A touch that stops a list has no click.
    if (tap && !isSecondTap) changesBefore = changes;
  };
  // The finger scrolls.
  const forgetTap = () => {
    tap = undefined;
  };
  const pass = (event: MouseEvent) => {
    const isSecond = event.detail > 1 || (isSecondTap && event.detail > 0);
    const isPress = event.type === 'mousedown';
    if (isPress && !isSecond) changesBefore = changes;
    if (isPress) {
      const isSoon = pressed !== undefined && event.timeStamp - pressed.time < TIME;
      isElsewhere = isSecond && isSoon && meetsAnother(event, pressed);
    }
    if (isSecond && (isElsewhere || changes !== changesBefore)) ignore(event);
    else if (isPress) pressed = pressedControl(event, page);
  };
  // No other key and no pointer may come between the two.
  const passKey = (event: KeyboardEvent) => {
    const before = lastKey;
    lastKey = event.key === 'Enter' || event.key === ' ' ? event : undefined;
    if (!lastKey) return;
    // A key that is held down presses again, too.
    const isSecond =
      before?.key === event.key && (event.repeat || event.timeStamp - before.timeStamp < TIME);
    if (!isSecond) changesBeforeKey = changes;
    // What is next to a deleted row has the focus now.
    const isNeighbour = isSecond && !pressed?.control?.isConnected && meetsAnother(event, pressed);
    if (isNeighbour || (isSecond && changes !== changesBeforeKey)) ignore(event);
    else pressed = pressedControl(event, page);
  };

  const { defaultView } = page;
  defaultView?.addEventListener('pointerdown', followTaps, true);
  defaultView?.addEventListener('pointercancel', forgetTap, true);
  defaultView?.addEventListener('mousedown', pass, true);
  defaultView?.addEventListener('click', pass, true);
  defaultView?.addEventListener('keydown', passKey, true);
}

function ignore(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}
