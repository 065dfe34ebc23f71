import { afterEach, expect, it, vi } from 'vitest';
import { User } from '@/domain/people/User';
import { inject, registerServices } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { prepareNativeShell } from './prepareNativeShell';

const fetchActiveChats = vi.fn();
/**
 * Read afresh by the service at each call, so assigning another user is enough.
 */
let user = new User();
registerServices({
  $localStorage: () => $localStorage,
  userService: () => ({ getUser: () => user }) as never,
  chatService: () => ({ _fetchActiveChats: fetchActiveChats }) as never,
});

const resume = () => document.dispatchEvent(new Event('resume'));

afterEach(() => {
  delete window.tarvexNative;
});

it('looks for news in the chats of the retail edition when a phone wakes it up', async () => {
  user = new User({ id: 7, name: 'retail@sample.test', membership: { program: 'saffron' } });
  vi.spyOn(inject('$localStorage'), 'setEncrypted').mockResolvedValue(undefined);
  await prepareNativeShell();
  resume();
  // Without the native object on the window no listener was added.
  expect(fetchActiveChats).not.toHaveBeenCalled();

  window.tarvexNative = { ready: Promise.resolve() };
  await prepareNativeShell();
  resume();
  expect(fetchActiveChats).toHaveBeenCalledOnce();

  // Each lacks one condition: the first isn't signed in, the second isn't in the saffron program.
  // The count therefore stays at one.
  for (const other of [new User(), new User({ id: 8, name: 'owner@sample.test' })]) {
    user = other;
    resume();
  }
  expect(fetchActiveChats).toHaveBeenCalledOnce();
});
