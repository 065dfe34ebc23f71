/** As the `ref` of an element with `popover="manual"`: it stands above the dialogs that are open. */
export function showAboveLayers(element: HTMLElement | null): void {
  element?.showPopover?.();
}
