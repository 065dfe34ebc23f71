import { type ReactNode, useLayoutEffect, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { reachablePlace } from './layerStack';
import { noticeBoard, placeNotices } from './noticeBoard';
import './Notices.css';

interface NoticesProps {
  isUrgent?: boolean;
  /** A `MessageBanner` for each notice. */
  children: ReactNode;
}

/**
 * What the application tells by itself, for a while. It stands in the topmost dialog: beside one it could
 * not be pressed, a press on it would close the dialog, and screen readers would not read it.
 */
export function Notices({ isUrgent = false, children }: NoticesProps) {
  const place = useSyncExternalStore(reachablePlace.subscribe, reachablePlace.read);
  useLayoutEffect(() => placeNotices(place), [place]);
  return createPortal(<div role={isUrgent ? 'alert' : 'status'}>{children}</div>, noticeBoard());
}
