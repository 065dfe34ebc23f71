import { ApiFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { storedName } from '@/platform/storedEntries';
import { forgetActingAs } from './actingAs';
import { REFUSED_PERSON } from './storedSession';

/**
 * Whoever signs out in one tab is signed out in all of them; somebody else in another tab is not. Where the
 * service has ended the session, each tab says so and keeps its place.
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
  addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key === storedName(REFUSED_PERSON) && newValue) {
      signOut(newValue, new ApiFailure('POST', location.href, 401));
    }
    if (key === storedName('tarvex.userId') && newValue === null) signOut(oldValue);
  });
  // Nobody tells a page that Safari keeps for its back button what has happened since.
  const keyId = () => inject('$localStorage').get('tarvex.keyId');
  let before: { personId?: ReturnType<typeof signedIn>; keyId?: ReturnType<typeof keyId> } = {};
  addEventListener('pagehide', () => {
    before = { personId: signedIn(), keyId: keyId() };
  });
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    if (signedIn() !== before.personId) signOut(before.personId);
    // Signed in anew: the key of this page is refused one day, which would sign them out everywhere.
    else if (keyId() !== before.keyId) location.reload();
  });
}
