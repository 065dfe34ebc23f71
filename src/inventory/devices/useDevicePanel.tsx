import { type ReactNode, use } from 'react';
import { DeviceDetailsSidePanel } from '@/devices/detail/DeviceDetailsSidePanel';
import type { DeviceTabKey } from '@/devices/detail/deviceParts';
import { inject } from '@/platform/injector';
import { usePanelOpener } from '../cells/usePanelOpener';
import type { ListedDevice } from '../listedRows';
import { DeviceRowsContext, type RowChange } from './DeviceRowsContext';

/** What a panel about a device needs to keep the row in step with it. */
export interface DevicePanelProps<Device extends ListedDevice = ListedDevice> {
  device: Device;
  onClose: () => void;
  onDeviceUpdate: (change: RowChange) => void;
  onDeviceDelete: () => void;
}

/** A panel opens the site of its device, which would go on being read. */
function leaveSite(): void {
  if (inject('router').globals.current.name?.startsWith('app.agent')) return;
  inject('agentService').cleanCurrentAgent();
  inject('deviceService').clearData();
}

/** Opens a panel about the device of a row. */
export function useDevicePanel<Device extends ListedDevice>(panelId: string, device: Device) {
  const { onDeviceUpdate, onDeviceDelete } = use(DeviceRowsContext);
  const show = usePanelOpener(panelId, device.id, leaveSite);
  return (content: (props: DevicePanelProps<Device>) => ReactNode) =>
    show((onClose) =>
      content({
        device,
        onClose,
        onDeviceUpdate: (change) => onDeviceUpdate(device.id, change),
        onDeviceDelete: () => onDeviceDelete(device.id),
      }),
    );
}

/** Opens the whole screen of the device beside the table. */
export function useDeviceDetails(device: ListedDevice) {
  const show = useDevicePanel('DEVICE_DETAILS', device);
  return (landingTab: DeviceTabKey = 'info', landingCard?: string) =>
    show((props) => (
      <DeviceDetailsSidePanel {...props} landingTab={landingTab} landingCard={landingCard} />
    ));
}
