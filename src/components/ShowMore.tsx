/*
 * Cuts a long text short behind a link, and keeps in its own state whether it is unfolded.
 */
import { useState } from 'react';
import { translate } from '@/kit/kit.texts';
import { Label } from '@/kit/Label';

interface ShowMoreProps {
  children: string;
  maxChar: number;
  showMoreLabel?: string;
  showLessLabel?: string;
}

/** A text that starts folded when it is long. */
export function ShowMore({
  children: text,
  maxChar,
  showMoreLabel = translate('SHOW_MORE'),
  showLessLabel = translate('SHOW_LESS'),
}: ShowMoreProps) {
  const [isOpen, setOpen] = useState(false);
  // React needs the same hooks in each rendering, so this return for a blank text comes after
  // useState.
  if (!text.trim()) return null;
  // The limit itself still fits: with maxChar 5, "abcde" stays whole and has no link, while
  // "abcdef" folds to "abcde...".
  const isLong = text.length > maxChar;
  return (
    <Label mt="xs" display="block" wordBreak="breakWord">
      {isLong && !isOpen ? `${text.slice(0, maxChar).trim()}...` : text}
      {isLong && (
        <Label isLink ml="xs" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
          {isOpen ? showLessLabel : showMoreLabel}
        </Label>
      )}
    </Label>
  );
}
