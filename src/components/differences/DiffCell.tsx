/*
 * Draws one side of a row: the line's number, its sign and its text, with the changed words
 * marked. The line is cut into pieces by comparing it with its partner, and each piece is made
 * visible only afterwards, so the comparison sees the raw text.
 */
import { diffWordsWithSpace } from 'diff';
import { useMemo } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import type { Cell } from './drawnRows';
import { visibleText } from './visibleText';

const SIGNS = { same: '', gone: '−', new: '+' };
/** Lines that differ in more words are marked as a whole. */
const MOST_CHANGES = 60;

/** One line: always text, whatever stands in it. */
export function DiffCell({ line, kind, partner }: Cell) {
  // Stands before the early return because React needs the same hooks in each drawing.
  const words = useMemo(() => wordsOf(line?.text ?? '', kind, partner), [line, kind, partner]);
  if (!line) return <div className="tvx-diff__cell tvx-diff__cell--none" />;
  return (
    <div className={classNames('tvx-diff__cell', `tvx-diff__cell--${kind}`)}>
      <span className="tvx-diff__number">{line.number}</span>
      <span className="tvx-diff__sign">{SIGNS[kind]}</span>
      <code>
        {words.map(({ text, isMarked }, index) => {
          const shown = visibleText(text);
          // biome-ignore lint/suspicious/noArrayIndexKey: words have no other name than their place
          return isMarked ? <mark key={index}>{shown}</mark> : shown;
        })}
      </code>
    </div>
  );
}

function wordsOf(text: string, kind: Cell['kind'], partner: string | undefined) {
  const whole = [{ text, isMarked: false }];
  if (kind === 'same' || partner === undefined) return whole;
  // The comparison has a direction: the old text comes first, whichever side is drawn.
  const [before, after] = kind === 'gone' ? [text, partner] : [partner, text];
  // Gives undefined beyond that many changes; the line then stays in one unmarked piece.
  const parts = diffWordsWithSpace(before, after, { maxEditLength: MOST_CHANGES });
  // Drops what belongs to the other side. For "vlan 10" gone and "vlan 11" new, the old cell keeps
  // "vlan " and a marked "10", the new one "vlan " and a marked "11".
  return (
    parts
      ?.filter(({ added, removed }) => !(kind === 'gone' ? added : removed))
      .map(({ value, added, removed }) => ({ text: value, isMarked: added || removed })) ?? whole
  );
}
