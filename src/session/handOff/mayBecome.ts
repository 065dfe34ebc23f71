import '../session.texts';
import { inject } from '@/platform/injector';
import { expectedReturn } from './expectedReturn';
import { translate } from './handOff.texts';

interface Person {
  id?: number | undefined;
  name?: string | undefined;
}

/**
 * Who is signed in, has left this tab to do so, or was here last. Who acts as another user is still that
 * person. Other tabs may have signed somebody in as well.
 */
function personHere(): (Person & { isSignedOut?: boolean }) | undefined {
  const user = inject('userService').getUser();
  if (user.isLogged()) return user.getImpersonator() ?? user;
  const storage = inject('$localStorage');
  const id = Number(storage.get('tarvex.userId'));
  const name = storage.get('tarvex.username');
  if (id) return { id, name };
  const expected = expectedReturn();
  if (expected.userId) return { id: expected.userId, name: expected.name, isSignedOut: true };
  if (!name) return undefined;
  // Earlier versions have kept the name alone.
  const lastId = Number(storage.get('tarvex.lastPersonId')) || undefined;
  return { id: lastId, name, isSignedOut: true };
}

/**
 * A stranger's link would otherwise lead into the stranger's account, and whoever doesn't notice types
 * passwords there. Links of one's own, such as those to act as another user, name oneself.
 */
export async function mayBecome(other: Person): Promise<boolean> {
  // Whoever comes back from the identity provider named the account before leaving.
  const { userId, isGivenUp } = expectedReturn();
  if (other.id !== undefined && other.id === userId && !isGivenUp) return true;
  const person = personHere();
  const isSame =
    other.id === undefined
      ? person?.name?.toLowerCase() === other.name?.toLowerCase()
      : (person?.id ?? other.id) === other.id;
  if (!person || isSame) return true;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  hideLoader();
  const { isSignedOut } = person;
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    title: translate('LOGIN.SSO.OTHER_ACCOUNT'),
    subTitle: isSignedOut
      ? translate('LOGIN.SSO.ANOTHER_THAN_LAST', { name: person.name })
      : translate('LOGIN.SSO.OTHER_ACCOUNT_TEXT'),
    okText: translate('LOGIN.SSO.SWITCH'),
    okType: 'tvx-destructive',
    cancelText: translate(isSignedOut ? 'LOGIN.SSO.SIGN_IN' : 'LOGIN.SSO.STAY'),
  });
  showLoader(translate('SIGNUP.AUTHENTICATING'));
  const users = inject('userService');
  // What this page knows and still does is not the other person's.
  if (isSure && users.getUser().isLogged()) await users.suspend();
  return isSure === true;
}
