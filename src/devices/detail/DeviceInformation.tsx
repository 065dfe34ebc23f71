import { ScreenPart } from '@/components/ScreenPart';
import { useMediaQuery } from '@/components/useMediaQuery';
import { classNames } from '@/kit/htmlEnhancer';
import { slot } from '@/platform/feature';
import { useDevice, useDeviceHost } from './DeviceHost';
import type { DeviceSection } from './deviceParts';
import './DeviceInformation.css';

/** Up to here wide cards tell how the device is; the others what it was like before. */
const LAST_OF_NOW = 40;

/** The tab that every device has: its facts, and a card from each feature that knows more. */
export function DeviceInformation() {
  const { isNarrowView } = useDeviceHost();
  const isOneColumn = useMediaQuery('(max-width: 1100px)') || isNarrowView;
  const shown = useDevice((device) =>
    slot('deviceSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  const sections = slot('deviceSections')
    .filter(({ id }) => shown?.includes(id))
    .sort((a, b) => a.order - b.order);
  const narrow = sections.filter(({ isWide }) => !isWide);
  const wide = sections.filter(({ isWide }) => isWide);
  const now = wide.filter(({ order }) => order <= LAST_OF_NOW);
  const before = wide.filter(({ order }) => order > LAST_OF_NOW);
  return (
    <div className="tvx-device-information">
      {isOneColumn ? (
        <Column sections={[...now, ...narrow, ...before]} />
      ) : (
        <>
          <Column sections={narrow} />
          <Column sections={wide} />
        </>
      )}
    </div>
  );
}

function Column({ sections }: { sections: DeviceSection[] }) {
  return (
    <div className="tvx-device-information__column">
      {sections.map(({ id, fillsRow, component }) => (
        <div key={id} className={classNames(fillsRow && 'tvx-device-information__row')}>
          <ScreenPart load={component} />
        </div>
      ))}
    </div>
  );
}
