import { type ReactNode, useState } from 'react';
import { Label } from '@/kit/Label';

interface MibDescriptionProps {
  /** Of the value that is described. */
  name: string;
  text: string;
  maxChar?: number | undefined;
  /** The link to the rest. */
  moreText: string;
  /** Stands behind the whole text, for who wants to know more. */
  children?: ReactNode;
}

/** What a value means: a MIB may explain it on a whole page. */
export function MibDescription({
  name,
  text,
  maxChar = 150,
  moreText,
  children,
}: MibDescriptionProps) {
  const [isOpen, setOpen] = useState(false);
  // A cut that saves a single letter would only hide it.
  const most = maxChar + 1;
  const isLong = text.length > most;
  return (
    <>
      {isLong && !isOpen ? `${text.slice(0, most)}...` : text}{' '}
      {!isOpen && (isLong || children) && (
        <Label isLink aria-label={`${moreText}: ${name}`} onClick={() => setOpen(true)}>
          {moreText}
        </Label>
      )}
      {isOpen && children}
    </>
  );
}
