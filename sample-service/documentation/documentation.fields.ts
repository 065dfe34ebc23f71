import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { SYSTEM_NAMES } from './offeredDocumentationSystems';

/** The systems that the owner of a site is connected to. */
function connectedFor({ records }: World, siteId: number) {
  const ownerId = records.sites.get(siteId)?.access_right.target_user_id ?? 0;
  const systems = records.documentation.get(records.accounts.get(ownerId)?.employer_id ?? 0);
  return SYSTEM_NAMES.map((name) => ({ name, ...systems.get(name) })).filter(
    ({ connection }) => connection,
  );
}

export const deviceFields = ({ id, agent_id }: Device, world: World) => ({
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

export const siteFields = ({ id, software_integrations }: Site, world: World) => {
  const others = software_integrations.filter((name) => name !== 'ITGLUE');
  return {
    get software_integrations() {
      const linked = connectedFor(world, id).filter(({ links }) => links.has(id));
      return [...linked.map(({ name }) => name.toUpperCase().replace('-', '_')), ...others];
    },
  };
};
