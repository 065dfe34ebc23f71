/*
 * Adds what other systems know to devices and sites. Both begin with the owner of the site, whose
 * employer decides which documentation systems are connected. A device then gets links to its
 * assets, a site the names of the integrations that have it.
 */
import { cloudServicesOf } from '../cloudControllers/cloudServicesOf';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { boardsOfSite } from '../tickets/boardsOfSite';
import { SYSTEM_NAMES } from './offeredDocumentationSystems';

declare module '../sites/sites.records' {
  interface Site {
    /** The documentation systems, ticket systems and cloud services that have it. */
    readonly software_integrations: string[];
  }
}

/** The company of a site's owner. */
function companyOf({ records }: World, siteId: number): number {
  // A site that is unknown, or whose owner has no account, falls back to company 0 instead of
  // failing.
  const ownerId = records.sites.get(siteId)?.access_right.target_user_id ?? 0;
  return records.accounts.get(ownerId)?.employer_id ?? 0;
}

/** The systems that the owner of a site is connected to. */
function connectedFor(world: World, siteId: number) {
  const systems = world.records.documentation.get(companyOf(world, siteId));
  return SYSTEM_NAMES.map((name) => ({ name, ...systems.get(name) })).filter(
    ({ connection }) => connection,
  );
}

export const deviceFields = ({ id, agent_id }: Device, world: World) => ({
  // An asset is told only if the device is matched, its site is linked to an organization and that
  // organization still has the asset. A match with the uid 'deleted' therefore yields nothing.
  documentation_system: () =>
    connectedFor(world, agent_id).flatMap(({ name, links, organizations, matches }) => {
      const uid = matches.get(agent_id).get(id);
      const organization = organizations.get(links.get(agent_id)?.uid ?? '');
      return uid && organization?.assets.has(uid)
        ? [
            {
              asset_url: `https://documentation.sample.test/${name}/asset/${uid}`,
              integration: { name: name.toUpperCase() },
            },
          ]
        : [];
    }),
});

export const siteFields = ({ id }: Site, world: World) => ({
  // Worked out when read, so it follows the current links. Names of cloud services are added as
  // they come, without the change to upper case.
  get software_integrations() {
    const linked = connectedFor(world, id).filter(({ links }) => links.has(id));
    const ticketSystems = Object.keys(boardsOfSite(world.records, companyOf(world, id), id));
    const systems = [...linked.map(({ name }) => name), ...ticketSystems].map((name) =>
      name.toUpperCase().replace('-', '_'),
    );
    return [...systems, ...cloudServicesOf(world.records, id)];
  },
});
