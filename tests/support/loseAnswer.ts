import { vi } from 'vitest';

/** The service does what the next request of this kind asks for, and nobody hears so. */
export function loseAnswer(method: string, path: string): void {
  const ask = globalThis.fetch;
  vi.stubGlobal('fetch', async (...asked: Parameters<typeof fetch>) => {
    const [address, message] = asked;
    if (message?.method !== method || !String(address).includes(path)) return ask(...asked);
    vi.stubGlobal('fetch', ask);
    await ask(...asked);
    return new Response(null, { status: 504 });
  });
}
