import { indentWithTab } from '@codemirror/commands';
import type { Extension } from '@codemirror/state';
import { EditorView, keymap } from '@codemirror/view';

const EDITS = ['input', 'delete', 'move', 'undo', 'redo', 'select'];

/**
 * Tab indents once somebody has typed or moved the cursor. Before that it leads on, as everywhere: whoever
 * only passes by changes nothing.
 */
export function tabInCode(): Extension {
  let isEditing = false;
  const { run, shift } = indentWithTab;
  return [
    keymap.of([
      {
        key: 'Tab',
        run: (editor) => isEditing && run?.(editor) === true,
        shift: (editor) => isEditing && shift?.(editor) === true,
      },
    ]),
    EditorView.updateListener.of(({ transactions }) => {
      if (transactions.some((one) => EDITS.some((edit) => one.isUserEvent(edit)))) isEditing = true;
    }),
    EditorView.domEventHandlers({
      mousedown() {
        isEditing = true;
      },
      blur({ relatedTarget }) {
        // Who looks into another window goes on here afterwards.
        if (relatedTarget) isEditing = false;
      },
    }),
  ];
}
