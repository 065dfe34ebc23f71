import type { MouseEvent } from 'react';
import { CONTROLS } from './controls';

/** Whether a press has marked some of the text there, which is all that it was for. */
export function hasMarkedText({ currentTarget, target, detail }: MouseEvent): boolean {
  const selection = currentTarget.ownerDocument.getSelection();
  if (!selection || selection.isCollapsed || !currentTarget.contains(selection.anchorNode)) {
    return false;
  }
  // A key, or a button beside the text, leaves what was marked before.
  const button = (target as Element).closest(CONTROLS);
  return detail > 0 && !(button && currentTarget.contains(button));
}
