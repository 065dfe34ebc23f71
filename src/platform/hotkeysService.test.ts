/*
 * Presses Ctrl+F on the document and watches who handles it, with a clock that the test moves.
 */
import { expect, it, vi } from 'vitest';
import { hotkeysService } from './hotkeysService';

it('gives a screen the keys by which people search, until it gives them back', () => {
  vi.useFakeTimers();
  const [onFind, afterFind] = [vi.fn(), vi.fn()];
  const press = () => {
    // Without `cancelable`, `preventDefault` would have no effect and `press` would give false
    // even while the keys are taken.
    const key = new KeyboardEvent('keydown', { key: 'f', ctrlKey: true, cancelable: true });
    document.dispatchEvent(key);
    return key.defaultPrevented;
  };
  hotkeysService.registerFindHotKeys(onFind, afterFind);
  expect(press()).toBe(true);
  // `afterFind` waits for its timer of 50 ms.
  expect([onFind.mock.calls.length, afterFind.mock.calls.length]).toEqual([1, 0]);
  vi.advanceTimersByTime(50);
  expect(afterFind).toHaveBeenCalledOnce();
  hotkeysService.unregisterFindHotKeys();
  expect(press()).toBe(false);
  vi.useRealTimers();
});
