import { onTestFinished, vi } from 'vitest';

/** A new page: the application's modules start anew, storage and service stay as they are. */
export async function reloadPage() {
  await endSession();
  vi.resetModules();
  await import('./allServices');
  onTestFinished(endSession);
  return import('@/platform/injector');
}

/** Its timers would go on without a page. */
const endSession = async () => (await import('@/platform/lifetime')).sessionLifetime.end();
