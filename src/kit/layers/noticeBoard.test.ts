/*
 * Checks what happens to the notices when their board moves between the page and a popup. The
 * module keeps a single board, so both tests move the same one.
 */
import { expect, it, vi } from 'vitest';
import { noticeBoard, placeNotices } from './noticeBoard';

it('keeps the room of the notices while they move into a popup that has just opened', () => {
  // Every element now measures 60 pixels, so the move itself must set the height again after
  // removing it.
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(60);
  const popup = document.body.appendChild(document.createElement('dialog'));
  placeNotices(document.body);
  placeNotices(popup);
  const { style } = document.documentElement;
  expect(style.getPropertyValue('--tvx-notices-height')).toBe('60px');
  popup.remove();
});

it('is read anew after a move only where nobody has heard it yet', () => {
  vi.useFakeTimers();
  const popup = document.body.appendChild(document.createElement('dialog'));
  const tell = () => noticeBoard().appendChild(document.createElement('p'));
  placeNotices(popup);
  const older = tell();
  placeNotices(document.body);
  // Lets the waiting time run out, so the older notice counts as heard before the next move.
  vi.runAllTimers();
  const newer = tell();
  placeNotices(popup);
  expect([older.ariaHidden, newer.ariaHidden]).toEqual([null, 'true']);
  // The popup closes right after its loader.
  placeNotices(document.body);
  // Still within the waiting time: the second move starts it afresh instead of revealing the
  // notice.
  expect(newer.ariaHidden).toBe('true');
  vi.runAllTimers();
  expect(newer.ariaHidden).toBeNull();
  vi.useRealTimers();
  popup.remove();
});
