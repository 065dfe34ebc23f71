import { vi } from 'vitest';

/** A new page: the application's modules start anew, storage and service stay as they are. */
export async function reloadPage() {
  vi.resetModules();
  await import('./allServices');
  return import('@/platform/injector');
}
