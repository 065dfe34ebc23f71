import type { DiffRow } from './differences';

/** Away from the page's thread: 20,000 lines take seconds. Nothing when they would take too long. */
export function findDifferences(
  before: string,
  after: string,
  lifetime: AbortSignal,
): Promise<DiffRow[] | undefined> {
  const worker = new Worker(new URL('./differences.worker.ts', import.meta.url), {
    type: 'module',
  });
  lifetime.addEventListener('abort', () => worker.terminate(), { once: true });
  return new Promise<DiffRow[] | undefined>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<DiffRow[] | undefined>) => resolve(data);
    // Its event may quote the texts, which hold passwords.
    worker.onerror = () => reject(new Error('The comparison broke off'));
    worker.postMessage([before, after]);
  }).finally(() => worker.terminate());
}
