import { slot } from '@/platform/feature';
import { useDevice } from './DeviceHost';
import { DevicePart } from './DevicePart';
import './DeviceInformation.css';

/** The tab that every device has: its facts, and a card from each feature that knows more. */
export function DeviceInformation() {
  const shown = useDevice((device) =>
    slot('deviceSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  const sections = slot('deviceSections')
    .filter(({ id }) => shown?.includes(id))
    .sort((a, b) => a.order - b.order);
  return (
    <div className="tvx-device-information">
      {[false, true].map((isWide) => (
        <div key={String(isWide)}>
          {sections
            .filter((section) => Boolean(section.isWide) === isWide)
            .map(({ id, component }) => (
              <DevicePart key={id} load={component} />
            ))}
        </div>
      ))}
    </div>
  );
}
