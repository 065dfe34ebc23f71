import type { Env, Hono } from 'hono';
import type { ApiRoutes } from './routes';

/** What may be asked for, also by features that other teams keep elsewhere, and no area tells yet. */
const NOTHING_YET = {
  user: {
    '/bi/info': {},
    '/dashboard': [],
    '/marketplace': {},
    '/public-api/usage': {},
    '/report/:type': [],
  },
  site: {
    '/activity-log': [],
  },
  device: {
    '/logs': [],
  },
};

export function addNothingYet({ user, site, device }: ApiRoutes): void {
  addAnswers(user, NOTHING_YET.user);
  addAnswers(site, NOTHING_YET.site);
  addAnswers(device, NOTHING_YET.device);
}

function addAnswers<E extends Env>(routes: Hono<E>, answers: Record<string, unknown>): void {
  for (const [path, answer] of Object.entries(answers)) {
    routes.get(path, () => Response.json(answer));
  }
}
