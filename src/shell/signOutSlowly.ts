import { maySignOut } from '@/components/useUnsavedWork';
import { inject } from '@/platform/injector';

/** So long the welcome screen takes to stand: nobody should see an empty account go. */
const UNTIL_WELCOME = 300;

export async function signOutSlowly(): Promise<void> {
  if (!(await maySignOut())) return;
  inject('router').stateService.go('welcome');
  const users = inject('userService');
  // The welcome screen may have done so already; a second time would forget what was cut off.
  setTimeout(() => users.getUser().isLogged() && void users.logout(), UNTIL_WELCOME);
}
