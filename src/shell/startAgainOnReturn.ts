import type { UIRouter } from '@uirouter/core';
import { isPageInReach } from '@/kit/loadPageAgain';

/**
 * A page that is left while it starts loads anew when the back button brings it back: Safari cuts off what
 * it waits for, and keeps it like that. So does the sign-in that stands there only because nothing answered,
 * once the network is back: the stored session needs no password.
 */
export function startAgainOnReturn({ globals }: UIRouter): void {
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    const isStarting = document.getElementById('initialLoader') !== null;
    // The sign-in after a start that did not reach the service.
    if (isStarting || globals.params.loginRetry) location.reload();
  });
  // Whoever has typed a password, or is asked for a one-time code after it, goes on.
  const isSignInUnused = () =>
    globals.params.loginRetry &&
    document.querySelector<HTMLInputElement>('input[type="password"]')?.value === '';
  addEventListener('online', async () => {
    // The page may come late, and somebody may type by then.
    if (isSignInUnused() && (await isPageInReach()) && isSignInUnused()) location.reload();
  });
}
