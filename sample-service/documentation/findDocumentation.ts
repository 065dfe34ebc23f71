/*
 * Turns the parameters of a path into the records they name, for the routes about documentation
 * systems. The lookups build on one another: the system comes from the user's employer and the
 * path, organizations and links from a connected system, and a device from its site. What can't be
 * found ends in a thrown refusal, so handlers use the results without checking them.
 */
import type { Context } from 'hono';
import type { World } from '../core/records';
import { notFound, Refusal } from '../core/refusal';
import { siteFor } from '../core/rights';
import type { OnUser } from '../core/routes';
import type { DocumentationSystem, SiteLink } from './documentation.records';
import { DOCUMENTATION_SYSTEMS, type SystemName } from './offeredDocumentationSystems';

/** What a path goes on after. */
export const OF_SYSTEM = '/documentation-system/:system';
/**
 * Only digits pass as an agent, which keeps `/agent/organization` from being read as a site.
 */
export const OF_SITE = `${OF_SYSTEM}/agent/:agent{[0-9]+}`;

const isSystem = (name: string): name is SystemName => name in DOCUMENTATION_SYSTEMS;

/** What a path names, or why it can't be had. */
export function findDocumentation(world: World) {
  const { documentation, devices } = world.records;
  const nameOf = (c: Context) => {
    const name = c.req.param('system') ?? '';
    if (!isSystem(name)) throw notFound('documentation system');
    return name;
  };
  // Asks for no connection, so it also serves a system that is not connected.
  const anySystemOf = (c: Context<OnUser>) =>
    documentation.get(c.var.user.employer_id).get(nameOf(c));
  const systemOf = (c: Context<OnUser>): DocumentationSystem => {
    const system = anySystemOf(c);
    if (!system.connection) throw new Refusal(400, 'NOT_CONNECTED', 'It is not connected');
    return system;
  };
  // A caller may hand in a uid from a body or a link; otherwise the path's own counts.
  const organizationOf = (c: Context<OnUser>, uid = c.req.param('organization') ?? '') => {
    const organization = systemOf(c).organizations.get(uid);
    if (!organization) throw notFound('organization');
    return organization;
  };
  const siteOf = (c: Context<OnUser>) => siteFor(world, c.var.user, c.req.param('agent') ?? '');
  const linkOf = (c: Context<OnUser>): SiteLink => {
    const link = systemOf(c).links.get(siteOf(c).id);
    if (!link) throw notFound('link');
    return link;
  };
  // Looks only among the devices of the path's site, so the id of another site's device is not
  // found.
  const deviceOf = (c: Context<OnUser>) => {
    const device = devices.of(siteOf(c).id).get(Number(c.req.param('device')));
    if (!device) throw notFound('device');
    return device;
  };
  /** Every match with an asset of the organization. */
  const boundIn = ({ links, matches }: DocumentationSystem, organization: string) =>
    [...links]
      .filter(([, { uid }]) => uid === organization)
      .flatMap(([agent_id]) =>
        [...matches.get(agent_id)].map(([device_id, uid]) => ({ uid, device_id, agent_id })),
      );

  return { nameOf, anySystemOf, systemOf, organizationOf, siteOf, linkOf, deviceOf, boundIn };
}
