/**
 * The width that something drawn in pixels may take without a scrollbar. Where a pixel of the page is no
 * whole number of the screen's, the browser may round its own figure up.
 */
export function roomWithin({ clientWidth, ownerDocument }: Element): number {
  const isRounded = !Number.isInteger(ownerDocument.defaultView?.devicePixelRatio ?? 1);
  return isRounded ? Math.max(clientWidth - 1, 0) : clientWidth;
}
