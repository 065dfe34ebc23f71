import { useCurrentStateAndParams } from '@uirouter/react';
import { type RefObject, useEffect, useRef } from 'react';
import { useDeviceHost } from './DeviceHost';
import { scrollToDetailsSection } from './scrollToDetailsSection';

/** Cards that have not grown for so long have drawn what they hold. */
const STILL = 1000;
/** Whoever looks around already is not moved away from there. */
const OWN_WAY = ['wheel', 'pointerdown', 'keydown'];

/** Scrolls to the card that a link, or whoever opened the device, has named. The ref is for what holds the cards. */
export function useLinkedSection(isReady: boolean): RefObject<HTMLDivElement | null> {
  const { deviceId, landingCard } = useDeviceHost();
  const { params } = useCurrentStateAndParams();
  const content = useRef<HTMLDivElement>(null);
  const linkedCard = Number(params.device_id) === deviceId ? params.card : undefined;
  const card = landingCard ?? linkedCard;
  useEffect(() => {
    const place = content.current;
    if (!isReady || !card || !place) return;
    const cards = [...place.querySelectorAll<HTMLElement>('[data-section]')];
    const current = cards.find(({ dataset }) => dataset.section === card) ?? null;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const growth = new ResizeObserver(wait);
    function wait() {
      clearTimeout(pause);
      pause = setTimeout(() => {
        stop();
        scrollToDetailsSection({ ref: { current } });
      }, STILL);
    }
    function stop() {
      clearTimeout(pause);
      growth.disconnect();
      for (const act of OWN_WAY) place?.removeEventListener(act, stop);
    }
    for (const act of OWN_WAY) place.addEventListener(act, stop, { passive: true });
    growth.observe(place);
    wait();
    return stop;
  }, [isReady, card]);
  return content;
}
