/*
 * Turns the ids in a path into the records they name, within what the signed-in user may reach.
 * Scripts and links are sought through the user's employer_id, devices through a site that siteFor
 * has let pass. What is not found throws, so routes can use the results without a check.
 */
import type { Context } from 'hono';
import type { World } from '../core/records';
import { notFound } from '../core/refusal';
import { siteFor } from '../core/rights';
import type { OnUser } from '../core/routes';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { allLinksOf } from './links';
import type { ScriptLink } from './ScriptLink';
import type { Script } from './scripts.records';

/**
 * The patterns let only digits through, so Number makes a number of each id.
 */
export const ON_DEVICE = '/agent/:agent{[0-9]+}/device/:device{[0-9]+}';
export const OF_SCRIPT = '/custom-driver/:script{[0-9]+}';

type Asked<Path extends string = string> = Context<OnUser, Path>;

/** What the paths of scripts name; a stranger's things are not there. */
export function lookUp(world: World) {
  const { records } = world;

  const scriptsOf = (c: Asked) => records.scripts.get(c.var.user.employer_id);
  const scriptFor = (c: Asked): Script => {
    const script = scriptsOf(c).get(Number((c.req.param() as { script: string }).script));
    if (!script) throw notFound('script');
    return script;
  };
  const siteOf = (c: Asked<'/:agent'>): Site => siteFor(world, c.var.user, c.req.param('agent'));

  return {
    scriptsOf,
    scriptFor,
    siteOf,
    deviceFor(c: Asked<'/:agent/:device'>): Device {
      const device = records.devices.of(siteOf(c).id).get(Number(c.req.param('device')));
      if (!device) throw notFound('device');
      return device;
    },
    linkFor(c: Asked<'/:script/:link'>): ScriptLink {
      const id = Number(c.req.param('link'));
      const link = allLinksOf(world, c.var.user).find((one) => one.id === id);
      // One comparison covers two cases: no link with this id, and a link that belongs to another
      // script than the path names.
      if (link?.script !== scriptFor(c)) throw notFound('association');
      return link;
    },
  };
}
