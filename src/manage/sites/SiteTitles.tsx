/*
 * Renders the header of the list: a box that selects all sites and one title per column. Titles
 * with a sort property become buttons, the others plain text. A press works out the next order
 * with `afterSort` and passes it to `onSort`; the arrow follows when the new `options` come back.
 */
import { useId } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { SvgIcon } from '@/kit/SvgIcon';
import { afterSort, type SiteListOptions, type SortProperty } from './siteListOptions';
import { translate } from './sites.texts';
import type { useSiteSelection } from './useSiteSelection';
import '@/devices/row/DeviceColumns.css';
import '@/devices/list/DeviceTitles.css';

/**
 * `SiteRows` extends these props and passes them through unchanged.
 */
export interface SiteTitlesProps {
  options: SiteListOptions;
  selection: ReturnType<typeof useSiteSelection>;
  onSort: (order: Pick<SiteListOptions, 'sortBy' | 'sortByReverse'>) => void;
}

/**
 * `name` completes the class of the column, and `property` is what a press sorts by; a column
 * without one can't be pressed. The literal types from `as const` let the compiler check the
 * properties against `SortProperty`. Sites can also be sorted by platform, which has no column,
 * and then no title is marked as active.
 */
const columns = [
  { name: 'name', title: 'MANAGE.SITES.SITE', property: 'display_name' },
  { name: 'status', title: 'MANAGE.SITES.STATUS', property: 'last_change' },
  { name: 'address', title: 'MANAGE.SITES.ADDRESS', property: 'ip_address' },
  { name: 'location', title: 'MANAGE.SITES.CUSTOMER', property: undefined },
] as const;

/** The titles over the sites; a press on one sorts by it, another press turns the order round. */
export function SiteTitles({
  options,
  selection: { selectionBox, selectAll },
  onSort,
}: SiteTitlesProps) {
  // Connects the label with its box by an id that is unique even if the titles are rendered twice
  // on a page.
  const boxId = useId();
  const caption = translate('MANAGE.SITES.SELECT_ALL');
  return (
    <div className="tvx-device-columns tvx-device-titles">
      <label htmlFor={boxId} className="tvx-device-columns__tick">
        <Checkbox
          id={boxId}
          aria-label={caption}
          checked={selectionBox === 'ticked'}
          indeterminate={selectionBox === 'partly'}
          onChange={selectAll}
        />
        <b>{caption}</b>
      </label>
      <span className="tvx-device-columns__icon" />
      {columns.map(({ name, title, property }) => (
        <span key={name} className={`tvx-device-columns__${name}`}>
          {property ? (
            <ColumnTitle property={property} options={options} onSort={onSort}>
              {translate(title)}
            </ColumnTitle>
          ) : (
            translate(title)
          )}
        </span>
      ))}
    </div>
  );
}

interface ColumnTitleProps {
  property: SortProperty;
  options: SiteListOptions;
  onSort: SiteTitlesProps['onSort'];
  children: string;
}

/**
 * Shows the direction for the active property only. Suppose the sites are sorted by address,
 * ascending: a press on the address gives `true !== false`, so the order is reversed and the arrow
 * becomes `sorted-down`. A press on the name after that gives `false !== true`, so the names are
 * reversed too.
 */
function ColumnTitle({ property, options, onSort, children }: ColumnTitleProps) {
  const isActive = options.sortBy === property;
  return (
    <button
      type="button"
      aria-pressed={isActive}
      onClick={() => onSort(afterSort(options, property))}
    >
      {children}
      {isActive && (
        <SvgIcon iconName={options.sortByReverse ? 'sorted-down' : 'sorted-up'} size={1} />
      )}
    </button>
  );
}
