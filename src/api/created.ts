import type { Action } from './tvxResource';

/** The service names a new resource only in the address where it can be found. */
function readCreated(body: string, headers: Headers): { id: number } | string {
  const location = headers.get('Location');
  return location ? { id: Number.parseInt(location.split('/').at(-1) ?? '', 10) } : body;
}

/** For resources that are created: the result carries the new `id`. */
export const create: Action = { method: 'POST', transform: readCreated };
