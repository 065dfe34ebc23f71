import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';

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
