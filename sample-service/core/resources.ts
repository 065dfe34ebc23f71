import type { Context, Env, Hono } from 'hono';
import { merge } from './merge';
import { notFound } from './refusal';

interface Row {
  id: number;
}

/** One record under a path: read it, or change some of its members. */
export function addRecord<E extends Env>(
  routes: Hono<E>,
  path: string,
  recordFor: (c: Context<E>) => object,
): void {
  routes.get(path, (c) => c.json(recordFor(c)));
  routes.put(path, async (c) => c.json(merge(recordFor(c), await c.req.json<object>())));
}

/** A list under a path: read it, add to it, and read, change or delete its members. */
export function addCollection<E extends Env, T extends Row>(
  routes: Hono<E>,
  path: string,
  rowsFor: (c: Context<E>) => Map<number, T>,
): void {
  const one = `${path}/:row{[0-9]+}`;
  const rowFor = (c: Context<E>) => {
    const row = rowsFor(c).get(Number((c.req.param() as { row: string }).row));
    if (!row) throw notFound(path.split('/').at(-1) ?? 'record');
    return row;
  };

  routes.get(path, (c) => c.json([...rowsFor(c).values()]));
  routes.post(path, async (c) => {
    const rows = rowsFor(c);
    const id = nextId(rows);
    rows.set(id, { ...(await c.req.json<T>()), id });
    return created(c, id);
  });
  addRecord(routes, one, rowFor);
  routes.delete(one, (c) => {
    rowsFor(c).delete(rowFor(c).id);
    return done(c);
  });
}

export const nextId = (rows: ReadonlyMap<number, unknown>): number => {
  let last = 0;
  for (const id of rows.keys()) last = Math.max(last, id);
  return last + 1;
};

/** Clients read the new id off the address. */
export const created = (c: Context, id: number | string): Response =>
  c.body(null, 201, { Location: `${new URL(c.req.url).pathname}/${id}` });

export const done = (c: Context): Response => c.body(null, 204);
