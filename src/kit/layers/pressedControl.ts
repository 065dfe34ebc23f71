import { CONTROLS } from '../controls';

const PRESSED = `${CONTROLS}, label, [data-press]`;

/** What a press has met, and all that could be pressed then. */
export interface PressedControl {
  control: Element | null;
  controls: NodeListOf<Element>;
  time: number;
}

export function pressedControl(event: Event, page: Document): PressedControl {
  const controls = page.querySelectorAll(PRESSED);
  return { control: controlOf(event), controls, time: event.timeStamp };
}

/** Whether the next press meets something else. What each press draws anew, as "Next page", stays the same. */
export function meetsAnother(event: Event, before: PressedControl | undefined): boolean {
  const next = controlOf(event);
  if (!before?.control || before.control.contains(next)) return false;
  const { control, controls } = before;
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
