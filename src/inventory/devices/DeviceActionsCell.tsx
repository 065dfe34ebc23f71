/*
 * Puts the actions button into a device's table row; a press opens the actions panel with the
 * props that useDevicePanel hands to the callback.
 */
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import { ActionsButton } from '../cells/ActionsButton';
import { DeviceActionsPanel } from './DeviceActionsPanel';
import { useDevicePanel } from './useDevicePanel';

export function DeviceActionsCell({ device }: { device: SearchedDevice }) {
  const show = useDevicePanel('DEVICE_ACTIONS_PANEL', device);
  return (
    <ActionsButton
      row={device.id}
      name={device.name}
      onClick={() => show((props) => <DeviceActionsPanel {...props} />)}
    />
  );
}
