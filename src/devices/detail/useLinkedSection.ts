import { useCurrentStateAndParams } from '@uirouter/react';
import { type RefObject, useEffect, useRef } from 'react';
import { useDeviceHost } from './DeviceHost';
import { scrollToDetailsSection } from './scrollToDetailsSection';

/** A link may lead to one card of the device that the page is about. For what holds the cards. */
export function useLinkedSection(isReady: boolean): RefObject<HTMLDivElement | null> {
  const { deviceId } = useDeviceHost();
  const { params } = useCurrentStateAndParams();
  const content = useRef<HTMLDivElement>(null);
  const card = Number(params.device_id) === deviceId ? params.card : undefined;
  useEffect(() => {
    if (!isReady || !card) return;
    const cards = content.current?.querySelectorAll<HTMLElement>('[data-section]') ?? [];
    const current = [...cards].find(({ dataset }) => dataset.section === card) ?? null;
    scrollToDetailsSection({ ref: { current } });
  }, [isReady, card]);
  return content;
}
