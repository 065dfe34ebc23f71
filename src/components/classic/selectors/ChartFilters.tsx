/*
 * Draws a titled group of chips, one for each filter, and keeps no state of its own. A press works
 * out the whole next set with `pressFilter` and hands it to the caller with the key pressed; the
 * chips change only once the caller passes that set back.
 */
import { useId } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { type ChartFilter, pressFilter } from './chosenFilters';

interface ChartFiltersProps<Key extends string> {
  title?: string | undefined;
  /**
   * Chips follow the order of the record's keys, in which keys that look like whole numbers come
   * first.
   */
  filters: Record<Key, ChartFilter>;
  onChange: (filters: Record<Key, ChartFilter>, pressed: Key) => void;
}

/** What a chart shows, chosen above it. */
export function ChartFilters<Key extends string>({
  title,
  filters,
  onChange,
}: ChartFiltersProps<Key>) {
  const titleId = useId();
  return (
    <Box role="group" aria-labelledby={titleId} gap="sm" alignItems="center" flexWrap="wrap">
      {title && (
        <Label id={titleId} size="small" color="dark-gray">
          {title}
        </Label>
      )}
      {(Object.entries(filters) as [Key, ChartFilter][]).map(([key, { label, selected }]) => (
        <FilterChip
          key={key}
          isActive={selected}
          onClick={() => onChange(pressFilter(filters, key), key)}
        >
          {label}
        </FilterChip>
      ))}
    </Box>
  );
}
