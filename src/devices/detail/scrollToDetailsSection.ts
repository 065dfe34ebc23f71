import type { RefObject } from 'react';

/**
 * Brings a section to the top of the screen of a device that it belongs to. One that is in view already
 * only lights up, so that nothing moves away under the pointer.
 */
export function scrollToDetailsSection({ ref }: { ref: RefObject<HTMLElement | null> }): void {
  const section = ref.current;
  const content = section?.closest('.tvx-device-page__panel');
  if (!section || !content) return;
  section.animate?.([{ outline: '3px solid rgb(var(--light-blue))' }, {}], 1200);
  const [frame, place] = [content.getBoundingClientRect(), section.getBoundingClientRect()];
  if (place.height > 0 && place.top >= frame.top && place.bottom <= frame.bottom) return;
  content.scrollTo({ top: section.offsetTop, behavior: 'smooth' });
}
