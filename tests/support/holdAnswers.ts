import { vi } from 'vitest';

/** Requests with this in their address are answered only once the returned function is called. */
export function holdAnswers(path: string): () => void {
  const ask = globalThis.fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  vi.stubGlobal('fetch', async (...asked: Parameters<typeof fetch>) => {
    if (String(asked[0]).includes(path)) await released;
    return ask(...asked);
  });
  return release;
}
