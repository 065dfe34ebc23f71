import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { DeviceAlertsModal } from './DeviceAlertsModal';
import { moveInList } from './moveInList';

interface NamedDevice {
  deviceId: number;
  deviceName: string;
}

/** Opens the rules that the device has of its own. If it has none yet it gets them, and follows them. */
export async function openOwnRules(device: NamedDevice): Promise<void> {
  const { getDeviceCustomAlert } = inject('alertService');
  const isReady =
    getDeviceCustomAlert(device.deviceId) || (await moveInList(device.deviceId, 'custom'));
  if (isReady) openLayer(DeviceAlertsModal, device);
}
