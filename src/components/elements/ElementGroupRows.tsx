import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { Button } from '@/kit/Button';
import { focusChosen } from '@/kit/listKeys';
import { type ElementAction, ElementRow } from './ElementRow';
import type { ElementContent } from './elementContent';
import { translate } from './elements.texts';

/** What takes the focus in a row: its choice, or the row itself. */
export const ROW_CONTROL = '.tvx-entity-row input, .tvx-entity-row[role]';

interface ElementGroupRowsProps {
  /** Empty for elements that belong to no group. */
  name: string;
  rows: readonly ElementContent[];
  limitTo: number;
  accessoryType: ElementContent['accessoryType'];
  selected: readonly number[];
  onPick: ((element: ElementContent, action?: ElementAction) => void) | undefined;
}

/** The rows of one group under its title; a long one shows its rest on request. */
export function ElementGroupRows({
  name,
  rows,
  limitTo,
  accessoryType,
  selected,
  onPick,
}: ElementGroupRowsProps) {
  const [isOpen, setOpen] = useState(false);
  const list = useRef<HTMLUListElement>(null);
  const hidden = isOpen ? 0 : Math.max(rows.length - limitTo, 0);

  function showRest() {
    flushSync(() => setOpen(true));
    // The button that had the focus is gone.
    const next = list.current?.children[limitTo];
    if (next) focusChosen(next as HTMLElement, ROW_CONTROL);
  }

  return (
    <>
      {name && <h4 className="tvx-elements__group">{name}</h4>}
      <ul ref={list} aria-label={name || undefined}>
        {rows.slice(0, rows.length - hidden).map((row) => (
          <li key={row.id}>
            <ElementRow
              {...row}
              accessoryType={accessoryType}
              isSelected={selected.includes(Number(row.id))}
              clickCallback={onPick && ((action) => onPick(row, action))}
            />
          </li>
        ))}
      </ul>
      {hidden > 0 && (
        <Button type="navigation" variant="positive" m="sm" onClick={showRest}>
          {translate('ELEMENTS.SHOW_MORE', { count: hidden })}
        </Button>
      )}
    </>
  );
}
