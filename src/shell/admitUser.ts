import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';

const LONGEST_WAIT = 3000;

/**
 * Gets ready what the screens of a signed-in user take for granted. It never fails: a screen that misses
 * something says so itself, and the next navigation tries again.
 */
export async function admitUser(): Promise<void> {
  try {
    await inject('userService').getUser().fetchEventProfiles();
  } catch (error) {
    logFailure('Could not load the shared alerts', error);
  }
}

/** The same ahead of the first screen, which a slow answer must not keep away. */
export const admitSoon = (): Promise<void> =>
  Promise.race([admitUser(), new Promise<void>((resolve) => setTimeout(resolve, LONGEST_WAIT))]);
