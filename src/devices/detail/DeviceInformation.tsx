import type { ReactNode } from 'react';
import { ScreenPart } from '@/components/ScreenPart';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Apart } from '@/kit/Apart';
import { classNames } from '@/kit/htmlEnhancer';
import { slot } from '@/platform/feature';
import { DeviceState } from '../trouble/DeviceState';
import { DeviceFacts } from './DeviceFacts';
import { useDevice, useDeviceHost } from './DeviceHost';
import type { DeviceSection } from './deviceParts';
import { useArrived } from './useArrived';
import { useLinkedSection } from './useLinkedSection';
import './DeviceInformation.css';

/** Up to here wide cards tell how the device is; the others what it was like before. */
const LAST_OF_NOW = 40;
const isOfNow = ({ isWide, order }: DeviceSection) => Boolean(isWide) && order <= LAST_OF_NOW;
/** From here on narrow cards tell what belongs to the device; before, what it is and hangs on. */
const FIRST_OF_BELONGINGS = 30;

/**
 * The tab that every device has. What is known shows at once; each feature that knows more adds a card.
 */
export function DeviceInformation() {
  const { isNarrowView } = useDeviceHost();
  const isOneColumn = useMediaQuery('(max-width: 1100px)') || isNarrowView;
  const hasThirdColumn = useMediaQuery('(min-width: 1920px)');
  const shown = useDevice((device) =>
    slot('deviceSections')
      .filter(({ isShown }) => isShown(device))
      .map(({ id }) => id),
  );
  const offered = slot('deviceSections')
    .filter(({ id }) => shown?.includes(id))
    .sort((a, b) => a.order - b.order);
  const hasArrived = useArrived(offered.map(({ component }) => component));
  const content = useLinkedSection(hasArrived);
  const sections = hasArrived ? offered : [];
  const narrow = sections.filter(({ isWide }) => !isWide);
  const wide = sections.filter(({ isWide }) => isWide);
  const belongings = hasThirdColumn
    ? narrow.filter(({ order }) => order >= FIRST_OF_BELONGINGS)
    : [];
  const before = wide.filter((section) => !isOfNow(section));
  return (
    <div ref={content} className="tvx-device-information">
      {isOneColumn ? (
        <div className="tvx-device-information__column">
          <State />
          {/* The facts are here already: they stay where they are. */}
          <Cards
            sections={offered.filter(isOfNow)}
            fallback={<div className="tvx-device-information__coming" />}
          />
          <Facts />
          <Cards sections={narrow} />
          <Cards sections={before} />
        </div>
      ) : (
        <>
          <div className="tvx-device-information__column">
            <Facts />
            <Cards sections={narrow.filter((section) => !belongings.includes(section))} />
          </div>
          <div className="tvx-device-information__column">
            <State />
            <Cards sections={wide} />
          </div>
          {belongings.length > 0 && (
            <div className="tvx-device-information__column">
              <Cards sections={belongings} />
            </div>
          )}
        </>
      )}
    </div>
  );
}

const Facts = () => (
  <div data-section="facts">
    <Apart>
      <DeviceFacts />
    </Apart>
  </div>
);

const State = () => (
  <div className="tvx-device-information__row">
    <Apart>
      <DeviceState />
    </Apart>
  </div>
);

interface CardsProps {
  sections: DeviceSection[];
  /** Shown in place of a card whose script is on its way. */
  fallback?: ReactNode;
}

const Cards = ({ sections, fallback = null }: CardsProps) =>
  sections.map(({ id, fillsRow, component }) => (
    <div
      key={id}
      data-section={id}
      className={classNames(fillsRow && 'tvx-device-information__row')}
    >
      <ScreenPart load={component} fallback={fallback} />
    </div>
  ));
