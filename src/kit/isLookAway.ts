/** A `blur` comes also when people look at another window. What had the focus has it again when they are back. */
export function isLookAway({ target }: { target: EventTarget | null }): boolean {
  const element = target as Element;
  return element.ownerDocument.activeElement === element;
}
