import { isOnTop, watchLayers } from './layerStack';

/** Gives a field the focus once nothing lies over it any more. Returns how to give that up. */
export function focusWhenFree(field: HTMLInputElement): () => void {
  const tryIt = () => {
    if (!isOnTop(field)) return;
    stop();
    // React puts the focus back where it was before its changes; this comes after.
    queueMicrotask(() => {
      field.focus();
      field.select();
    });
  };
  const stop = watchLayers(tryIt);
  tryIt();
  return stop;
}
