/*
 * Draws the header row of a device list, with the box that selects all and one title for each
 * column that is shown. A title becomes a button only where the list offers a sort for its
 * property; a press hands a complete order to `onSort`, and the new order comes back through
 * `order`. The rows aren't sorted here.
 */
import { useId } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from '../devices.texts';
import { type ChosenDeviceFilters, orderBy, type SortChoice } from '../listChoices';
import type { SelectionBox } from './selectionBox';
import './DeviceTitles.css';

/**
 * Property and direction travel together, so that a new property never meets the direction of the
 * former one.
 */
type Order = Pick<ChosenDeviceFilters, 'sortBy' | 'sortByReverse'>;

export interface ListOrder {
  order: Order;
  sortChoices: readonly SortChoice[];
  onSort: (order: Order) => void;
}

interface DeviceTitlesProps extends ListOrder {
  /**
   * Undefined leaves out the box. Otherwise `ticked` fills it and `partly` makes it indeterminate;
   * any other value leaves it empty.
   */
  selectionBox: SelectionBox | undefined;
  onSelectAll: () => void;
  hideRtd: boolean;
  showsSites: boolean;
  showsChanges: boolean;
  hasAction: boolean;
}

/**
 * `name` picks the style class and decides whether the column is shown; `property` is what ties
 * the column to a sort choice.
 */
interface Column {
  name: 'name' | 'site' | 'status' | 'address' | 'location' | 'changes' | 'delay';
  title: TextKey;
  property: string;
}

/**
 * The titles appear in this order. A `property` must equal that of a sort choice to the letter, or
 * its title stays plain text.
 */
const columns: Column[] = [
  { name: 'name', title: 'DEVICE.LIST.DEVICE', property: 'name' },
  { name: 'site', title: 'AGENT_LABEL', property: 'agent_name' },
  { name: 'status', title: 'DEVICE.LIST.STATUS', property: 'last_status_change' },
  { name: 'address', title: 'IP_ADDRESS', property: 'ip_blocks' },
  { name: 'location', title: 'LOCATION', property: 'computed_location' },
  { name: 'changes', title: 'DEVICE.LIST.CHANGES', property: 'count_status_change' },
  { name: 'delay', title: 'DEVICE.LIST.DELAY', property: 'rtd.latest_median' },
];

/** The titles over a device list; a press on one sorts by it, another press turns the order round. */
export function DeviceTitles({
  selectionBox,
  onSelectAll,
  hideRtd,
  showsSites,
  showsChanges,
  hasAction,
  ...ordering
}: DeviceTitlesProps) {
  // Ties the label to its box; a generated id keeps several lists on one screen from sharing it.
  const boxId = useId();
  const selectAll = translate('DEVICE.LIST.SELECT_ALL');
  return (
    <div className="tvx-device-columns tvx-device-titles">
      {selectionBox && (
        <label htmlFor={boxId} className="tvx-device-columns__tick">
          <Checkbox
            id={boxId}
            aria-label={selectAll}
            checked={selectionBox === 'ticked'}
            indeterminate={selectionBox === 'partly'}
            onChange={onSelectAll}
          />
          <b>{selectAll}</b>
        </label>
      )}
      <span className="tvx-device-columns__icon" />
      {columns
        .filter(({ name }) => name !== 'delay' || !hideRtd)
        .filter(({ name }) => name !== 'site' || showsSites)
        .filter(({ name }) => name !== 'changes' || showsChanges)
        .map(({ name, title, property }) => (
          <span key={name} className={`tvx-device-columns__${name}`}>
            <ColumnTitle title={translate(title)} property={property} {...ordering} />
          </span>
        ))}
      {hasAction && <span className="tvx-device-columns__action" />}
    </div>
  );
}

interface ColumnTitleProps extends ListOrder {
  title: string;
  property: string;
}

function ColumnTitle({ title, property, order, sortChoices, onSort }: ColumnTitleProps) {
  // The choices differ from list to list, so a column may be shown that can't be sorted by.
  const sortBy = sortChoices.find((choice) => choice.property === property);
  if (!sortBy) return title;
  // The active title flips the present direction; another one starts with the direction that
  // `orderBy` gives it. If `name` is active with `sortByReverse` false, a press on it sends true,
  // while a press on the address title sends the address with its own default.
  const isActive = order.sortBy.property === property;
  const { sortByReverse } = order;
  return (
    <button
      type="button"
      aria-pressed={isActive}
      onClick={() => onSort(isActive ? { sortBy, sortByReverse: !sortByReverse } : orderBy(sortBy))}
    >
      {title}
      {isActive && <SvgIcon iconName={sortByReverse ? 'sorted-down' : 'sorted-up'} size={1} />}
    </button>
  );
}
