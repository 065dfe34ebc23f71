import { defaultRangeExtractor, type Range, useVirtualizer } from '@tanstack/react-virtual';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { afterPaint } from '@/platform/afterPaint';
import { sessionLifetime } from '@/platform/lifetime';
import { classNames } from '../htmlEnhancer';
import './VirtualRows.css';

interface VirtualRowsProps<Row> {
  rows: readonly Row[];
  /** What they answer: the rows of another question begin at the top. */
  question: string;
  keyOf: (row: Row) => string | number;
  /** In pixels. */
  heightOf: (row: Row) => number;
  /** Draws one row; what it returns should stay cheap to draw again. */
  children: (row: Row) => ReactNode;
  className?: string;
  /** Its place is remembered under this name, too. */
  'aria-label': string;
}

interface Place {
  question: string;
  offset: number;
  followed: string;
  /** Whoever signs in next begins at the top. */
  session: AbortSignal;
}

/** Where each list was left, so that the way back to the same rows leads to the same place. */
const places = new Map<string, Place>();

/** The next list most likely has as much room, and can draw its rows before it is measured. */
let lastHeight = 0;

/** A scrolling list that holds only the rows that are seen, and five more on each side. */
export function VirtualRows<Row>(props: VirtualRowsProps<Row>) {
  return <Rows key={props.question} {...props} />;
}

function Rows<Row>({
  rows,
  question,
  keyOf,
  heightOf,
  children,
  className,
  'aria-label': name,
}: VirtualRowsProps<Row>) {
  const area = useRef<HTMLDivElement>(null);
  const [session] = useState(() => sessionLifetime.signal);
  const [place] = useState(() => {
    const left = places.get(name);
    return left?.question === question && left.session === session ? left : undefined;
  });
  // The rows out of sight follow once the others are there.
  const [overscan, setOverscan] = useState(0);
  useEffect(() => afterPaint(() => setOverscan(5)), []);
  const row = (index: number) => rows[index] as Row;
  // The rows are laid out anew whenever this changes, which must not be at each step of scrolling.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for other heights, too
  const getItemKey = useCallback(
    (index: number) => keyOf(rows[index] as Row),
    [rows, keyOf, heightOf],
  );
  // Scrolled away, the focused row stays: without it the next key would begin at the top of the page.
  const focused = useRef<string | number>(undefined);
  const rangeExtractor = (range: Range) => {
    const seen = defaultRangeExtractor(range);
    if (focused.current === undefined) return seen;
    const index = rows.findIndex((one) => keyOf(one) === focused.current);
    return index < 0 || seen.includes(index) ? seen : [...seen, index].sort((a, b) => a - b);
  };
  const virtualizer = useVirtualizer({
    count: rows.length,
    getScrollElement: () => area.current,
    getItemKey,
    estimateSize: (index) => heightOf(row(index)),
    overscan,
    rangeExtractor,
    initialOffset: place?.offset ?? 0,
    initialRect: { width: 0, height: lastHeight },
  });
  const leave = useEffectEvent(() => {
    lastHeight = virtualizer.scrollRect?.height ?? lastHeight;
    const offset = virtualizer.scrollOffset ?? 0;
    places.set(name, { question, offset, followed: location.hash, session });
  });
  useEffect(() => () => leave(), []);
  useEffect(() => {
    if (!place) return;
    // The rows are drawn once the list knows its height.
    const frame = requestAnimationFrame(() => {
      const links = area.current?.querySelectorAll('a') ?? [];
      const link = [...links].find((one) => one.getAttribute('href') === place.followed);
      link?.focus({ preventScroll: true });
    });
    return () => cancelAnimationFrame(frame);
  }, [place]);

  return (
    <div ref={area} className={classNames('tvx-virtual-rows', className)}>
      <ul
        aria-label={name}
        data-testid="virtualRowsContainer"
        style={{ height: virtualizer.getTotalSize() }}
      >
        {virtualizer.getVirtualItems().map(({ key, index, start, size }) => (
          <li
            key={key}
            aria-setsize={rows.length}
            aria-posinset={index + 1}
            style={{ height: size, transform: `translateY(${start}px)` }}
            onFocus={() => {
              focused.current = keyOf(row(index));
            }}
            onBlur={() => {
              focused.current = undefined;
            }}
          >
            {children(row(index))}
          </li>
        ))}
      </ul>
    </div>
  );
}
