import { useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { useNewWindow } from '../layers/useNewWindow';
import './usePrinting.css';

/** Whether the window is being put on paper, which nobody can scroll. */
export function usePrinting(): boolean {
  const home = useNewWindow().document?.defaultView ?? window;
  const [isPrinting, setPrinting] = useState(false);
  useEffect(() => {
    // The browser takes the page as it is right after the event.
    const begin = () => flushSync(() => setPrinting(true));
    const end = () => setPrinting(false);
    home.addEventListener('beforeprint', begin);
    home.addEventListener('afterprint', end);
    return () => {
      home.removeEventListener('beforeprint', begin);
      home.removeEventListener('afterprint', end);
    };
  }, [home]);
  return isPrinting;
}
