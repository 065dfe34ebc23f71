import { useSyncExternalStore } from 'react';

function onResize(changed: () => void): () => void {
  addEventListener('resize', changed);
  return () => removeEventListener('resize', changed);
}

/** The window's size in pixels, now and after each change. */
export function useWindowSize(): { width: number; height: number } {
  return {
    width: useSyncExternalStore(onResize, () => innerWidth),
    height: useSyncExternalStore(onResize, () => innerHeight),
  };
}
