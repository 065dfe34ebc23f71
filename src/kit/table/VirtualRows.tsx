import {
  type ReactNode,
  startTransition,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { afterPaint } from '@/platform/afterPaint';
import { sessionLifetime } from '@/platform/lifetime';
import { Boundary } from '../Boundary';
import { classNames } from '../htmlEnhancer';
import { isLookAway } from '../isLookAway';
import { translate } from '../kit.texts';
import { MOST_AT_ONCE, rowAt } from './inView';
import { usePrinting } from './usePrinting';
import { useSight } from './useSight';
import './VirtualRows.css';

interface VirtualRowsProps<Row> {
  rows: readonly Row[];
  /** What they answer: the rows of another question begin at the top. */
  question: string;
  keyOf: (row: Row) => string | number;
  /** The height of a row in pixels. */
  heightOf: (row: Row) => number;
  /** Draws one row; what it returns should stay cheap to draw again. */
  children: (row: Row) => ReactNode;
  className?: string;
  /**
   * Rows to read and to copy. Nothing in them takes the focus: the keyboard scrolls them once it has
   * reached the list.
   */
  isOnlyText?: boolean;
  rowTestId?: string;
  /** Names the table; its scroll position is remembered under this name, too. */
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
let lastHeight: number | undefined;

/**
 * A scrolling list that holds only the rows that are seen, and five more on each side; on paper, and of a
 * text that people copy or search, all of them.
 */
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
  isOnlyText = false,
  rowTestId,
  'aria-label': name,
}: VirtualRowsProps<Row>) {
  const area = useRef<HTMLDivElement>(null);
  const [session] = useState(() => sessionLifetime.signal);
  const [place] = useState(() => {
    const left = places.get(name);
    return left?.question === question && left.session === session ? left : undefined;
  });
  // The rows out of sight follow once the others are there.
  const [hasBegun, setBegun] = useState(false);
  useEffect(() => afterPaint(() => startTransition(() => setBegun(true))), []);
  const more = hasBegun ? 5 : 0;
  const isPrinting = usePrinting(area);
  const isWhole = (isPrinting || (isOnlyText && hasBegun)) && rows.length <= MOST_AT_ONCE;

  /** Where each row ends. */
  const ends = useMemo(() => {
    let end = 0;
    return rows.map((row) => {
      end += heightOf(row);
      return end;
    });
  }, [rows, heightOf]);
  const top = place?.offset ?? 0;
  const first = useSight(
    area,
    ({ scrollTop }) => (isWhole ? 0 : rowAt(ends, scrollTop)),
    rowAt(ends, top),
  );
  const last = useSight(
    area,
    ({ scrollTop, clientHeight }) =>
      isWhole ? rows.length : rowAt(ends, scrollTop + clientHeight),
    rowAt(ends, top + (lastHeight ?? innerHeight)),
  );
  const from = Math.max(first - more, 0);
  const drawn = rows.slice(from, last + more + 1).map((row, at) => ({ row, index: from + at }));
  // Scrolled away, the focused row stays: without it the next key would begin at the top of the page.
  const focused = useRef<string | number>(undefined);
  if (focused.current !== undefined && !drawn.some(({ row }) => keyOf(row) === focused.current)) {
    const index = rows.findIndex((row) => keyOf(row) === focused.current);
    const row = rows[index];
    if (row) drawn.splice(index < from ? 0 : drawn.length, 0, { row, index });
  }

  const leave = useEffectEvent((list: HTMLElement) => {
    lastHeight = list.clientHeight;
    places.set(name, { question, offset: list.scrollTop, followed: location.hash, session });
  });
  useLayoutEffect(() => {
    const list = area.current;
    if (!list) return;
    if (place) list.scrollTop = place.offset;
    // While it still stands on the page: later it has no place and no height.
    return () => leave(list);
  }, [place]);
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
    <div
      ref={area}
      tabIndex={isOnlyText ? 0 : undefined}
      className={classNames('tvx-virtual-rows', className)}
    >
      <ul aria-label={name} data-testid="virtualRowsContainer" style={{ height: ends.at(-1) ?? 0 }}>
        {drawn.map(({ row, index }) => (
          <li
            key={keyOf(row)}
            data-testid={rowTestId}
            aria-setsize={rows.length}
            aria-posinset={index + 1}
            style={{
              height: heightOf(row),
              transform: `translateY(${ends[index - 1] ?? 0}px)`,
            }}
            onFocus={() => {
              focused.current = keyOf(row);
            }}
            onBlur={(event) => {
              if (!isLookAway(event)) focused.current = undefined;
            }}
          >
            <Boundary fallback={<BrokenRow />}>{children(row)}</Boundary>
          </li>
        ))}
      </ul>
    </div>
  );
}

const BrokenRow = () => (
  <p className="tvx-virtual-rows__broken">{translate('KIT.CANT_BE_SHOWN')}</p>
);
