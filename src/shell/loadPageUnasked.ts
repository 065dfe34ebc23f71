import { popOutWindows } from '@/kit/layers/useNewWindow';
import { readPage } from '@/kit/loadPageAgain';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { tabStorage } from '@/platform/tabStorage';
import { userFeatureHandler } from '@/requests/account/userHandlers';

const LAST = 'tarvex.loadedUnasked';
const PAUSE = 5 * 60_000;

/**
 * Only once the page can be had, and where nobody would lose anything: not what they type, nor a window of
 * its own, nor the demo, nor their session. What doesn't come with the new page either is left to people.
 */
export async function loadPageUnasked(lifetime: AbortSignal): Promise<void> {
  const isTriedAlready = Date.now() - (tabStorage.get<number>(LAST) ?? 0) < PAUSE;
  if (isDemo() || isTriedAlready || (await readPage()) === undefined) return;
  if (!(await staysSignedIn(lifetime)) || lifetime.aborted) return;
  const isFree = dispatchEvent(new Event('beforeunload', { cancelable: true }));
  if (!isFree || popOutWindows.size > 0) return;
  tabStorage.set(LAST, Date.now());
  location.reload();
}

/**
 * A page that is loaded while the service is down ends at the sign-in, and one whose person is not the last
 * who signed in here opens as somebody else.
 */
async function staysSignedIn(lifetime: AbortSignal): Promise<boolean> {
  const user = inject('userService').getUser();
  if (!user.isLogged()) return true;
  const { id } = user.getImpersonator() ?? user;
  if (Number(inject('$localStorage').get('tarvex.userId')) !== id) return false;
  return userFeatureHandler.getUserFeatures(lifetime).then(
    () => true,
    () => false,
  );
}
