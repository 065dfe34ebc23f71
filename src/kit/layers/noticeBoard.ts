/** Where everything stands that the application tells by itself, one below the other. */
let board: HTMLElement | undefined;

/** How much room the notices take; what lies beside them ends above. */
const HEIGHT = '--tvx-notices-height';

/** Until screen readers have noticed a text, or the board's new place. */
const UNTIL_KNOWN = 100;
/** What has come so lately that nobody may have heard it. */
const news = new Set<Element>();
let watch: MutationObserver | undefined;
let becomingKnown: ReturnType<typeof setTimeout> | undefined;

function createBoard(): HTMLElement {
  const element = document.createElement('div');
  element.className = 'tvx-notices tvx-night';
  element.popover = 'manual';
  new ResizeObserver(() => makeRoom(element)).observe(element);
  watch = new MutationObserver(noteNews);
  watch.observe(element, { childList: true, subtree: true });
  return element;
}

function makeRoom(element: HTMLElement): void {
  const { style } = element.ownerDocument.documentElement;
  style.setProperty(HEIGHT, `${element.offsetHeight}px`);
}

export const noticeBoard = (): HTMLElement => {
  board ??= createBoard();
  return board;
};

/** Moves the board to where people reach it, above the dialogs that are open. */
export function placeNotices(place: HTMLElement): void {
  const element = noticeBoard();
  if (element.parentElement === place) return;
  element.ownerDocument.documentElement.style.removeProperty(HEIGHT);
  place.append(element);
  // A dialog that is just going away shows nothing; the next place follows.
  if (element.isConnected) element.showPopover?.();
  // As high as before, it would not be observed.
  makeRoom(element);
  tellNewsAgain();
}

function noteNews(changes: MutationRecord[]): void {
  for (const { addedNodes } of changes) {
    for (const node of addedNodes) {
      if (node.nodeType === Node.ELEMENT_NODE) news.add(node as Element);
    }
  }
  clearTimeout(becomingKnown);
  becomingKnown = setTimeout(() => {
    for (const text of news) text.ariaHidden = null;
    news.clear();
  }, UNTIL_KNOWN);
}

/**
 * After a move Firefox reads out only what comes later. How the loader ended moves along with the board, so for
 * readers it comes anew. What has stood there longer was read, and nobody wants to hear it with each popup.
 */
function tellNewsAgain(): void {
  noteNews(watch?.takeRecords() ?? []);
  for (const text of news) text.ariaHidden = 'true';
}
