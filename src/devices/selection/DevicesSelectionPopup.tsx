import '../bulk/bulk.texts';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { DeviceEditColumn } from '../bulk/DeviceEditColumn';
import { EDIT_COLUMN_POPUP, endSelection } from './deviceEdits';
import { translate } from './selection.texts';
import './DevicesSelectionPopup.css';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** What was selected in a list of devices no longer counts. */
    clearSelectedDevicesEvent: [];
  }
}

interface DevicesSelectionPopupProps {
  /** By id. */
  selectedDevices: readonly number[];
  isVisible: boolean;
  /** The devices are no longer selected. */
  onDone?: () => void;
  /** What the host does with the selection, in place of the edit column. */
  overrideAction?: () => void;
  customSelectionText?: string;
  /** Stands below that text. */
  children?: ReactNode;
}

/** Stands at the lower edge of a list while devices are selected, and leads to what can be done. */
export function DevicesSelectionPopup({
  selectedDevices,
  isVisible,
  onDone,
  overrideAction = () => openEditColumn(selectedDevices),
  customSelectionText = translate('EDIT_COLUMN.DEVICES', { count: selectedDevices.length }),
  children,
}: DevicesSelectionPopupProps) {
  const end = () => endSelection(selectedDevices, onDone);
  const endOnEvent = useEffectEvent(end);
  useEffect(() => rootScope.$on('clearSelectedDevicesEvent', () => endOnEvent()), []);
  if (!isVisible) return null;
  return (
    <div className="tvx-selection-popup tvx-night">
      <Button
        type="navigation"
        aria-label={translate('DEVICE.SELECTION.END')}
        title={translate('DEVICE.SELECTION.END')}
        onClick={end}
      >
        <SvgIcon iconName="close" />
      </Button>
      <div>
        <span role="status">{customSelectionText}</span>
        {children}
      </div>
      <Button variant="positive" onClick={overrideAction}>
        {translate('DEVICE.SELECTION.CHOOSE_ACTION')}
      </Button>
    </div>
  );
}

function openEditColumn(deviceIds: readonly number[]): void {
  inject('tvxPopup').custom({
    popupId: EDIT_COLUMN_POPUP,
    computeContentHeight: true,
    contentTemplate: <DeviceEditColumn deviceIds={deviceIds} />,
    buttons: [{ text: translate('DONE'), type: 'tvx-neutral', isCancelButton: true, onTap() {} }],
  });
}
