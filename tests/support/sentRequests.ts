import { vi } from 'vitest';
import { inject } from '@/platform/injector';

/**
 * Answers every request itself and keeps what was asked, one line each, from the user's id on:
 * `PUT 7/profile {"name":"a"} 15s`. The seconds are the time-out.
 */
export function keepRequests(answer: () => Response): string[] {
  const sent: string[] = [];
  const base = `${inject('configService').getUrl()}user/`;
  const timeout = vi.spyOn(AbortSignal, 'timeout');
  vi.stubGlobal('fetch', async (url: string, { method, body }: RequestInit) => {
    const text = body instanceof Blob ? await body.text() : body;
    const limit = timeout.mock.calls.at(-1)?.[0];
    timeout.mockClear();
    const parts = [method, url.replace(base, ''), text, limit && `${limit / 1000}s`];
    sent.push(parts.filter(Boolean).join(' '));
    return answer();
  });
  return sent;
}
