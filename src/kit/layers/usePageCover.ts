import { useEffect, useEffectEvent } from 'react';
import { coverPage } from './layerStack';

/** For what looks like a screen of its own: the browser's back button leads away from it, not from the page. */
export function usePageCover(onBack: () => void, isCovering = true): void {
  const goBack = useEffectEvent(onBack);
  useEffect(() => (isCovering ? coverPage(goBack) : undefined), [isCovering]);
}
