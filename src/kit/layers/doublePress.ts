import { meetsAnother, type PressedControl, pressedControl } from './pressedControl';

/** Two presses within this time (in milliseconds) and, of a finger, this distance (in pixels) are a double one. */
const TIME = 500;
const KEY_TIME = 400;
const DISTANCE = 24;

interface CountedPress {
  time: number;
  /** What had opened before it. */
  changesBefore: number;
  key?: string | undefined;
  met?: PressedControl;
}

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
  /** The last press that counted. Whoever goes on pressing is heard again soon after it. */
  let last: CountedPress | undefined;
  let pointer: PointerEvent | undefined;
  let isSecondTap = false;
  let isIgnored = false;

  const count = (event: MouseEvent | KeyboardEvent, key?: string) => {
    const met = pressedControl(event, page);
    last = { time: event.timeStamp, changesBefore: changes, key, met };
  };
  // Browsers count the clicks of a mouse, but not always the taps of a finger.
  const followPointer = (event: PointerEvent) => {
    const isTouch = event.pointerType === 'touch';
    const isFirst = !pointer || (isTouch && !isDoubleTap(pointer, event));
    // A finger that closes a menu presses nothing, and may still tap twice.
    if (isFirst) last = { time: event.timeStamp, changesBefore: changes };
    isSecondTap = isTouch && !isFirst;
    pointer = event;
  };
  // What is scrolled puts something else below it.
  const forgetPointer = () => {
    pointer = undefined;
  };
  const passPress = (event: MouseEvent) => {
    isIgnored =
      (event.detail > 1 || isSecondTap) &&
      last !== undefined &&
      event.timeStamp - last.time < TIME &&
      (changes !== last.changesBefore || meetsAnother(event, last.met));
    if (isIgnored) ignore(event);
    else count(event);
  };
  // Keys click without a press.
  const passClick = (event: MouseEvent) => {
    if (isIgnored && event.detail > 0) ignore(event);
  };
  // No other key and no pointer may come between the two.
  const passKey = (event: KeyboardEvent) => {
    const { key, repeat, timeStamp } = event;
    if (key !== 'Enter' && key !== ' ') {
      last = undefined;
      return;
    }
    const isSecond =
      last?.key === key &&
      // A key that is held down presses again, too.
      (repeat || timeStamp - last.time < KEY_TIME) &&
      // What is next to a deleted row has the focus now.
      (changes !== last.changesBefore ||
        (!last.met?.control?.isConnected && meetsAnother(event, last.met)));
    if (isSecond) ignore(event);
    else count(event, key);
  };

  const { defaultView } = page;
  defaultView?.addEventListener('pointerdown', followPointer, true);
  defaultView?.addEventListener('pointercancel', forgetPointer, true);
  defaultView?.addEventListener('wheel', forgetPointer, { capture: true, passive: true });
  defaultView?.addEventListener('mousedown', passPress, true);
  defaultView?.addEventListener('click', passClick, true);
  defaultView?.addEventListener('keydown', passKey, true);
}

const isDoubleTap = (first: PointerEvent, second: PointerEvent) =>
  second.timeStamp - first.timeStamp < TIME &&
  Math.hypot(second.clientX - first.clientX, second.clientY - first.clientY) < DISTANCE;

function ignore(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}
