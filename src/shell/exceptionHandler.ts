import { isGivenUp } from '@/api/failure';
import { inject } from '@/platform/injector';

/** An uncaught error never stops the application: it is kept on the page and told to the desktop shell. */
export function recordUncaughtErrors(): void {
  window.addEventListener('error', ({ error, message }) => record(error ?? message, 'error'));
  window.addEventListener('unhandledrejection', (event) => {
    // Work that nobody waits for any more, and rejections without a reason, are no errors.
    if (event.reason === undefined || isGivenUp(event.reason)) event.preventDefault();
    else record(event.reason, 'unhandled rejection');
  });
}

function record(exception: unknown, cause: string): void {
  const stack = JSON.stringify(exception instanceof Error ? exception.stack : undefined) ?? '';
  const element = document.getElementById('exception_handler');
  element?.setAttribute('trace', `exception: ${exception}; cause: ${cause}`);
  element?.setAttribute('stack', stack);
  inject('electronEventService').sendEventToElectron('exception', {
    error: String(exception),
    stack,
  });
  console.warn('Uncaught exception handler');
  console.warn(String(exception), cause);
}
