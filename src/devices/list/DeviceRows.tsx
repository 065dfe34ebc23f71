import '../devices.labels.texts';
import { type ReactNode, useCallback, useState } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { useOnResize } from '@/kit/useOnResize';
import { translate } from '../devices.texts';
import { DeviceRowItem } from '../row/DeviceRowItem';
import { DeviceGroupTitle } from './DeviceGroupTitle';
import { DeviceTitles, type ListOrder } from './DeviceTitles';
import type { PlainRow } from './deviceGrouping';
import type { SelectionBox } from './selectionBox';
import './DeviceRows.css';

interface DeviceRowsProps extends ListOrder {
  rows: readonly PlainRow[];
  /** What they answer, apart from their order. */
  question: string;
  /** What the rows are grouped by, as people call it. */
  groupedBy?: string;
  /** Undefined in a list where nothing can be selected. */
  selectionBox?: SelectionBox | undefined;
  /** A touch on a row selects it. */
  isSelecting?: boolean;
  onSelect?: (deviceId?: number, isSelected?: boolean) => void;
  onSelectAll?: () => void;
  navigateOnClick?: boolean;
  hideRtd?: boolean;
  /** The devices are from several sites. */
  showsSites?: boolean;
  /** The host's control at the end of each row. */
  rowAction?: ((deviceId: number) => ReactNode) | undefined;
}

const keyOf = (row: PlainRow) => (typeof row === 'number' ? row : row.id);
/** Below this width a row has two lines. */
const NARROW = 600;

/** The rows of a device list below their titles; only those in view are drawn. */
export function DeviceRows({
  rows,
  question,
  groupedBy = '',
  selectionBox,
  isSelecting = false,
  onSelect,
  onSelectAll = () => {},
  navigateOnClick = false,
  hideRtd = false,
  showsSites = false,
  rowAction,
  ...ordering
}: DeviceRowsProps) {
  const [isNarrow, setNarrow] = useState(false);
  const measure = useCallback((area: Element) => setNarrow(area.clientWidth <= NARROW), []);
  const area = useOnResize<HTMLDivElement>(measure);
  const height = isNarrow ? 62 : 51;
  const { sortBy, sortByReverse } = ordering.order;
  const showsChanges = sortBy.property === 'count_status_change';
  return (
    <div
      ref={area}
      className={classNames(
        'tvx-devices-area tvx-device-rows',
        showsSites && 'tvx-devices-area--sites',
      )}
      data-sorted-by={sortBy.property}
    >
      <DeviceTitles
        {...ordering}
        selectionBox={selectionBox}
        onSelectAll={onSelectAll}
        hideRtd={hideRtd}
        showsSites={showsSites}
        showsChanges={showsChanges}
        hasAction={Boolean(rowAction)}
      />
      <VirtualRows
        aria-label={translate('DEVICES')}
        rows={rows}
        question={[question, sortBy.property, sortByReverse, groupedBy].join(' ')}
        keyOf={keyOf}
        heightOf={(row) => (typeof row === 'number' ? height : 33)}
      >
        {(row) =>
          typeof row === 'number' ? (
            <DeviceRowItem
              deviceId={row}
              showSelectCheckbox={Boolean(selectionBox)}
              isMultipleSelectionActive={isSelecting}
              navigateOnClick={navigateOnClick}
              hideRtd={hideRtd}
              showsSite={showsSites}
              showsChanges={showsChanges}
              {...(onSelect && { onSelectedCallback: onSelect })}
            >
              {rowAction?.(row)}
            </DeviceRowItem>
          ) : (
            <DeviceGroupTitle group={row} groupedBy={groupedBy} />
          )
        }
      </VirtualRows>
    </div>
  );
}
