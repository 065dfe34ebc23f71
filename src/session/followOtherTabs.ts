import { cutOffWork } from '@/api/cutOffWork';
import { ApiFailure } from '@/api/failure';
import { isWorkUnanswered } from '@/api/workUnderWay';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { storedName } from '@/platform/storedEntries';
import { forgetActingAs } from './actingAs';
import { REFUSED_PERSON } from './storedSession';

/** Who types a password or a one-time code. What the browser has filled in is there again. */
const isSigningIn = () =>
  [...document.querySelectorAll('input')].some(
    (field) =>
      /password$|^one-time-code$/.test(field.autocomplete) &&
      field.value &&
      !field.matches(':autofill'),
  );

/**
 * Whoever signs out in one tab is signed out in all of them; somebody else in another tab is not. Where the
 * service has ended the session, each tab says so, keeps its place, and goes on there once its person has
 * signed in again in one of them.
 */
export function followOtherTabs(): void {
  const signedIn = () => inject('$localStorage').get('tarvex.userId');
  const signOut = (personId: string | null | undefined, refusal?: ApiFailure) => {
    const users = inject('userService');
    const user = users.getUser();
    const { id } = user.getImpersonator() ?? user;
    if (String(id) !== personId) return;
    forgetActingAs();
    void users.suspend(refusal);
  };

  /** Who works here, or will once the page has started. Whoever acted as somebody else signs in by hand. */
  let userId = signedIn();
  let isRefused = false;
  rootScope.$on('UserLoggedInEvent', () => {
    userId = String(inject('userService').getUserId());
    isRefused = false;
  });
  rootScope.$on('UserLoggedOutEvent', (refusal) => {
    isRefused = refusal !== undefined;
  });
  const goOn = () => {
    // What the sign-in has to tell would be lost with the page.
    const hasNews = isWorkUnanswered() || cutOffWork().length > 0;
    if (isRefused && signedIn() === userId && !hasNews && !isSigningIn()) location.reload();
  };

  addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key === storedName(REFUSED_PERSON) && newValue) {
      signOut(newValue, new ApiFailure('POST', location.href, 401));
    }
    if (key === storedName('tarvex.userId') && newValue === null) signOut(oldValue);
    // The last of what a sign-in stores.
    if (key === storedName('tarvex.key') && newValue) goOn();
  });
  // Browsers tell a page that waits for their back button nothing of what happens meanwhile, or too late.
  const session = () => ({
    userId: signedIn(),
    keyId: inject('$localStorage').get('tarvex.keyId'),
  });
  let before: Partial<ReturnType<typeof session>> = {};
  addEventListener('pagehide', () => {
    before = session();
  });
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    const now = session();
    if (now.userId !== before.userId) signOut(before.userId);
    // Signed in anew: the sign-out before it would be heard of only now.
    else if (now.keyId !== before.keyId) location.reload();
    goOn();
  });
}
