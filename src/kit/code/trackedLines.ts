/*
 * Remembers lines as offsets of their starts, which each change of the text shifts along, and
 * moves the cursor to them or to a line number. The index for `goToTracked` is the place in the
 * list last given to `trackLines`.
 */
import { StateEffect, StateField } from '@codemirror/state';
import { EditorView } from '@codemirror/view';

/** Lines, counted from 1, that are found again after people have typed above them. */
export const trackLines = StateEffect.define<readonly number[]>();

export const trackedLines = StateField.define<readonly number[]>({
  create: () => [],
  update(places, { effects, changes, state: { doc } }) {
    for (const effect of effects) {
      if (!effect.is(trackLines)) continue;
      // Numbers outside the text go to its nearest line. None is dropped, so the indexes stay
      // valid.
      return effect.value.map((line) => doc.line(Math.min(Math.max(line, 1), doc.lines)).from);
    }
    return places.map((place) => changes.mapPos(place));
  },
});

/** Puts the cursor there. */
export function goToTracked(editor: EditorView, index: number): void {
  const place = editor.state.field(trackedLines)[index];
  if (place !== undefined) goTo(editor, place);
}

export function goToLine(editor: EditorView, line: number): void {
  const { doc } = editor.state;
  goTo(editor, doc.line(Math.min(Math.max(line, 1), doc.lines)).from);
}

function goTo(editor: EditorView, anchor: number): void {
  editor.dispatch({
    selection: { anchor },
    userEvent: 'select',
    effects: EditorView.scrollIntoView(anchor, { y: 'center' }),
  });
  editor.focus();
}
