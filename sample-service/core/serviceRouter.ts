/*
 * Builds the whole HTTP service from the areas' routes and schema parts. Each area adds its
 * handlers to groups for user, site and device, which are mounted under their full paths once all
 * are filled. A request for a device thus passes `findUser`, `findSite` and `findDevice` in turn,
 * each relying on what the one before has set.
 */
import { Hono } from 'hono';
import { answerQuery } from '../search/answerQuery';
import { openDoors, type SchemaPart } from '../search/schema';
import { addNothingYet } from './nothingYet';
import type { World } from './records';
import { notFound, Refusal } from './refusal';
import { findDevice, findSite, findUser } from './rights';
import type { AddRoutes, ApiRoutes, OnDevice, OnSite, OnUser } from './routes';

interface Areas {
  routes: AddRoutes[];
  schema: SchemaPart[];
}

export function createRouter(world: World, areas: Areas): Hono {
  const router = new Hono();
  const apis = new Map<string, ApiRoutes>();
  // Makes the groups of an API when first asked for and hands out the same ones afterwards, so
  // that areas add to common groups.
  const on = (api: string) => {
    const routes = apis.get(api) ?? openApi(world);
    apis.set(api, routes);
    return routes;
  };

  for (const addRoutes of areas.routes) {
    addRoutes({ world, everyone: router, on, ...on('user-api') });
  }
  const doors = openDoors(areas.schema);
  const { user } = on('user-api');
  addNothingYet(on('user-api'));
  user.post('/graphql', (c) => answerQuery(c, world, doors.graphql));
  user.post('/search', (c) => answerQuery(c, world, doors.search));
  // Hono copies a group's routes when it is mounted, so a handler added to a group after this loop
  // would not be reached.
  for (const [api, { user, site, device }] of apis) {
    const path = `/${api}/v1/user/:user{[0-9]+}`;
    router.route(path, user);
    router.route(`${path}/agent/:agent{[0-9]+}`, site);
    router.route(`${path}/agent/:agent{[0-9]+}/device/:device{[0-9]+}`, device);
  }

  router.notFound(() => notFound('resource').toResponse());
  router.onError((error) => {
    if (error instanceof Refusal) return error.toResponse();
    console.error(error);
    return new Refusal(500, 'INTERNAL_ERROR', error.message).toResponse();
  });
  return router;
}

/** The groups share their beginnings, so each only checks what it adds. */
function openApi(world: World): ApiRoutes {
  const user = new Hono<OnUser>();
  const site = new Hono<OnSite>();
  const device = new Hono<OnDevice>();
  user.use(findUser(world));
  site.use(findSite(world));
  device.use(findDevice(world));
  return { user, site, device };
}
