/*
 * Hands out a link to the installer, and lists the collectors that wait to become sites. The
 * download itself counts as the installation: it records a collector that is heard of 5 seconds
 * later. The lists and the token lookup share one filtered view, so a collector turns up in all of
 * them at the same moment.
 */
import { notFound } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { heardCollectors, installCollector } from './collectors.records';

const INSTALLER = '/download/agent_packages/tarvex-windows-x64-10.exe';
/** Milliseconds that somebody needs to run the installer. */
const RUNNING_IT = 5000;

/** The installer, and the collectors that wait for somebody to make a site of them. */
export const addRoutes: AddRoutes = ({ user, everyone, world }) => {
  user.post('/executable/tarvex_windows', (c) => {
    // The download is open to everyone, so the link carries the account along in its query.
    const link = new URL(`${INSTALLER}?account=${c.var.user.id}`, c.req.url);
    return c.json({ download_link: link.href });
  });

  everyone.get(INSTALLER, (c) => {
    // Without a usable account the lookup gives undefined, and the collector is installed with no
    // known installer.
    const by = world.records.accounts.get(Number(c.req.query('account')));
    installCollector(world, 'win', { by, takes: RUNNING_IT });
    return c.body(new TextEncoder().encode('It stands in for the installer of a collector.'), 200, {
      'Content-Type': 'application/octet-stream',
      'Content-Disposition': 'attachment',
    });
  });

  // Takes installed_by out of what is answered; only the collector's own page uses it.
  const heard = () => heardCollectors(world).map(({ installed_by, ...collector }) => collector);
  user.get('/configurable-agent', (c) =>
    c.json(heard().filter(({ platform }) => platform === 'win')),
  );
  user.get('/not-configured-agent', (c) => c.json(heard()));
  everyone.get('/portal-api/v1/not-configured-agent', (c) => c.json(heard()));
  everyone.get('/portal-api/v1/not-configured-agent/activation-token/:token', (c) => {
    // The token is simply the collector's id as text.
    const collector = heard().find(({ id }) => String(id) === c.req.param('token'));
    if (!collector) throw notFound('token');
    return c.json(collector);
  });
};
