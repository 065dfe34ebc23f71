import { isLetterKey } from './isLetterKey';

/** Ctrl+F, and Cmd+F on a Mac. */
export const isFindKey = (event: KeyboardEvent): boolean =>
  (event.ctrlKey || event.metaKey) && !event.shiftKey && isLetterKey(event, 'f');
