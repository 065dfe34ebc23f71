import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from '@/kit/Box';
import { FilterChip } from './FilterChip';

export interface StatusFilter<Item> {
  value: string | number;
  label: string;
  filterFn: (item: Item) => boolean;
}

interface StatusFilterBarProps<Item> {
  filterProperties: readonly StatusFilter<Item>[];
  data: readonly Item[];
  activeCategory?: { name: string; filterFn: (item: Item) => boolean } | undefined;
  /** Also told which filter is on at first, and which follows one that has gone. */
  onFilterClick: (chosen: { activeStatusFilter: StatusFilter<Item> }) => void;
}

/** One filter of several, with the number of things that pass it. */
export function StatusFilterBar<Item>({
  filterProperties,
  data,
  activeCategory,
  onFilterClick,
}: StatusFilterBarProps<Item>) {
  const [chosen, choose] = useState<StatusFilter<Item>['value']>();
  const active = filterProperties.find(({ value }) => value === chosen) ?? filterProperties[0];
  const activeValue = active?.value;

  // By value: callers build their lists anew with every drawing, and would never come to rest.
  const report = useEffectEvent(() => active && onFilterClick({ activeStatusFilter: active }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the value is what starts a report
  useEffect(() => void report(), [activeValue]);

  const inCategory = activeCategory ? data.filter(activeCategory.filterFn) : data;
  return (
    <Box gap="sm" flexWrap="wrap">
      {filterProperties.map((filter) => {
        const isActive = filter.value === activeValue;
        return (
          <FilterChip
            key={filter.label}
            isActive={isActive}
            count={isActive ? inCategory.filter(filter.filterFn).length : undefined}
            onClick={() => choose(filter.value)}
          >
            {filter.label}
          </FilterChip>
        );
      })}
    </Box>
  );
}
