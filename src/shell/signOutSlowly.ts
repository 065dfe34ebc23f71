import { inject } from '@/platform/injector';

/** So long the welcome screen takes to stand: nobody should see an empty account go. */
const UNTIL_WELCOME = 300;

export function signOutSlowly(): void {
  inject('router').stateService.go('welcome');
  setTimeout(() => void inject('userService').logout(), UNTIL_WELCOME);
}
