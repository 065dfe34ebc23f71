import { noteOpening } from './doublePress';
import { type FocusedPlace, focusPlace, keepFocusIn, placeOf, returnCaret } from './focusedPlace';
import { focusedWindow } from './useNewWindow';

/** A popup, modal, menu or loader that stands over the page of its window. */
interface StackedLayer {
  element: HTMLElement;
  onKey(event: KeyboardEvent): void;
  /** The device's back button, or a request of the browser that no key explains. */
  onBack(): void;
  /** A press beside it, or the focus has gone there. */
  onOutside?(event: Event): void;
  /** The browser's back button leads past it, to the page before. */
  isPassing?: boolean | undefined;
}

interface Entry {
  layer: StackedLayer;
  /** Where the focus was before. */
  opener: FocusedPlace;
}

/** The open layers of each window, the topmost last. */
const stacks = new WeakMap<Document, Entry[]>();
let pressed: { top: StackedLayer; target: EventTarget | null } | undefined;
const watchers = new Set<() => void>();
/** React's strict mode takes a new layer away and puts it back at once. */
const leaving = new Map<HTMLElement, Entry>();

/** A layer or a window came or went: whoever stands on top of others looks for another place. */
export function tellWatchers(): void {
  for (const lookAgain of watchers) lookAgain();
}

function topOf(page: Document): StackedLayer | undefined {
  return stacks.get(page)?.at(-1)?.layer;
}

/** False for what lies below an open layer. */
export function isOnTop(element: Element): boolean {
  return topOf(element.ownerDocument)?.element.contains(element) ?? true;
}

/** What people type or choose there would be lost; a switch stores it at once. */
const KEPT_UNTIL_SENT = 'form, :is(input, textarea, select):not([role="switch"])';

/** Whether something over the page may hold what somebody has typed: a form, or a field that isn't empty. */
export const mayHoldWork = (page: Document): boolean =>
  stacks.get(page)?.some(({ layer }) => {
    const parts = layer.element.querySelectorAll<HTMLInputElement>(KEPT_UNTIL_SENT);
    return Array.from(parts).some(({ value }) => value !== '');
  }) ?? false;

/** Calls back whenever a layer comes or goes. */
export function watchLayers(lookAgain: () => void): () => void {
  watchers.add(lookAgain);
  return () => watchers.delete(lookAgain);
}

/** Where people reach things: in the window that they work in, in its topmost dialog if one is open. */
export const reachablePlace = {
  read(): HTMLElement {
    const { document: page = document } = focusedWindow();
    const elements = stacks.get(page)?.map(({ layer }) => layer.element);
    return elements?.findLast((element) => element.matches('dialog')) ?? page.body;
  },
  subscribe: watchLayers,
};

type Closable = Pick<StackedLayer, 'onBack'>;

/** A part of the page that fills a phone's screen, as a panel does. */
let cover: Closable | undefined;

/** Lets the browser's back button close what covers the page. Returns how it uncovers the page. */
export function coverPage(onBack: () => void): () => void {
  const own = { onBack };
  cover = own;
  tellWatchers();
  return () => {
    if (cover === own) cover = undefined;
  };
}

export const isPageCovered = (): boolean => cover !== undefined;

/** What the browser's back button closes before it leaves the page. */
export function layerBeforePage(): Closable | undefined {
  const stack = stacks.get(document);
  if (!stack?.length) return cover;
  // A form that is being sent lies below a loader.
  return stack.findLast(({ layer }) => !layer.isPassing)?.layer;
}

/** Puts a layer on top of its window. Returns how it leaves again, which gives the focus back. */
export function enterStack(layer: StackedLayer): () => void {
  const page = layer.element.ownerDocument;
  const stack = stacks.get(page) ?? [];
  stacks.set(page, stack);
  if (stack.length === 0) {
    page.addEventListener('keydown', passKey);
    page.addEventListener('mousedown', passPress, true);
    page.addEventListener('focusin', passFocus, true);
    page.addEventListener('touchstart', passPress, { capture: true, passive: false });
    page.addEventListener('backbutton', passBack, true);
  }
  // While a form is sent its fields are locked, and nothing has the focus: it belongs to the form's layer.
  const isNowhere = page.activeElement === page.body;
  const focused = isNowhere ? (stack.at(-1)?.layer.element ?? page.body) : page.activeElement;
  const entry: Entry = {
    layer,
    opener: leaving.get(layer.element)?.opener ?? placeOf(focused),
  };
  leaving.delete(layer.element);
  stack.push(entry);
  noteOpening();
  tellWatchers();
  const letFocusGo = keepFocusIn(layer.element);
  return () => {
    letFocusGo();
    stack.splice(stack.indexOf(entry), 1);
    noteOpening();
    // It leads to the element, and with it to what was typed there.
    if (pressed?.top === layer) pressed = undefined;
    if (stack.length === 0) {
      page.removeEventListener('keydown', passKey);
      page.removeEventListener('mousedown', passPress, true);
      page.removeEventListener('focusin', passFocus, true);
      page.removeEventListener('touchstart', passPress, true);
      page.removeEventListener('backbutton', passBack, true);
    }
    leaving.set(layer.element, entry);
    // React puts the focus back where it was before its changes; this comes after.
    queueMicrotask(() => {
      if (leaving.delete(layer.element)) returnFocus(entry, stack);
    });
    // A field that waits for the focus takes it after that.
    tellWatchers();
  };
}

function returnFocus({ layer: { element }, opener }: Entry, stack: Entry[]): void {
  // A popup that was opened from this layer would otherwise give the focus to something gone.
  for (const other of stack) if (element.contains(other.opener.element)) other.opener = opener;
  const page = element.ownerDocument;
  const { activeElement, body } = page;
  const isFocusHere = !activeElement || activeElement === body || element.contains(activeElement);
  if (isFocusHere && (opener.element === body || !focusPlace(opener, body))) {
    // Nothing had the focus, or the screen is another one: the next Tab leads into it.
    page.querySelector('main')?.focus({ preventScroll: true });
  }
  // Beside a menu people may have typed on.
  if (element.matches('dialog')) returnCaret(opener);
}

/** Keys go to the topmost layer alone, wherever the focus is. */
export function passKey(event: KeyboardEvent): void {
  if (event.defaultPrevented || event.isComposing) return;
  const page = (event.target as Node).ownerDocument ?? (event.target as Document);
  topOf(page)?.onKey(event);
}

/** The phone's own back button, which the native shell reports; nobody below may go back too. */
function passBack(event: Event): void {
  event.stopImmediatePropagation();
  topOf(event.target as Document)?.onBack();
}

function passPress(event: MouseEvent | TouchEvent): void {
  const top = topOf((event.target as Node).ownerDocument ?? document);
  pressed = top && { top, target: event.target };
  if (top && !top.element.contains(event.target as Node)) top.onOutside?.(event);
}

/** The Tab key leaves a menu, and with it the one that it was opened from. */
function passFocus(event: FocusEvent): void {
  const element = event.target as Element;
  const page = element.ownerDocument;
  // A pointer that is down has closed what it closes.
  if (page.querySelector(':active')) return;
  for (const { layer } of stacks.get(page)?.toReversed() ?? []) {
    if (layer.element.contains(element)) return;
    layer.onOutside?.(event);
  }
}

/**
 * True when the running click began on this very element while its layer was on top: a press that
 * started in the content, or that closed a menu above, does not count.
 */
export function isWholeClick(element: HTMLElement): boolean {
  return pressed?.top.element === element && pressed.target === element;
}
