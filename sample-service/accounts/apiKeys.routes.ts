/*
 * Lists, adds and deletes the API keys of an account, on the map by id that the records keep for
 * it.
 */
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';

export const addRoutes: AddRoutes = ({ on, world }) => {
  const { user } = on('key-api');
  const { apiKeys } = world.records;

  user.get('/api-key', (c) => c.json([...apiKeys.get(c.var.user.id).values()]));
  user.post('/api-key', async (c) => {
    // Any text that isn't empty counts, even `false`, and the answer comes before the body is
    // read, so nothing is checked or stored.
    if (c.req.query('check-only')) return done(c);
    const body = await c.req.json<{ name?: string; scope?: string[] }>();
    refuseOtherFields(body, ['name', 'scope']);
    const { name, scope = ['read'] } = body;
    if (!name) throw new Refusal(400, 'INVALID_PARAMETER', 'A key needs a name');
    const keys = apiKeys.get(c.var.user.id);
    const id = nextId(keys);
    keys.set(id, { id, name, scope });
    // The only time that the key itself is told.
    return created(c, `${id}?key=${world.random(`api key ${id} of ${c.var.user.id}`).text(32)}`);
  });
  user.delete('/api-key/:key', (c) => {
    // The map's `delete` tells whether the id was there, so deleting the same key twice is refused
    // the second time.
    if (!apiKeys.get(c.var.user.id).delete(Number(c.req.param('key')))) throw notFound('key');
    return done(c);
  });
};
