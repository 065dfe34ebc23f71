import { logFailure } from '@/api/failure';
import type { User } from '@/domain/people/User';
import type { Agent } from '@/domain/sites/Agent';

/**
 * What features do when something happens to the whole application. They say so in their service
 * manifest, so that nobody's opening or clean-up names another feature's service:
 *
 *   moments: { siteOpened: (site, lifetime) => inject('lampService').load(site.id, lifetime) }
 *
 * Nobody waits for them, and a failure goes into the log. What an opening can't do without belongs into
 * the opening itself.
 */
interface Moments {
  /**
   * The session is open and the user still on the way. What no other answer decides is asked here, so that
   * it comes together with the rest; nothing of it shows before its turn (`askedAhead`).
   */
  signingIn(user: Promise<User>, lifetime: AbortSignal): unknown;
  /** The lifetime ends with the sign-out: that is when to forget. */
  signedIn(user: User, lifetime: AbortSignal): unknown;
  /** Its devices are there. The lifetime ends when the site is left. */
  siteOpened(site: Agent, lifetime: AbortSignal): unknown;
  devicesGone(ids: readonly number[]): unknown;
}

declare module '@/platform/serviceManifest' {
  interface ServiceManifest {
    moments?: Partial<Moments>;
  }
}

const registered: Partial<Moments>[] = [];

let signedIn: Parameters<Moments['signedIn']> | undefined;

/** Who comes after the sign-in, as the features do, follows it then. */
export function registerMoments(moments: Partial<Moments>): void {
  registered.push(moments);
  if (signedIn) follow(moments, 'signedIn', signedIn);
}

export function announceMoment<Name extends keyof Moments>(
  name: Name,
  ...details: Parameters<Moments[Name]>
): void {
  if (name === 'signedIn') {
    signedIn = details as Parameters<Moments['signedIn']>;
    signedIn[1].addEventListener('abort', () => (signedIn = undefined), { once: true });
  }
  for (const moments of registered) follow(moments, name, details);
}

function follow<Name extends keyof Moments>(
  moments: Partial<Moments>,
  name: Name,
  details: Parameters<Moments[Name]>,
): void {
  const act = moments[name] as ((...args: typeof details) => unknown) | undefined;
  if (!act) return;
  const isOver = () => details.some((one) => one instanceof AbortSignal && one.aborted);
  Promise.resolve()
    .then(() => isOver() || act(...details))
    .catch((error) => logFailure(`Something did not follow the moment "${name}"`, error));
}
