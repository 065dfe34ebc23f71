import type { Action } from './tvxResource';

/** The service names a new resource only in the address where it can be found. */
export const createdName = (headers: Headers): string | undefined =>
  headers.get('Location')?.split(/\/+/).at(-1);

/** What an accepted write answers; some answer with a plain word, which says no more than "done". */
export function answeredRecord(body: string): object {
  try {
    const answer: unknown = JSON.parse(body);
    return typeof answer === 'object' && answer ? answer : {};
  } catch {
    return {};
  }
}

/** For resources that are created: the result carries the new `id`. */
export const create: Action = {
  method: 'POST',
  transform(body: string, headers: Headers): { id: number } | string {
    const name = createdName(headers);
    return name ? { id: Number.parseInt(name, 10) } : body;
  },
};
