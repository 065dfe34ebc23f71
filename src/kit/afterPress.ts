/** For what appears once a field is left: during a press it would move the pressed button away from the pointer. */
export function afterPress({ ownerDocument: page }: Element, run: () => void): void {
  if (page.querySelector(':active')) {
    // Captured: layers keep what bubbles to themselves.
    page.addEventListener('mouseup', run, { once: true, capture: true });
  } else run();
}
