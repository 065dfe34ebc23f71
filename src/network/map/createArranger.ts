import type { Arrangement, Shape } from './arrangement';

/**
 * Arranges graphs away from the page's thread: a large network takes longer than a person waits for a
 * key. The worker stays until the map goes, so that unfolding a group doesn't wait for its script.
 */
export function createArranger(lifetime: AbortSignal) {
  const worker = new Worker(new URL('./arrange.worker.ts', import.meta.url), { type: 'module' });
  lifetime.addEventListener('abort', () => worker.terminate(), { once: true });
  return (shape: Shape) =>
    new Promise<Arrangement>((resolve, reject) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = ({ data }: MessageEvent<Arrangement>) => resolve(data);
      worker.addEventListener('error', reject, { once: true });
      worker.postMessage(shape, [port2]);
    });
}
