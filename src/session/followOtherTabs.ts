import { inject } from '@/platform/injector';
import { storedName } from '@/platform/storedEntries';

/** Whoever signs out in one tab is signed out in all of them; somebody else in another tab is not. */
export function followOtherTabs(): void {
  addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key !== storedName('tarvex.userId') || newValue !== null) return;
    const users = inject('userService');
    const user = users.getUser();
    const { id } = user.getImpersonator() ?? user;
    if (String(id) === oldValue) void users.suspend();
  });
}
