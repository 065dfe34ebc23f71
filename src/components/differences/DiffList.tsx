import { useCallback, useMemo, useRef, useState } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { useOnResize } from '@/kit/useOnResize';
import { DiffCell } from './DiffCell';
import { translate } from './differences.texts';
import type { DrawnRow } from './drawnRows';
import { visibleText } from './visibleText';
import './DiffList.css';

interface DiffListProps {
  name: string;
  rows: readonly DrawnRow[];
  /** Which texts they are of. */
  question: string;
}

const LINE = 20;
const HEADING = 30;
/** Of a cell, beside its text: the number, the sign and the space around. */
const MARGIN = 84;
const PROBE = '0'.repeat(100);

/** Lines of one text, or of two beside each other; long ones in as many rows as they need. */
export function DiffList({ name, rows, question }: DiffListProps) {
  const probe = useRef<HTMLSpanElement>(null);
  const [width, setWidth] = useState(80);
  const columns = rows.find(({ cells }) => cells)?.cells?.length ?? 1;
  const measure = useCallback(
    (list: Element) => {
      const character = (probe.current?.offsetWidth ?? 0) / PROBE.length;
      const room = list.clientWidth / columns - MARGIN;
      if (character > 0) setWidth(Math.max(10, Math.floor(room / character) - 1));
    },
    [columns],
  );
  const list = useOnResize<HTMLDivElement>(measure);
  const heightOf = useMemo(() => {
    const linesOf = (text = '') => Math.ceil(widthOf(visibleText(text)) / width) || 1;
    return ({ cells }: DrawnRow) =>
      cells ? LINE * Math.max(...cells.map(({ line }) => linesOf(line?.text))) : HEADING;
  }, [width]);

  return (
    <div ref={list} className="tvx-diff">
      <span ref={probe} aria-hidden className="tvx-diff__probe">
        {PROBE}
      </span>
      <VirtualRows
        aria-label={name}
        rows={rows}
        question={question}
        keyOf={keyOf}
        heightOf={heightOf}
        className="tvx-diff__rows"
        isOnlyText
      >
        {({ heading, cells }) =>
          cells ? (
            <div className={classNames('tvx-diff__row', cells.length > 1 && 'tvx-diff__row--two')}>
              {cells.map((cell, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the left and the right one
                <DiffCell key={index} {...cell} />
              ))}
            </div>
          ) : (
            <div className="tvx-diff__heading">
              {translate('DIFFERENCES.LINE', {
                line: heading,
              })}
            </div>
          )
        }
      </VirtualRows>
    </div>
  );
}

const keyOf = ({ key }: DrawnRow) => key;

/** Chinese signs, for one, take two places. */
const widthOf = (text: string): number => text.replace(/[^\0-\u10ff→]/g, '  ').length;
