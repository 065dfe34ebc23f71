import { maySignOut } from '@/components/useUnsavedWork';
import { inject } from '@/platform/injector';

/** So long the welcome screen takes to stand: nobody should see an empty account go. */
const UNTIL_WELCOME = 300;

export async function signOutSlowly(): Promise<void> {
  if (!(await maySignOut())) return;
  inject('router').stateService.go('welcome');
  setTimeout(() => void inject('userService').logout(), UNTIL_WELCOME);
}
