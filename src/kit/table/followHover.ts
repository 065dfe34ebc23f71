/**
 * Tells when the pointer comes and goes. React counts the layers that were opened from an element as part of
 * it, and tells of no leaving when such a layer closes under the pointer.
 */
export function followHover(
  element: Element,
  tell: (isHovered: boolean) => void,
  signal: AbortSignal,
): void {
  element.addEventListener('mouseenter', () => tell(true), { signal });
  element.addEventListener('mouseleave', () => tell(false), { signal });
}
