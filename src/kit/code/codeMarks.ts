/*
 * Keeps the marked lines as decorations in the editor's state. A `markLines` effect replaces them
 * all, and an empty list clears them.
 */
import { StateEffect, StateField } from '@codemirror/state';
import { Decoration, type DecorationSet, EditorView } from '@codemirror/view';

/** Lines with something wrong, counted from 1. */
export const markLines = StateEffect.define<readonly number[]>();

const wrong = Decoration.line({ class: 'cm-wrong' });

/** The marks move with the text that they stand on. */
export const markedLines = StateField.define<DecorationSet>({
  create: () => Decoration.none,
  update(marks, { effects, changes, state: { doc } }) {
    const lines = effects.find((effect) => effect.is(markLines))?.value as number[] | undefined;
    if (!lines) return marks.map(changes);
    // `doc.line` throws outside the text, and `Decoration.set` needs its ranges in order: [4, 2,
    // 4, 99] in five lines becomes [2, 4].
    const present = [...new Set(lines)]
      .filter((line) => line >= 1 && line <= doc.lines)
      .sort((a, b) => a - b);
    return Decoration.set(present.map((line) => wrong.range(doc.line(line).from)));
  },
  provide: (field) => EditorView.decorations.from(field),
});
