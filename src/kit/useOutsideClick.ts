import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { isOnTop } from './layers/layerStack';

type Ignored = Element | null | RefObject<Element | null>;

/** Reports presses outside of the element that gets the returned ref. Layers do this by themselves. */
export function useOutsideClick<Watched extends Element>(
  handler: (event: MouseEvent) => void,
  enabled = true,
  doc: Document = document,
  ignored: readonly Ignored[] = [],
): RefObject<Watched | null> {
  const ref = useRef<Watched>(null);
  const onPress = useEffectEvent((event: MouseEvent) => {
    if (!ref.current || !isOnTop(ref.current)) return;
    const target = event.target as Node;
    const others = ignored.map((one) => (one && 'current' in one ? one.current : one));
    if (![ref.current, ...others].some((one) => one?.contains(target))) handler(event);
  });
  useEffect(() => {
    if (!enabled) return;
    const listener = (event: MouseEvent) => onPress(event);
    // Layers keep their events to themselves, so this listens ahead of them.
    doc.addEventListener('mousedown', listener, true);
    return () => doc.removeEventListener('mousedown', listener, true);
  }, [enabled, doc]);
  return ref;
}
