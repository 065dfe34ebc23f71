/** Where everything stands that the application tells by itself, one below the other. */
let board: HTMLElement | undefined;

/** How much room the notices take; what lies beside them ends above. */
const HEIGHT = '--tvx-notices-height';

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
}
