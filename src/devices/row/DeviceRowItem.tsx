import '../bulk/bulk.texts';
import { memo, type MouseEvent as Press, type ReactNode, use, useReducer } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { classNames } from '@/kit/htmlEnhancer';
import { hasMarkedText, noteMark } from '@/kit/markedText';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLive } from '@/platform/live';
import { DeviceMark } from './DeviceMark';
import { DeviceName } from './DeviceName';
import { DeviceSource } from './DeviceSource';
import { readDeviceRow } from './readDeviceRow';
import { translate } from './row.texts';
import { trackOnManage } from './trackOnManage';
import '@/kit/Badge.css';
import './DeviceColumns.css';
import './DeviceRowItem.css';

interface DeviceRowItemProps {
  deviceId: number;
  onSelectedCallback?: (deviceId: number, isSelected: boolean) => void;
  showSelectCheckbox?: boolean;
  /** A touch on the row selects the device instead of opening it. */
  isMultipleSelectionActive?: boolean;
  navigateOnClick?: boolean;
  /** The list has no column for the round-trip delay. */
  hideRtd?: boolean;
  /** The devices are from several sites. */
  showsSite?: boolean;
  /** The list has a column for the number of status changes. */
  showsChanges?: boolean;
  /** The host's own control. */
  children?: ReactNode;
}

/**
 * One device in a list of thousands. Few and plain elements let them scroll by at the screen's own rate,
 * so the badge is drawn here as a single one.
 */
export const DeviceRowItem = memo(function DeviceRowItem({
  deviceId,
  onSelectedCallback,
  showSelectCheckbox = false,
  isMultipleSelectionActive = false,
  navigateOnClick = false,
  hideRtd = false,
  showsSite = false,
  showsChanges = false,
  children,
}: DeviceRowItemProps) {
  const getDevice = use(DeviceSource);
  const row = useLive(() => {
    const device = getDevice(deviceId);
    return device && readDeviceRow(device);
  });
  // The box would show its old state until the device is looked at again.
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  if (!row) return null;
  const { name, status } = row;
  const tickId = `device-${deviceId}`;

  function select(isSelected: boolean) {
    const device = getDevice(deviceId);
    if (!device) return;
    device.selected = isSelected;
    lookAgain();
    trackOnManage('MANAGE_SELECT_ITEM');
    onSelectedCallback?.(deviceId, isSelected);
  }

  return (
    <div
      className={classNames(
        'tvx-device-columns tvx-device-row',
        row.isSelected && 'tvx-device-row--selected',
      )}
    >
      {showSelectCheckbox && (
        <span className="tvx-device-columns__tick">
          <Checkbox
            id={tickId}
            data-testid="select-checkbox-item"
            aria-label={name}
            checked={row.isSelected}
            onChange={({ target }) => select(target.checked)}
          />
        </span>
      )}
      <SvgIcon iconName={row.icon} className="tvx-device-columns__icon tvx-device-row__icon" />
      <div className="tvx-device-columns__name" title={name}>
        <DeviceName
          device={row.target}
          tickId={isMultipleSelectionActive && showSelectCheckbox ? tickId : undefined}
          opensDevice={navigateOnClick && !isMultipleSelectionActive}
        >
          {name}
        </DeviceName>
        {row.isImportant && (
          <DeviceMark iconName="important-device" meaning={translate('EDIT_COLUMN.IMPORTANT')} />
        )}
        {row.isFavourite && (
          <DeviceMark
            iconName="favourite"
            color="favourites"
            meaning={translate('DEVICE.ROW.FAVOURITE')}
          />
        )}
        <small>{row.kind}</small>
      </div>
      {showsSite && (
        <span className="tvx-device-columns__site" title={row.site}>
          {row.site}
        </span>
      )}
      <span className="tvx-device-columns__status">
        <span
          className={`tvx-badge badge--${status.variant} tvx-device-status--${status.iconName}`}
          title={status.explanation}
        >
          {status.word}
          {status.goneFor && <span className="tvx-device-row__gone-for"> {status.goneFor}</span>}
        </span>
        {status.since && <small>{status.since}</small>}
      </span>
      {/* biome-ignore lint/a11y/useKeyWithClickEvents lint/a11y/noStaticElementInteractions: the name is the control, this only lets a press through */}
      <span className="tvx-device-columns__address" onMouseDown={noteMark} onClick={pressName}>
        {row.address}
      </span>
      <span className="tvx-device-columns__location" title={row.location}>
        {row.location}
      </span>
      {showsChanges && (
        <span className="tvx-device-columns__changes">
          {row.changes}
          <small> {translate('DEVICE.ROW.CHANGES', { count: row.changes })}</small>
        </span>
      )}
      {!hideRtd && <span className="tvx-device-columns__delay">{row.delay}</span>}
      {children && <span className="tvx-device-columns__action">{children}</span>}
    </div>
  );
});

/** The address lies above the name's control, so that it can be marked. */
function pressName(event: Press): void {
  if (hasMarkedText(event)) return;
  const { ctrlKey, metaKey, shiftKey } = event;
  // With one of these keys a link opens elsewhere.
  const press = { bubbles: true, cancelable: true, ctrlKey, metaKey, shiftKey };
  event.currentTarget.parentElement
    ?.querySelector('.tvx-device-row__name--pressable')
    ?.dispatchEvent(new MouseEvent('click', press));
}
