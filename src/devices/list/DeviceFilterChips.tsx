/*
 * Draws one row of chips from the chosen filters it is given and reports each press through
 * onChange, keeping no state of its own. Status and category are independent: a press on one
 * leaves the other out of the reported changes, so both can be active together. Only the chip for
 * all devices clears the two at once.
 */
import { FilterChip } from '@/components/FilterChip';
import type { ChosenDeviceFilters } from '../listChoices';
import type { CountedChoices, DeviceCounts } from './countDevices';

export interface DeviceFilterChipsProps extends CountedChoices {
  filters: ChosenDeviceFilters;
  /** Undefined where the devices can't be counted. */
  counts: DeviceCounts | undefined;
  /**
   * Holds only the keys that change. A key present with undefined clears that filter, so it must
   * not be taken for a missing one.
   */
  onChange: (changes: Partial<ChosenDeviceFilters>, changedFilter: 'category' | 'status') => void;
}

/**
 * Category 0 means that none is chosen. Pressing this chip is reported as a change of 'category',
 * though it resets the status as well.
 */
const showAll = { activeCategoryId: 0, activeStatusFilter: undefined };

/** Narrows a device list by a press. The status comes first: most people look for trouble. */
export function DeviceFilterChips({
  filters: { activeCategoryId, activeStatusFilter },
  categories,
  statusFilters,
  counts,
  onChange,
}: DeviceFilterChipsProps) {
  // The category whose filter has no key stands for all devices; it is drawn first and kept out of
  // the kinds below.
  const all = categories.find(({ filter }) => !filter.key);
  const kinds = categories.filter(({ filter }) => filter.key);
  return (
    <div className="tvx-device-filters__chips">
      {all && (
        <FilterChip
          isActive={!activeCategoryId && !activeStatusFilter}
          count={counts?.categories[all.category_id]}
          onClick={() => onChange(showAll, 'category')}
        >
          {all.name}
        </FilterChip>
      )}
      {statusFilters.map((filter) => {
        // A press on the active chip releases it, so at most one status is chosen.
        const isActive = filter.value === activeStatusFilter?.value;
        return (
          <FilterChip
            key={filter.value}
            isActive={isActive}
            count={counts?.statuses[filter.value]}
            onClick={() =>
              onChange({ activeStatusFilter: isActive ? undefined : filter }, 'status')
            }
          >
            {filter.label}
          </FilterChip>
        );
      })}
      {statusFilters.length > 0 && kinds.length > 0 && <hr />}
      {kinds.map(({ category_id, name }) => {
        const isActive = category_id === activeCategoryId;
        return (
          <FilterChip
            key={category_id}
            isActive={isActive}
            count={counts?.categories[category_id]}
            onClick={() => onChange({ activeCategoryId: isActive ? 0 : category_id }, 'category')}
          >
            {name}
          </FilterChip>
        );
      })}
    </div>
  );
}
