/*
 * Picks the control that fits a column's filter declaration: none, free text, a list taken from
 * the rows, a declared list, or a component of the column's own. The value and its handler pass
 * through unchanged.
 */
import { useCallback } from 'react';
import { type Column, choicesOf, type FilterControlProps } from './column';
import { EnumFilter } from './EnumFilter';
import { StringFilter } from './StringFilter';

interface ColumnFilterControlProps<Row> extends FilterControlProps {
  column: Column<Row>;
  /** All of them, also those that no filter lets through. */
  rows: readonly Row[];
}

/** What the column declares as its filter. */
export function ColumnFilterControl<Row>(props: ColumnFilterControlProps<Row>) {
  const { column, rows, ...control } = props;
  const { filter } = column;
  if (!filter) return null;
  // The two texts must be handled before the check for "choices", because the in operator throws
  // on a string.
  if (filter === 'text') return <StringFilter {...control} />;
  if (filter === 'choice') return <TextChoice {...props} />;
  if ('choices' in filter) return <EnumFilter {...control} {...filter} />;
  return <filter.Control {...control} />;
}

function TextChoice<Row>({ column, rows, ...control }: ColumnFilterControlProps<Row>) {
  // EnumFilter builds its list again when this function changes, so it stays the same until the
  // column or the rows do.
  const choices = useCallback(() => {
    const texts = new Set(rows.flatMap((row) => choicesOf(column, row)));
    // The set names each text once; an empty text is not offered as a choice.
    texts.delete('');
    return [...texts].map((text) => ({ value: text, label: text }));
  }, [column, rows]);
  return <EnumFilter {...control} choices={choices} />;
}
