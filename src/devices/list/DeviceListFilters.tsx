/*
 * Draws the controls over a device list: menus for grouping and sorting, a button that reverses
 * the order, and the filter chips. It keeps no state of its own: what is chosen comes in with
 * `filters`, and each control answers with `onChange`, passing only the keys it changes. The owner
 * has to merge these into the full filters and hand them back before the controls show them.
 */
import type { ReactNode } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import {
  type ChosenDeviceFilters,
  type GroupChoice,
  orderBy,
  type SortChoice,
} from '../listChoices';
import { translate } from '../options/options.texts';
import { ChoiceMenu } from './ChoiceMenu';
import { DeviceFilterChips, type DeviceFilterChipsProps } from './DeviceFilterChips';
import './DeviceListFilters.css';

/**
 * Says which control was used, separately from the changed keys; the menu for sorting and the
 * reverse button both report `sort`.
 */
export type ChangedFilter = 'category' | 'status' | 'group' | 'sort';

interface DeviceListFiltersProps extends DeviceFilterChipsProps {
  sortChoices: readonly SortChoice[];
  groupChoices: readonly GroupChoice[];
  /**
   * The first argument is partial: a choice of group holds `groupBy` alone, so whatever it lacks
   * must be kept.
   */
  onChange: (changes: Partial<ChosenDeviceFilters>, changedFilter: ChangedFilter) => void;
  /** The host's own controls, behind the others. */
  children?: ReactNode;
}

/** What a device list shows, and in which order. */
export function DeviceListFilters({
  filters,
  categories,
  statusFilters,
  sortChoices,
  groupChoices,
  counts,
  onChange,
  children,
}: DeviceListFiltersProps) {
  // Choosing a sort goes through `orderBy`, which sets the property together with its direction,
  // so a reversal made earlier doesn't carry over. The button flips `sortByReverse` alone and
  // leaves the property.
  const { sortBy, sortByReverse, groupBy } = filters;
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
      <DeviceFilterChips
        filters={filters}
        categories={categories}
        statusFilters={statusFilters}
        counts={counts}
        onChange={onChange}
      />
    </>
  );
}
