import { type ReactNode, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { reachablePlace } from './layerStack';

interface NoticesProps {
  isUrgent?: boolean;
  /** What `showAboveLayers` shows. */
  children: ReactNode;
}

/**
 * What the application tells by itself. It stands in the topmost dialog: beside one it could not be
 * pressed, a press on it would close the dialog, and screen readers would not read it.
 */
export function Notices({ isUrgent = false, children }: NoticesProps) {
  const place = useSyncExternalStore(reachablePlace.subscribe, reachablePlace.read);
  return createPortal(<div role={isUrgent ? 'alert' : 'status'}>{children}</div>, place);
}
