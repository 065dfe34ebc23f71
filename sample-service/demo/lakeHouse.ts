/*
 * Builds the one site of the demo with `createSite` and then overwrites its name, place, event
 * profiles and contact data. The ids come from `world.main`, so owner and site match the account
 * that the world was made for.
 */
import type { World } from '../core/records';
import { createSite } from '../sites/createSite';
import { limitSensors } from '../sites/limitSensors';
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
  site.event_profile_ids = [901, 902];
  limitSensors(site, 200);
  Object.assign(site.installation_info, {
    email: 'giulia@lake-house.test',
    name: 'Giulia',
    last_name: 'Ferri',
    phone: '+39 031 555 0170',
    mobile_phone: '+39 347 555 0170',
    street_address: 'Via Regina 12',
    post_code: '22021',
    city: 'Bellagio',
    country: 'IT',
    note: 'The rack is in the utility room. The caretaker has a key.',
  });
  // The key has to be the id that the site was created with, since other code finds sites by it.
  return new Map([[siteId, site]]);
}
