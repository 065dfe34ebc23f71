import { useDeviceHost } from '@/devices/detail/DeviceHost';
import { SharedAlertsCard } from './SharedAlertsCard';

/** A card for the screen of a device. */
export function SharedAlertsOfDevice() {
  const { deviceId, onDeviceUpdate } = useDeviceHost();
  return <SharedAlertsCard deviceId={deviceId} onUpdate={onDeviceUpdate} />;
}
