import { ScreenPart } from '@/components/ScreenPart';
import { useDevice } from '@/devices/detail/DeviceHost';
import { slot } from '@/platform/feature';
import './DeviceAlerts.css';

/** Who is told what about a device: a card from each feature that alerts of something. */
export function DeviceAlerts() {
  const shown = useDevice((device) =>
    slot('deviceAlertSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  const sections = slot('deviceAlertSections')
    .filter(({ id }) => shown?.includes(id))
    .sort((a, b) => a.order - b.order);
  return (
    <div className="tvx-device-alerts">
      {[false, true].map((isBeside) => (
        <div key={String(isBeside)}>
          {sections
            .filter((section) => Boolean(section.isBeside) === isBeside)
            .map(({ id, component }) => (
              <ScreenPart key={id} load={component} />
            ))}
        </div>
      ))}
    </div>
  );
}
