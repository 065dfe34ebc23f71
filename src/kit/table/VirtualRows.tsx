import { useVirtualizer } from '@tanstack/react-virtual';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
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
  const row = (index: number) => rows[index] as Row;
  const virtualizer = useVirtualizer({
    count: rows.length,
    getScrollElement: () => area.current,
    getItemKey: (index) => keyOf(row(index)),
    estimateSize: (index) => heightOf(row(index)),
    overscan: 5,
    initialOffset,
  });
  const leave = useEffectEvent(() => onLeave?.(virtualizer.scrollOffset ?? 0));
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
