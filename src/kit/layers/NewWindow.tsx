import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { followPerson } from '@/platform/live';
import { openLinksOutside } from '@/platform/openLinksOutside';
import { Box } from '../Box';
import { Label } from '../Label';
import { keepKeysOfWords } from './composedWords';
import { ignoreSecondPresses } from './doublePress';
import { tellWatchers } from './layerStack';
import { translate } from './layers.texts';
import { ModalContext } from './ModalLayer';
import { openPopOut } from './openPopOut';
import { PlacedNode } from './PlacedNode';
import { tvxPopup } from './tvxPopup';
import { NewWindowContext, popOutWindows, useNewWindow } from './useNewWindow';
import './NewWindow.css';

interface NewWindowProps {
  children: ReactNode;
  /** Off: the content stands in place, and keeps its state when the window opens and closes. */
  isOpen?: boolean;
  /** How large the window is at first. */
  size?: Parameters<typeof openPopOut>[1];
  /** The person closed the window, or the browser refused to open it. */
  onWindowClosed?(): void;
  /** Stands where the content was. */
  placeholder?: ReactNode;
  title?: string;
  /** Told by the window's address. */
  urlRef?: string;
}

/** Moves its content, as it is, into a browser window of its own. */
export function NewWindow({
  children,
  isOpen = true,
  size,
  onWindowClosed,
  placeholder,
  title = 'tarvex',
  urlRef = 'tarvex',
}: NewWindowProps) {
  const home = { window: useNewWindow(), modal: use(ModalContext) };
  const [node] = useState(() => document.createElement('div'));
  const [popOut, setPopOut] = useState<NewWindowContext>();
  const closed = useEffectEvent(() => onWindowClosed?.());
  const open = useEffectEvent(() => openPopOut(urlRef, size));
  const leaving = useRef<Window>(null);

  useEffect(() => {
    if (!isOpen) return;
    const opened = leaving.current ?? open();
    leaving.current = null;
    if (!opened) {
      void tvxPopup.alert({
        iconClass: 'notice2',
        title: translate('NEW_WINDOW.BLOCKED'),
        subTitle: translate('NEW_WINDOW.BLOCKED_HINT'),
      });
      closed();
      return;
    }
    const place = { document: opened.document, isOpen: true };
    const moveBack = () => {
      popOutWindows.delete(place);
      tellWatchers();
      setPopOut(undefined);
    };
    const onClosed = () => {
      moveBack();
      closed();
    };
    const close = () => opened.close();
    // Browsers put a hidden tab to sleep, and this window with it, unless its title changes out of sight.
    const stayAwake = () => {
      if (!document.hidden) return;
      const { title } = document;
      document.title = `${title} …`;
      document.title = title;
    };
    opened.addEventListener('pagehide', onClosed);
    window.addEventListener('pagehide', close);
    document.addEventListener('visibilitychange', stayAwake);
    followPerson(opened.document);
    openLinksOutside(opened.document);
    keepKeysOfWords(opened.document);
    ignoreSecondPresses(opened.document);
    popOutWindows.add(place);
    setPopOut(place);
    return () => {
      opened.removeEventListener('pagehide', onClosed);
      window.removeEventListener('pagehide', close);
      document.removeEventListener('visibilitychange', stayAwake);
      moveBack();
      leaving.current = opened;
      // React's strict mode comes back at once, and browsers open one window for each press.
      queueMicrotask(() => {
        if (leaving.current !== opened) return;
        leaving.current = null;
        close();
      });
    };
  }, [isOpen]);

  const page = popOut?.document;
  useEffect(() => {
    if (page) page.title = title;
  }, [page, title]);

  return (
    <>
      {page ? (
        <Box center="both" height="100%">
          <Label fontStyle="bold">{placeholder}</Label>
        </Box>
      ) : (
        <PlacedNode className="tvx-new-window" node={node} />
      )}
      {page && createPortal(<PlacedNode className="tvx-new-window" node={node} />, page.body)}
      {createPortal(
        <NewWindowContext value={popOut ?? home.window}>
          <ModalContext value={popOut ? null : home.modal}>{children}</ModalContext>
        </NewWindowContext>,
        node,
      )}
    </>
  );
}
