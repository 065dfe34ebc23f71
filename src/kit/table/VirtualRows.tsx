import { useVirtualizer } from '@tanstack/react-virtual';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { afterPaint } from '@/platform/afterPaint';
import { classNames } from '../htmlEnhancer';
import './VirtualRows.css';

interface VirtualRowsProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string | number;
  /** In pixels. */
  heightOf: (row: Row) => number;
  /** Where to begin, in pixels from the top. */
  initialOffset?: number;
  /** Tells when the list goes away where it was. */
  onLeave?: (offset: number) => void;
  /** Draws one row; what it returns should stay cheap to draw again. */
  children: (row: Row) => ReactNode;
  className?: string;
  'aria-label'?: string;
}

/** The next list most likely has as much room, and can draw its rows before it is measured. */
let lastHeight = 0;

/** A scrolling list that holds only the rows that are seen, and five more on each side. */
export function VirtualRows<Row>({
  rows,
  keyOf,
  heightOf,
  initialOffset = 0,
  onLeave,
  children,
  className,
  ...props
}: VirtualRowsProps<Row>) {
  const area = useRef<HTMLDivElement>(null);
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
  const virtualizer = useVirtualizer({
    count: rows.length,
    getScrollElement: () => area.current,
    getItemKey,
    estimateSize: (index) => heightOf(row(index)),
    overscan,
    initialOffset,
    initialRect: { width: 0, height: lastHeight },
  });
  const leave = useEffectEvent(() => {
    lastHeight = virtualizer.scrollRect?.height ?? lastHeight;
    onLeave?.(virtualizer.scrollOffset ?? 0);
  });
  useEffect(() => () => leave(), []);

  return (
    <div ref={area} className={classNames('tvx-virtual-rows', className)}>
      <ul
        {...props}
        data-testid="virtualRowsContainer"
        style={{ height: virtualizer.getTotalSize() }}
      >
        {virtualizer.getVirtualItems().map(({ key, index, start, size }) => (
          <li
            key={key}
            aria-setsize={rows.length}
            aria-posinset={index + 1}
            style={{ height: size, transform: `translateY(${start}px)` }}
          >
            {children(row(index))}
          </li>
        ))}
      </ul>
    </div>
  );
}
