import { useEffect, useState } from 'react';

const FIRST_MESSAGE = 'Retrieving info...';
const OTHER_MESSAGE = 'Please wait...';
const SHOWN = 2000;

interface SpinnerMessageProps {
  message?: string | undefined;
  /** Takes turns with a request for patience. */
  toggle?: boolean | undefined;
}

/** The text under a running spinner. Give it the message as its key: a new one starts afresh. */
export function SpinnerMessage({ message, toggle = false }: SpinnerMessageProps) {
  const [isOther, setOther] = useState(false);
  useEffect(() => {
    if (!toggle) return;
    const timer = setInterval(() => setOther((before) => !before), SHOWN);
    return () => clearInterval(timer);
  }, [toggle]);
  return <p role="status">{isOther && toggle ? OTHER_MESSAGE : message || FIRST_MESSAGE}</p>;
}
