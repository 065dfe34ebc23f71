import { Checkbox } from '@/kit/Checkbox';
import { SvgIcon } from '@/kit/SvgIcon';
import { type TextKey, translate } from '@/platform/texts';
import type { SelectionBox } from './selectionBox';
import './DeviceTitles.css';

export interface ListOrder {
  /** The dotted path that the rows are sorted by. */
  property: string;
  isReverse: boolean;
  /** All that they can be sorted by. */
  properties: readonly string[];
  onSort: (property: string, isReverse: boolean) => void;
}

interface DeviceTitlesProps {
  order: ListOrder;
  selectionBox: SelectionBox | undefined;
  onSelectAll: () => void;
  hideRtd: boolean;
  hasAction: boolean;
}

interface Column {
  name: 'name' | 'status' | 'address' | 'location' | 'delay';
  title: TextKey;
  property: string;
}

const columns: Column[] = [
  { name: 'name', title: 'DEVICE.LIST.DEVICE', property: 'name' },
  { name: 'status', title: 'DEVICE.LIST.STATUS', property: 'last_status_change' },
  { name: 'address', title: 'IP_ADDRESS', property: 'ip_blocks' },
  { name: 'location', title: 'LOCATION', property: 'computed_location' },
  { name: 'delay', title: 'DEVICE.LIST.DELAY', property: 'rtd.latest_median' },
];

/** The titles over a device list; a press on one sorts by it, another press turns the order round. */
export function DeviceTitles({
  order,
  selectionBox,
  onSelectAll,
  hideRtd,
  hasAction,
}: DeviceTitlesProps) {
  return (
    <div className="tvx-device-columns tvx-device-titles">
      {selectionBox && (
        <span className="tvx-device-columns__tick">
          <Checkbox
            aria-label={translate('DEVICE.LIST.SELECT_ALL')}
            checked={selectionBox === 'ticked'}
            indeterminate={selectionBox === 'partly'}
            onChange={onSelectAll}
          />
        </span>
      )}
      <span className="tvx-device-columns__icon" />
      {columns
        .filter(({ name }) => name !== 'delay' || !hideRtd)
        .map(({ name, title, property }) => (
          <span key={name} className={`tvx-device-columns__${name}`}>
            {order.properties.includes(property) ? (
              <SortButton title={translate(title)} property={property} order={order} />
            ) : (
              translate(title)
            )}
          </span>
        ))}
      {hasAction && <span className="tvx-device-columns__action" />}
    </div>
  );
}

interface SortButtonProps {
  title: string;
  property: string;
  order: ListOrder;
}

function SortButton({ title, property, order }: SortButtonProps) {
  const isActive = order.property === property;
  return (
    <button
      type="button"
      aria-pressed={isActive}
      onClick={() => order.onSort(property, isActive && !order.isReverse)}
    >
      {title}
      {isActive && <SvgIcon iconName={order.isReverse ? 'sorted-down' : 'sorted-up'} size={1} />}
    </button>
  );
}
