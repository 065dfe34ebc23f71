import '@/sites/sites.labels.texts';
import { useCallback, useId, useState } from 'react';
import type { SelectionBox } from '@/devices/list/selectionBox';
import { Checkbox } from '@/kit/Checkbox';
import { SvgIcon } from '@/kit/SvgIcon';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { useOnResize } from '@/kit/useOnResize';
import { isGroup, type ListedSite } from './listSites';
import { SiteRowItem } from './SiteRowItem';
import { afterSort, type SiteListOptions, type SortProperty } from './siteListOptions';
import { translate } from './sites.texts';
import '@/devices/list/DeviceRows.css';
import '@/devices/list/DeviceTitles.css';

interface SiteRowsProps {
  rows: readonly ListedSite[];
  options: SiteListOptions;
  /** What the rows answer. */
  question: string;
  selected: ReadonlySet<number>;
  selectionBox: SelectionBox;
  isMultipleSelectionActive: boolean;
  onSort: (order: Pick<SiteListOptions, 'sortBy' | 'sortByReverse'>) => void;
  onSelect: (siteId: number, isSelected: boolean) => void;
  onSelectAll: () => void;
}

const columns = [
  { name: 'name', title: 'MANAGE.SITES.SITE', property: 'display_name' },
  { name: 'status', title: 'MANAGE.SITES.STATUS', property: 'last_change' },
  { name: 'address', title: 'MANAGE.SITES.ADDRESS', property: 'ip_address' },
  { name: 'location', title: 'MANAGE.SITES.CUSTOMER', property: undefined },
] as const;

/** Where the columns become two lines. */
const NARROW = 600;

/** The sites that were found, in the form of every list of devices. */
export function SiteRows({
  rows,
  options,
  question,
  selected,
  selectionBox,
  isMultipleSelectionActive,
  onSort,
  onSelect,
  onSelectAll,
}: SiteRowsProps) {
  const boxId = useId();
  const [isNarrow, setNarrow] = useState(false);
  const measure = useCallback((area: Element) => setNarrow(area.clientWidth <= NARROW), []);
  const area = useOnResize<HTMLDivElement>(measure);
  const height = isNarrow ? 62 : 51;
  const selectAll = translate('MANAGE.SITES.SELECT_ALL');
  return (
    <div ref={area} className="tvx-devices-area tvx-device-rows" data-sorted-by={options.sortBy}>
      <div className="tvx-device-columns tvx-device-titles">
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
      <VirtualRows
        aria-label={translate('SITES.TITLE')}
        rows={rows}
        question={question}
        keyOf={(row) => (isGroup(row) ? `group ${row.group}` : row.id)}
        heightOf={(row) => (isGroup(row) ? 33 : height)}
      >
        {(row) =>
          isGroup(row) ? (
            <h3 className="tvx-device-rows__group">
              {row.group || translate('MANAGE.SITES.NO_KEEPER')}
              <small>{row.count}</small>
            </h3>
          ) : (
            <SiteRowItem
              site={row}
              isSelected={selected.has(row.id)}
              isMultipleSelectionActive={isMultipleSelectionActive}
              onSelectedCallback={onSelect}
            />
          )
        }
      </VirtualRows>
    </div>
  );
}

interface ColumnTitleProps {
  property: SortProperty;
  options: SiteListOptions;
  onSort: SiteRowsProps['onSort'];
  children: string;
}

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
