import { useCurrentStateAndParams } from '@uirouter/react';
import { type RefObject, useEffect, useRef } from 'react';
import { useDeviceHost } from './DeviceHost';
import { scrollToDetailsSection } from './scrollToDetailsSection';

/** Cards that have not grown for so long have drawn what they hold. */
const STILL = 1000;

/** Whoever opens a device may lead to one of its cards, as links do. For what holds the cards. */
export function useLinkedSection(isReady: boolean): RefObject<HTMLDivElement | null> {
  const { deviceId, landingCard } = useDeviceHost();
  const { params } = useCurrentStateAndParams();
  const content = useRef<HTMLDivElement>(null);
  const linkedCard = Number(params.device_id) === deviceId ? params.card : undefined;
  const card = landingCard ?? linkedCard;
  useEffect(() => {
    if (!isReady || !card || !content.current) return;
    const cards = [...content.current.querySelectorAll<HTMLElement>('[data-section]')];
    const current = cards.find(({ dataset }) => dataset.section === card) ?? null;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const growth = new ResizeObserver(wait);
    function wait() {
      clearTimeout(pause);
      pause = setTimeout(() => {
        growth.disconnect();
        scrollToDetailsSection({ ref: { current } });
      }, STILL);
    }
    growth.observe(content.current);
    wait();
    return () => {
      clearTimeout(pause);
      growth.disconnect();
    };
  }, [isReady, card]);
  return content;
}
