import type { MouseEvent } from 'react';
import { CONTROLS } from './controls';

const markIn = ({ ownerDocument }: Element) => {
  const { anchorNode, anchorOffset, focusNode, focusOffset } = ownerDocument.getSelection() ?? {};
  return [anchorNode, anchorOffset, focusNode, focusOffset];
};

let markBefore: unknown[] = [];

/** For `onMouseDown`: who presses on what is marked already wants the press. Browsers clear it only after the click. */
export function noteMark({ currentTarget }: MouseEvent): void {
  markBefore = markIn(currentTarget);
}

/** Whether a press has marked some of the text there, which is all that it was for. Goes with `noteMark`. */
export function hasMarkedText({ currentTarget, target, detail }: MouseEvent): boolean {
  const selection = currentTarget.ownerDocument.getSelection();
  if (!selection || selection.isCollapsed || !currentTarget.contains(selection.anchorNode)) {
    return false;
  }
  if (markIn(currentTarget).every((part, place) => part === markBefore[place])) return false;
  // A key, or a button beside the text, leaves what was marked before.
  const button = (target as Element).closest(CONTROLS);
  return detail > 0 && !(button && currentTarget.contains(button));
}
