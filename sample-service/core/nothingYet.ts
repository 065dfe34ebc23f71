import type { Env, Hono } from 'hono';
import type { ApiRoutes } from './routes';

/**
 * What the application asks for early and the sample set holds nothing of. A route of an area
 * comes first, so nothing has to be taken out here when one is written.
 */
const NOTHING_YET = {
  user: {
    '/bi/info': {},
    '/custom-driver': [],
    '/dashboard': [],
    '/documentation-system': [],
    '/marketplace': {},
    '/not-configured-agent': [],
    '/public-api/usage': {},
    '/report/:type': [],
    '/ticketing-system': [],
  },
  site: {
    '/activity-log': [],
    '/alert': {},
    '/dhcp/requests': { devices: [], unknown_devices_count: 0 },
    '/ip-conflicts': [],
    '/network/speed-test/latest': { result: null },
  },
  device: {
    '/interface': [],
    '/logs': [],
    '/variable': [],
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
