import { isGivenUp } from '@/api/failure';
import { inject } from '@/platform/injector';

/** Tells of every error that nobody caught. */
export function onUncaughtError(listener: (exception: unknown, cause: string) => void): void {
  window.addEventListener('error', ({ error, message }) => {
    // Browsers say so when an area changed its size once more within one frame; the next frame has it.
    if (!message.startsWith('ResizeObserver loop')) listener(error ?? message, 'error');
  });
  window.addEventListener('unhandledrejection', (event) => {
    // Work that nobody waits for any more, and rejections without a reason, are no errors.
    if (event.reason === undefined || isGivenUp(event.reason)) event.preventDefault();
    else listener(event.reason, 'unhandled rejection');
  });
}

/** An uncaught error never stops the application: it is kept on the page and told to the desktop shell. */
export const recordUncaughtErrors = (): void => onUncaughtError(record);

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
