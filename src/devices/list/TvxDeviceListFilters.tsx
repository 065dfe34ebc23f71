/*
 * Draws the menus for grouping and sorting, the button that turns the order around, and the chips
 * for category and status. It keeps no state: what looks chosen comes from filters, and a click
 * calls onChange with the altered fields and the kind of filter they belong to. The host has to
 * merge them and pass the new filters back, or nothing changes on screen.
 */
import type { ReactNode } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { DeviceCategory } from '@/services/categoryService';
import {
  type DeviceListFilters,
  type DeviceStatusFilter,
  type GroupChoice,
  orderBy,
  type SortChoice,
} from '../choices';
import { ChoiceMenu } from './ChoiceMenu';
import type { DeviceCounts } from './countDevices';
import './TvxDeviceListFilters.css';

/**
 * Turning the order around counts as 'sort', like choosing what to sort by.
 */
export type ChangedFilter = 'category' | 'status' | 'group' | 'sort';

interface TvxDeviceListFiltersProps {
  filters: DeviceListFilters;
  /**
   * One of these is meant to be active at a time; a click on the active chip reports the same id
   * again and doesn't clear it.
   */
  categories: readonly DeviceCategory[];
  statusFilters: readonly DeviceStatusFilter[];
  sortChoices: readonly SortChoice[];
  groupChoices: readonly GroupChoice[];
  /**
   * Looked up by category_id and by status value, so it must be worked out for the same categories
   * and status filters as are given here.
   */
  counts: DeviceCounts;
  /**
   * Holds just what changed. A status that is switched off comes as a key with the value
   * undefined, so a merge has to take undefined over and not skip it.
   */
  onChange: (changes: Partial<DeviceListFilters>, changedFilter: ChangedFilter) => void;
  /** The host's own controls, behind the others. */
  children?: ReactNode;
}

/** What a device list shows, and in which order. */
export function TvxDeviceListFilters({
  filters,
  categories,
  statusFilters,
  sortChoices,
  groupChoices,
  counts,
  onChange,
  children,
}: TvxDeviceListFiltersProps) {
  const { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy } = filters;
  return (
    <>
      <div className="tvx-device-filters__order">
        <ChoiceMenu
          title={translate('GROUP_BY')}
          icon="group-sort"
          choices={groupChoices}
          chosen={groupBy}
          onChoose={(choice) => onChange({ groupBy: choice }, 'group')}
        />
        <ChoiceMenu
          title={translate('SORT_BY')}
          icon="sort"
          choices={sortChoices}
          chosen={sortBy}
          onChoose={(choice) => onChange(orderBy(choice), 'sort')}
        />
        <Button
          aria-label={translate('DEVICE.LIST.REVERSE')}
          title={translate('DEVICE.LIST.REVERSE')}
          onClick={() => onChange({ sortByReverse: !sortByReverse }, 'sort')}
        >
          <SvgIcon iconName={sortByReverse ? 'sorting-za' : 'sorting-az'} />
        </Button>
        {children}
      </div>
      <div className="tvx-device-filters__chips">
        {categories.map(({ category_id, name }) => (
          <FilterChip
            key={category_id}
            isActive={category_id === activeCategoryId}
            count={counts.categories[category_id]}
            onClick={() => onChange({ activeCategoryId: category_id }, 'category')}
          >
            {name}
          </FilterChip>
        ))}
        {statusFilters.length > 0 && <hr />}
        {statusFilters.map((filter) => {
          // Compared by value, so an equal filter in another object still counts as active. A
          // click on the active chip clears the status, unlike one on a category.
          const isActive = filter.value === activeStatusFilter?.value;
          return (
            <FilterChip
              key={filter.value}
              isActive={isActive}
              count={counts.statuses[filter.value]}
              onClick={() =>
                onChange({ activeStatusFilter: isActive ? undefined : filter }, 'status')
              }
            >
              {filter.label}
            </FilterChip>
          );
        })}
      </div>
    </>
  );
}
