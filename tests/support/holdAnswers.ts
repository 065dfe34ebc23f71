import { vi } from 'vitest';

/** An answer is read piece by piece, in as many turns on a fast machine as on a slow one. */
const TURNS = 10;

/**
 * Requests with this in their address are answered only once the returned function is called, or the first
 * `count` of them. It resolves once whoever asked has read the answers.
 */
export function holdAnswers(path: string, count = Number.POSITIVE_INFINITY): () => Promise<void> {
  const ask = globalThis.fetch;
  const held: Promise<Response>[] = [];
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  vi.stubGlobal('fetch', (...asked: Parameters<typeof fetch>) => {
    if (!String(asked[0]).includes(path) || held.length >= count) return ask(...asked);
    const answer = released.then(() => ask(...asked));
    held.push(answer);
    return answer;
  });
  return async () => {
    release();
    await Promise.allSettled(held);
    for (let turn = 0; turn < TURNS; turn++) await new Promise((resolve) => setTimeout(resolve));
  };
}
