/*
 * Draws one column title with its sort control, pin mark, menu and resizing edge. Sorting goes to
 * the table, while moving, resizing and editing go to the column tools. The title holds which menu
 * or question is open, because that decides whether the menu stays mounted once the pointer has
 * left.
 */
import { type KeyboardEvent, useDeferredValue, useState } from 'react';
import { classNames } from '../htmlEnhancer';
import { SvgIcon } from '../SvgIcon';
import { ColumnEdge } from './ColumnEdge';
import { ColumnMenu } from './ColumnMenu';
import type { ColumnAction } from './DropdownEditColumn';
import { titlePart } from './gridParts';
import { HeaderSortBox } from './HeaderSortBox';
import type { PlacedColumn } from './placeColumns';
import type { ColumnTools } from './useColumnTools';
import { useNearness } from './useNearness';
import type { RowTable } from './useRows';
import './ColumnTitle.css';

interface ColumnTitleProps<Row extends object> {
  place: PlacedColumn<Row>;
  table: RowTable<Row>;
  tools: ColumnTools<Row>;
  hasMultiSort: boolean;
}

/** Sorts by the column, and lets people arrange it. */
export function ColumnTitle<Row extends object>({
  place,
  table,
  tools,
  hasMultiSort,
}: ColumnTitleProps<Row>) {
  // The menu comes with the pointer or the focus, and stays while it or its question is open.
  const { isNear, ref } = useNearness();
  const [isOpen, setOpen] = useState(false);
  // The menu entry whose popup is open; undefined means none.
  const [asked, ask] = useState<ColumnAction>();
  const isUsed = isOpen || asked !== undefined;
  // What closes gives the focus back to the menu, which must still be there then.
  const wasUsed = useDeferredValue(isUsed);
  const { id, title, group, isFigure, value, pinned, hideEditMenu } = place.column;
  const column = table.getColumn(id);
  // A column that the table does not know counts as unsorted.
  const sorted = column?.getIsSorted() ?? false;
  // A rank says something only where several columns can sort together; the sort index starts at
  // 0, so 1 is added for display.
  const isRanked = hasMultiSort && sorted;
  // In the render where isUsed turns false the deferred value is still true, so the menu button
  // outlives its popup by a render. A column that hides its menu, or a table that allows no
  // action, never gets one.
  const hasMenu = (isNear || isUsed || wasUsed) && !hideEditMenu && tools.actions.length > 0;

  function onKeyDown(event: KeyboardEvent) {
    // Shift with the left arrow moves the column by -1, with the right one by 1; other keys give
    // undefined and are ignored.
    const by = { ArrowLeft: -1, ArrowRight: 1 }[event.key] as 1 | -1 | undefined;
    // The edge of the column takes the arrows for its width.
    if (!event.shiftKey || !by || event.defaultPrevented) return;
    // Marks the key as handled, the same sign by which the check above recognises an arrow that
    // the edge has used.
    event.preventDefault();
    tools.shift(id, by);
  }

  // Pressing the pointer on the title starts a move. The edge lies inside it and stops that event
  // from bubbling, or resizing would also start moving. The drop modifier goes to the one column
  // whose id the tools name, on the side they name.
  return (
    <div
      {...titlePart(place, sorted)}
      {...{ ref, onKeyDown, onPointerDown: tools.startMoving }}
      title={group ? `${group}: ${title}` : title}
      className={classNames(
        'tvx-table-title',
        isFigure && 'tvx-table-title--figure',
        tools.drop?.id === id && `tvx-table-title--${tools.drop.side}`,
      )}
    >
      {column?.getCanSort() ? (
        <HeaderSortBox
          title={title}
          sorted={sorted}
          rank={isRanked ? column.getSortIndex() + 1 : undefined}
          onClick={({ shiftKey }) => column.toggleSorting(undefined, hasMultiSort && shiftKey)}
        />
      ) : (
        <span className="tvx-text-ellipsis">{title}</span>
      )}
      {pinned && tools.actions.includes('PIN_COLUMN') && <SvgIcon iconName="pinned" size={1} />}
      {hasMenu && (
        <ColumnMenu
          column={place.column}
          tools={tools}
          onToggle={setOpen}
          asked={asked}
          ask={ask}
        />
      )}
      {value && tools.canResize([id]) && (
        <ColumnEdge title={title} width={place.width} ids={[id]} tools={tools} />
      )}
    </div>
  );
}
