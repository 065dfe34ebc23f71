import { type ReactNode, use, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { createPortal } from 'react-dom';
import { followPerson } from '@/platform/live';
import { Box } from '../Box';
import { Label } from '../Label';
import { ModalContext } from './ModalLayer';
import { openPopOut } from './openPopOut';
import { PlacedNode } from './PlacedNode';
import { NewWindowContext } from './useNewWindow';

interface NewWindowProps {
  children: ReactNode;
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
  onWindowClosed,
  placeholder,
  title = 'tarvex',
  urlRef = 'tarvex',
}: NewWindowProps) {
  const modal = use(ModalContext);
  const [node] = useState(() => document.createElement('div'));
  const [page, setPage] = useState<Document>();
  const closed = useEffectEvent(() => onWindowClosed?.());

  useEffect(() => {
    const popOut = openPopOut(urlRef);
    if (!popOut) {
      closed();
      return;
    }
    const onClosed = () => {
      setPage(undefined);
      closed();
    };
    const close = () => popOut.close();
    popOut.addEventListener('pagehide', onClosed);
    window.addEventListener('pagehide', close);
    followPerson(popOut.document);
    setPage(popOut.document);
    return () => {
      popOut.removeEventListener('pagehide', onClosed);
      window.removeEventListener('pagehide', close);
      setPage(undefined);
      close();
    };
  }, [urlRef]);

  useEffect(() => {
    if (page) page.title = title;
  }, [page, title]);

  const place = useMemo(
    () => (page ? { document: page, isOpen: true } : { isOpen: false }),
    [page],
  );
  return (
    <>
      {page ? (
        <Box center="both" height="100%">
          <Label fontStyle="bold">{placeholder}</Label>
        </Box>
      ) : (
        <PlacedNode node={node} />
      )}
      {page && createPortal(<PlacedNode node={node} />, page.body)}
      {createPortal(
        <NewWindowContext value={place}>
          <ModalContext value={page ? null : modal}>{children}</ModalContext>
        </NewWindowContext>,
        node,
      )}
    </>
  );
}
