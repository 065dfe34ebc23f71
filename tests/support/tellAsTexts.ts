import { vi } from 'vitest';

/**
 * The service answers requests with this in their address or body as if these ids were of a kind that
 * travels as a text. Signing in begins anew with numbers.
 */
export function tellAsTexts(asked: string, ...names: readonly string[]): void {
  const asText = (id: unknown): unknown =>
    Array.isArray(id) ? id.map(asText) : typeof id === 'number' ? String(id) : id;
  const ask = globalThis.fetch;
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    const answer = await ask(...request);
    if (!`${request[0]} ${request[1]?.body}`.includes(asked)) return answer;
    const told = JSON.parse(await answer.text(), (name, value) =>
      names.includes(name) ? asText(value) : value,
    );
    return Response.json(told, answer);
  });
}
