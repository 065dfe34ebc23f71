/** Where everything stands that the application tells by itself, one below the other. */
let board: HTMLElement | undefined;

/** How much room the notices take; what lies beside them ends above. */
const HEIGHT = '--tvx-notices-height';

/** Until screen readers know the board's new place. */
const UNTIL_KNOWN = 100;
let becomingKnown: ReturnType<typeof setTimeout> | undefined;

function createBoard(): HTMLElement {
  const element = document.createElement('div');
  element.className = 'tvx-notices tvx-night';
  element.popover = 'manual';
  new ResizeObserver(() => makeRoom(element)).observe(element);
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
  tellAnew(element);
}

/**
 * After a move Firefox reads out only what comes later. How the loader ended moves along with the board, so for
 * readers its text comes anew.
 */
function tellAnew(element: HTMLElement): void {
  const hideFromReaders = (isHidden: boolean) => {
    for (const { firstElementChild: texts } of element.children)
      if (texts) texts.ariaHidden = isHidden ? 'true' : null;
  };
  clearTimeout(becomingKnown);
  hideFromReaders(true);
  becomingKnown = setTimeout(() => hideFromReaders(false), UNTIL_KNOWN);
}
