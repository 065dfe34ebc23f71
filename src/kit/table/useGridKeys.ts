import {
  type FocusEvent,
  type KeyboardEvent,
  type RefObject,
  startTransition,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { CONTROLS, PRESSABLE } from '../controls';
import { isLookAway } from '../isLookAway';
import { cellAt, findCell, type GridPlace } from './gridParts';
import { findPlace, type GridLines, type KeptPlace, keepPlace } from './gridPlace';

interface GridKeysOptions {
  area: RefObject<HTMLElement | null>;
  size: { rows: number; columns: number };
  lines: GridLines;
  rowHeight: number;
  /** Scrolls a cell into view. */
  reveal: (place: GridPlace) => void;
}

const TYPED = 'input:not([type="checkbox"]), textarea, select';

/** Where each key leads, from a place in a grid of that size. */
const steps: Record<string, (from: GridPlace, page: number) => GridPlace> = {
  ArrowUp: ({ row, column }) => ({ row: row - 1, column }),
  ArrowDown: ({ row, column }) => ({ row: row + 1, column }),
  ArrowLeft: ({ row, column }) => ({ row, column: column - 1 }),
  ArrowRight: ({ row, column, span = 1 }) => ({ row, column: column + span }),
  Home: ({ row }) => ({ row, column: 1 }),
  End: ({ row }) => ({ row, column: Number.POSITIVE_INFINITY }),
  PageUp: ({ row, column }, page) => ({ row: row - page, column }),
  PageDown: ({ row, column }, page) => ({ row: row + page, column }),
};

/**
 * The table is one stop of the Tab key. Inside it arrows lead from cell to cell, Enter presses what a
 * cell holds, and Tab goes through its controls before it leaves the table.
 */
export function useGridKeys({ area, size, lines, rowHeight, reveal }: GridKeysOptions) {
  const [kept, setKept] = useState<KeptPlace>(() => keepPlace({ row: 1, column: 1 }, lines));
  const { rows, titleRows, layout } = lines;
  const place = useMemo(
    () => findPlace(kept, { rows, titleRows, layout }),
    [kept, rows, titleRows, layout],
  );
  const [hasFocus, setFocus] = useState(false);
  const before = useRef<HTMLSpanElement>(null);
  const after = useRef<HTMLSpanElement>(null);
  const isLeaving = useRef(false);

  const focus = (at: GridPlace) =>
    area.current && cellAt(area.current, at)?.focus({ preventScroll: true });

  function go({ row, column }: GridPlace) {
    const next = {
      row: Math.min(Math.max(row, 1), size.rows),
      column: Math.min(Math.max(column, 1), size.columns),
    };
    // The cell with the focus is drawn also while it is out of sight.
    flushSync(() => {
      setKept(keepPlace(next, lines));
      setFocus(true);
    });
    focus(next);
    reveal(next);
  }

  // The focus of a cell that has gone waits at its title; a control leaves it to its cell.
  useLayoutEffect(() => {
    const { activeElement, body } = area.current?.ownerDocument ?? document;
    if (hasFocus && activeElement === body) focus(place);
  });

  const ends: Record<string, GridPlace> = {
    Home: { row: titleRows + 1, column: 1 },
    End: { row: size.rows, column: size.columns },
  };

  function onTab(event: KeyboardEvent, cell: HTMLElement) {
    const stops = [cell, ...cell.querySelectorAll<HTMLElement>(CONTROLS)];
    const next = stops[stops.indexOf(event.target as HTMLElement) + (event.shiftKey ? -1 : 1)];
    if (next) {
      event.preventDefault();
      next.focus();
      return;
    }
    // From there the key's own way leads out of the table.
    isLeaving.current = true;
    (event.shiftKey ? before : after).current?.focus({ preventScroll: true });
    isLeaving.current = false;
  }

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const target = event.target as HTMLElement;
    const found = findCell(target);
    if (!found || event.defaultPrevented || event.altKey) return;
    const { cell } = found;
    if (event.key === 'Tab') return onTab(event, cell);

    const isTyped = target.matches(TYPED);
    const end = event.ctrlKey && !isTyped && ends[event.key];
    const isVertical = event.key === 'ArrowUp' || event.key === 'ArrowDown';
    const step = isTyped && !isVertical ? undefined : steps[event.key];
    const page = Math.floor((area.current?.clientHeight ?? 0) / rowHeight) - 2;
    if (end) go(end);
    else if (step) go(step(found.place, Math.max(page, 1)));
    else if (event.key === 'Escape' && target !== cell) cell.focus();
    else if (event.key === 'Enter' && target === cell) press(cell);
    else if (event.key === ' ' && target === cell) {
      // As in a checkbox, a key that is held down ticks once.
      if (!event.repeat) tick(cell);
    } else return;
    event.preventDefault();
  }

  function onFocus({ target }: FocusEvent) {
    const next = findCell(target)?.place;
    if (!next) return;
    if (next.row !== place.row || next.column !== place.column) setKept(keepPlace(next, lines));
    setFocus(true);
  }

  function onBlur(event: FocusEvent) {
    if (isLookAway(event) || event.currentTarget.contains(event.relatedTarget)) return;
    // Until it has arrived elsewhere the focus is nowhere: a button that goes now would give it to a neighbour.
    startTransition(() => setFocus(false));
  }

  /** An invisible stop at each end of the table, which leads to the cell that had the focus last. */
  const gate = { tabIndex: 0, onFocus: () => isLeaving.current || go(place) };
  return {
    /** The cell with the focus. */
    place: hasFocus ? place : undefined,
    handlers: { onKeyDown, onFocus, onBlur },
    before: { ref: before, ...gate },
    after: { ref: after, ...gate },
  };
}

/** A field gets the focus, a button is pressed; without either the cell itself counts as clicked. */
function press(cell: HTMLElement): void {
  const control = cell.querySelector<HTMLElement>(PRESSABLE);
  if (control?.matches(TYPED)) control.focus();
  else (control ?? cell).click();
}

function tick(cell: HTMLElement): void {
  cell.closest('[aria-rowindex]')?.querySelector<HTMLElement>('[data-tick] input')?.click();
}
