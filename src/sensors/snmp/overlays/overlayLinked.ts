import { changeAnswer, knownAnswer } from '@/api/sessionAnswers';
import type { SensorPlace } from '../../sensorPlace';
import { mibOverlays } from './mibOverlays';

/** A set came to a device or left it: the screen around the device hears how many there are now. */
export function overlayLinked(
  { deviceId, onDeviceUpdate }: SensorPlace,
  overlayId: number,
  is_linked: boolean,
): void {
  const overlays = mibOverlays(deviceId);
  changeAnswer(overlays, (all) =>
    all.map((overlay) => (overlay.id === overlayId ? { ...overlay, is_linked } : overlay)),
  );
  const linked = knownAnswer(overlays)?.filter((overlay) => overlay.is_linked);
  if (linked) onDeviceUpdate?.({ counters: { sensor_overlay: linked.length } });
}
