import { PRESSABLE } from '../controls';

const PRESSED = `${PRESSABLE}, label`;

/** What a press has met, and all that could be pressed then. */
export interface PressedControl {
  control: Element | null;
  /** Its place and size then. */
  box: string | null;
  controls: NodeListOf<Element>;
}

export function pressedControl(event: Event, page: Document): PressedControl {
  const control = controlOf(event);
  return {
    control,
    box: control && boxOf(control),
    controls: page.querySelectorAll(PRESSED),
  };
}

/** Whether the next press meets what has moved there. What each press draws anew, as "Next page", stays the same. */
export function meetsAnother(event: Event, before: PressedControl | undefined): boolean {
  const next = controlOf(event);
  if (!before?.control || before.control.contains(next)) return false;
  const { control, box, controls } = before;
  // Nothing has moved: a finger ticks one row after another.
  if (control.isConnected && boxOf(control) === box) return false;
  const isDrawnAnew = next && !control.isConnected && ![...controls].includes(next);
  return !isDrawnAnew || nameOf(next) !== nameOf(control);
}

/** A label and its field are one. */
function controlOf({ target }: Event): Element | null {
  // Keys that nothing has the focus for may come from the page itself.
  const control = (target as Partial<Element>).closest?.(PRESSED) ?? null;
  return (control as HTMLLabelElement | null)?.control ?? control;
}

const nameOf = (control: Element) => control.getAttribute('aria-label') ?? control.textContent;

function boxOf(control: Element): string {
  const { x, y, width, height } = control.getBoundingClientRect();
  return [x, y, width, height].join();
}
