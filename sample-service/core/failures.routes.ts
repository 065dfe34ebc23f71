import type { Failure } from './failures.records';
import type { AddRoutes } from './routes';

/** Failures on demand over HTTP, for browser tests and for trying things by hand. */
export const addRoutes: AddRoutes = ({ everyone, world }) => {
  everyone.get('/sample/failures', (c) => c.json(world.records.failures));

  everyone.post('/sample/failures', async (c) => {
    world.records.failures.push(await c.req.json<Failure>());
    return c.body(null, 204);
  });

  everyone.delete('/sample/failures', (c) => {
    world.records.failures.length = 0;
    return c.body(null, 204);
  });
};
