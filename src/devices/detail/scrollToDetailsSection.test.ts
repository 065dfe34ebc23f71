/*
 * Sets up two panels by hand and follows which of them is told to scroll: the nearest one around
 * the section, once, and no other. A section outside a panel, or none at all, has to move nothing.
 */
import { expect, it, vi } from 'vitest';
import { scrollToDetailsSection } from './scrollToDetailsSection';

it('moves only the screen that the section belongs to', () => {
  document.body.innerHTML = `
    <div class="tvx-device-page__panel"></div>
    <div class="tvx-device-page__panel"><section></section></div>
    <aside></aside>`;
  const [other, own] = document.querySelectorAll('.tvx-device-page__panel');
  const section = document.querySelector('section');
  if (!other || !own || !section) throw new Error('The page is not as it should be');
  const [otherScrolls, ownScrolls] = [vi.spyOn(other, 'scrollTo'), vi.spyOn(own, 'scrollTo')];
  // A fixed offset gives the call something to be compared with: 420 goes in here and has to come
  // out as `top`.
  vi.spyOn(section, 'offsetTop', 'get').mockReturnValue(420);
  scrollToDetailsSection({ ref: { current: section } });
  expect(ownScrolls).toHaveBeenCalledExactlyOnceWith({ top: 420, behavior: 'smooth' });

  // The aside has no panel around it and the last ref is empty, so both calls end early and the
  // counts stay as they were.
  scrollToDetailsSection({ ref: { current: document.querySelector('aside') } });
  scrollToDetailsSection({ ref: { current: null } });
  expect(otherScrolls).not.toHaveBeenCalled();
  expect(ownScrolls).toHaveBeenCalledOnce();
});
