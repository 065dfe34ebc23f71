/*
 * Follows events across the bridge in both directions, with a mock as the shell's receiving
 * function.
 */
import { expect, test, vi } from 'vitest';
import { createElectronEventService } from './electronEventService';

test('events travel both ways once there is a shell, and nowhere before', () => {
  const service = createElectronEventService();
  // No shell function is set yet, so this must neither throw nor be kept for later: toShell sees
  // the exception alone.
  service.sendEventToElectron('appReady');

  const toShell = vi.fn();
  window.sendEventToElectron = toShell;
  service.sendEventToElectron('exception', { error: 'Error: broken' });
  expect(toShell).toHaveBeenCalledExactlyOnceWith('exception', { error: 'Error: broken' });

  const heard: unknown[] = [];
  service.addEventListener((type, data) => heard.push(['first', type, data]));
  service.addEventListener((type) => heard.push(['second', type]));
  window.sendEventToWebapp?.('UPDATE_READY', '5.5');
  expect(heard).toEqual([
    ['first', 'UPDATE_READY', '5.5'],
    ['second', 'UPDATE_READY'],
  ]);
});
