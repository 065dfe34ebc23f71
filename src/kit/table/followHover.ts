/**
 * Tells when the pointer comes and goes. React counts the layers that were opened from an element as part of
 * it, and tells of no leaving when such a layer closes under the pointer.
 */
export function followHover(
  element: Element,
  tell: (isHovered: boolean) => void,
  signal: AbortSignal,
): void {
  const leave = () => tell(false);
  element.addEventListener('mouseleave', leave, { signal });
  element.addEventListener(
    'mouseenter',
    () => {
      tell(true);
      // A window that closes under the pointer tells of no leaving, but its content may come back to another.
      element.ownerDocument.defaultView?.addEventListener('pagehide', leave, { signal });
    },
    { signal },
  );
}
