import { CONTROLS } from '../controls';

/** Where the focus is or was, and what stands around it in case it goes. */
export interface FocusedPlace {
  element: Element | null;
  /** The part of its text that was marked, or where its caret stood. */
  marked: readonly [from: number, to: number] | undefined;
  /** The nearest first. */
  around: readonly Element[];
}

const USABLE = `:is(${CONTROLS}):not(:disabled)`;

export function placeOf(element: Element | null): FocusedPlace {
  const around: Element[] = [];
  const screen = element?.closest('main, aside, dialog, [popover]');
  for (let one = element; screen && one && one !== screen; one = one.parentElement) {
    const { nextElementSibling: next, previousElementSibling: previous } = one;
    around.push(...[next, previous].filter((neighbour) => neighbour !== null));
  }
  return { element, marked: markedIn(element), around };
}

/** Only fields for texts tell it. */
function markedIn(element: Element | null): FocusedPlace['marked'] {
  const { selectionStart: from, selectionEnd: to } = (element ?? {}) as Partial<HTMLInputElement>;
  return typeof from === 'number' && typeof to === 'number' ? [from, to] : undefined;
}

/** Browsers forget the caret of a field that lay below a dialog. */
export function returnCaret({ element, marked }: FocusedPlace): void {
  if (marked && element?.ownerDocument.activeElement === element)
    (element as HTMLInputElement).setSelectionRange(...marked);
}

/**
 * Leads back to it, or to what stands next to it: who deletes one row after another goes on with the next.
 * False when all of that has left the whole, be it for another window.
 */
export function focusPlace(
  { element, around }: FocusedPlace,
  whole: Element,
  options?: FocusOptions,
): boolean {
  if (whole.contains(element)) {
    (element as HTMLElement).focus(options);
    return true;
  }
  return around.some((neighbour) => {
    if (!whole.contains(neighbour)) return false;
    const control = neighbour.matches(USABLE) ? neighbour : neighbour.querySelector(USABLE);
    (control as HTMLElement | null)?.focus(options);
    return control !== null && neighbour.ownerDocument.activeElement === control;
  });
}

/**
 * When what has the focus goes, what stands next to it gets it, or else the whole. For all layers, and
 * for lists that people delete from: `<ul ref={keepFocusIn}>`.
 */
export function keepFocusIn(whole: HTMLElement | null): () => void {
  if (!whole) return () => {};
  let focused: FocusedPlace | undefined;
  const remember = ({ target }: FocusEvent) => {
    const layer = (target as Element).closest('dialog, [popover]');
    // A layer that was opened from here gives the focus back itself.
    const isAbove = layer !== whole && whole.contains(layer);
    focused = isAbove ? undefined : placeOf(target as Element);
  };
  const observer = new MutationObserver(() => {
    const { activeElement, body } = whole.ownerDocument;
    if (!focused || whole.contains(focused.element) || activeElement !== body) return;
    if (!focusPlace(focused, whole)) whole.focus();
  });
  whole.addEventListener('focusin', remember);
  observer.observe(whole, { childList: true, subtree: true });
  return () => {
    whole.removeEventListener('focusin', remember);
    observer.disconnect();
  };
}
