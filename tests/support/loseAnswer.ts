import { vi } from 'vitest';

/**
 * The service does what the next request of this kind asks for, and nobody hears so. With `isUnread` the
 * reading that follows fails, too.
 */
export function loseAnswer(method: string, path: string, { isUnread = false } = {}): void {
  const ask = globalThis.fetch;
  const wanted = isUnread ? [method, 'GET'] : [method];
  vi.stubGlobal('fetch', async (...asked: Parameters<typeof fetch>) => {
    const [address, message] = asked;
    if (message?.method !== wanted[0] || !String(address).includes(path)) return ask(...asked);
    wanted.shift();
    if (wanted.length === 0) vi.stubGlobal('fetch', ask);
    await ask(...asked);
    return new Response(null, { status: 504 });
  });
}
