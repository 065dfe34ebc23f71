import { useDevice } from '@/devices/detail/DeviceHost';
import { slot } from '@/platform/feature';
import { AlertSections } from '../sections/AlertSections';

/** Who is told what about a device: a card from each feature that alerts of something. */
export function DeviceAlerts() {
  const shown = useDevice((device) =>
    slot('deviceAlertSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  return (
    <AlertSections sections={slot('deviceAlertSections').filter(({ id }) => shown?.includes(id))} />
  );
}
