import '../session.texts';
import { inject } from '@/platform/injector';
import { translate } from './handOff.texts';

interface Person {
  id?: number | undefined;
  name?: string | undefined;
}

/** Who acts as another user is still that person. Other tabs may have signed somebody in as well. */
function personHere(): Person | undefined {
  const user = inject('userService').getUser();
  if (user.isLogged()) return user.getImpersonator() ?? user;
  const storage = inject('$localStorage');
  const id = Number(storage.get('tarvex.userId'));
  return id ? { id, name: storage.get('tarvex.username') } : undefined;
}

/**
 * A stranger's link would otherwise lead into the stranger's account, and whoever doesn't notice types
 * passwords there. Links of one's own, such as those to act as another user, name oneself.
 */
export async function mayBecome(other: Person): Promise<boolean> {
  const person = personHere();
  const isSame =
    other.id === undefined
      ? person?.name?.toLowerCase() === other.name?.toLowerCase()
      : person?.id === other.id;
  if (!person || isSame) return true;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  hideLoader();
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    title: translate('LOGIN.SSO.OTHER_ACCOUNT'),
    subTitle: translate('LOGIN.SSO.OTHER_ACCOUNT_TEXT'),
    okText: translate('LOGIN.SSO.SWITCH'),
    okType: 'tvx-destructive',
    cancelText: translate('LOGIN.SSO.STAY'),
  });
  showLoader(translate('SIGNUP.AUTHENTICATING'));
  return isSure === true;
}
