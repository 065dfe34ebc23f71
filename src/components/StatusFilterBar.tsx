import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from '@/kit/Box';
import { classNames } from '@/kit/htmlEnhancer';
import './StatusFilterBar.css';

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
    <Box gap="sm" className="tvx-status-filters">
      {filterProperties.map((filter) => {
        const isActive = filter.value === activeValue;
        return (
          <button
            key={filter.label}
            type="button"
            aria-pressed={isActive}
            className={classNames('tvx-status-filter', isActive && 'tvx-status-filter--active')}
            onClick={() => choose(filter.value)}
          >
            {filter.label}
            {isActive && <b>{inCategory.filter(filter.filterFn).length}</b>}
          </button>
        );
      })}
    </Box>
  );
}
