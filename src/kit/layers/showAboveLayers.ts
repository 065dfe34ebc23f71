/**
 * As the `ref` of an element with `popover="manual"`: it stands above the dialogs that are open. In a
 * dialog that is just going away it is not shown; it comes again in the place that follows.
 */
export function showAboveLayers(element: HTMLElement | null): void {
  if (element?.isConnected) element.showPopover?.();
}
