import type { RefObject } from 'react';

/** Brings a section to the top of the screen of a device that it belongs to. */
export function scrollToDetailsSection({ ref }: { ref: RefObject<HTMLElement | null> }): void {
  const section = ref.current;
  const content = section?.closest('.tvx-device-page__panel');
  content?.scrollTo({ top: section?.offsetTop ?? 0, behavior: 'smooth' });
}
