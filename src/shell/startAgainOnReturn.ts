import type { UIRouter } from '@uirouter/core';

/**
 * A page that is left while it starts loads anew when the back button brings it back: Safari cuts off what
 * it waits for, and keeps it like that.
 */
export function startAgainOnReturn({ globals }: UIRouter): void {
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    const isStarting = document.getElementById('initialLoader') !== null;
    // The sign-in after a start that did not reach the service.
    if (isStarting || globals.params.loginRetry) location.reload();
  });
}
