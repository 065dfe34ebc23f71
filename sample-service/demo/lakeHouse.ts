import type { World } from '../core/records';
import { createSite } from '../sites/createSite';
import type { Site } from '../sites/sites.records';

/** The demo's only site: a large house whose owner is often away. */
export function createLakeHouse(world: World): Map<number, Site> {
  const { ownerId, siteId } = world.main;
  const site = createSite(world, siteId, 0, {
    mode: 'ACTIVE',
    status: 'OWNED',
    target_user_id: ownerId,
    granting_user: null,
  });
  site.display_name = 'Lake House';
  site.organization_id = null;
  site.timezone = 'Europe/Rome';
  site.location = { latitude: 45.985, longitude: 9.257 };
  Object.assign(site.installation_info, { city: 'Bellagio', country: 'IT' });
  return new Map([[siteId, site]]);
}
