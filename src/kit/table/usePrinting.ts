import { type RefObject, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { useNewWindow } from '../layers/useNewWindow';
import './usePrinting.css';

/**
 * Whether a list is being put on paper, which nobody can scroll. Beside others on a dashboard it keeps its
 * size there, so its other rows would only hold up the page.
 */
export function usePrinting(list: RefObject<Element | null>): boolean {
  const home = useNewWindow().document?.defaultView ?? window;
  const [isPrinting, setPrinting] = useState(false);
  useEffect(() => {
    // The browser takes the page as it is right after the event.
    const begin = () => {
      if (!list.current?.closest('.react-grid-layout')) flushSync(() => setPrinting(true));
    };
    const end = () => setPrinting(false);
    home.addEventListener('beforeprint', begin);
    home.addEventListener('afterprint', end);
    return () => {
      home.removeEventListener('beforeprint', begin);
      home.removeEventListener('afterprint', end);
    };
  }, [home, list]);
  return isPrinting;
}
