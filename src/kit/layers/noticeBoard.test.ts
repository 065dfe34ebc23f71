import { expect, it, vi } from 'vitest';
import { placeNotices } from './noticeBoard';

it('keeps the room of the notices while they move into a popup that has just opened', () => {
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(60);
  const popup = document.body.appendChild(document.createElement('dialog'));
  placeNotices(document.body);
  placeNotices(popup);
  const { style } = document.documentElement;
  expect(style.getPropertyValue('--tvx-notices-height')).toBe('60px');
  popup.remove();
});
