import { type KeyboardEvent, type PointerEvent, type SyntheticEvent, useRef } from 'react';

interface PressOptions {
  onPress(event: SyntheticEvent): void;
  /** Also when the pointer leaves, the page scrolls or the focus goes elsewhere. */
  onRelease?: ((event: SyntheticEvent) => void) | undefined;
}

const isPressKey = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

/** For a button that acts while it is held, by mouse, finger or key. */
export function usePress({ onPress, onRelease }: PressOptions) {
  const isHeld = useRef(false);
  const press = (event: SyntheticEvent) => {
    if (isHeld.current) return;
    isHeld.current = true;
    onPress(event);
  };
  const release = (event: SyntheticEvent) => {
    if (!isHeld.current) return;
    isHeld.current = false;
    onRelease?.(event);
  };
  return {
    onPointerDown: (event: PointerEvent) => event.button === 0 && press(event),
    onPointerUp: release,
    onPointerLeave: release,
    onPointerCancel: release,
    onKeyDown: (event: KeyboardEvent) => isPressKey(event) && press(event),
    onKeyUp: release,
    onBlur: release,
  };
}
