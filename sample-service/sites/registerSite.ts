/*
 * Adds a site for a collector that a user has just installed. createSite fills in a complete
 * sample site first, then merge replaces what can't be known or must come from the request, and
 * only the finished site enters the records and the timeline.
 */
import type { Account } from '../accounts/accounts.records';
import { merge } from '../core/merge';
import type { World } from '../core/records';
import { nextId } from '../core/resources';
import { emptied } from '../customers/installation';
import { createSite } from './createSite';
import type { Site } from './sites.records';

interface NewSite {
  display_name: string;
  mac_address: string;
  platform: string;
}

/** A collector that was just installed: nobody has written down anything about the customer yet. */
export function registerSite(world: World, user: Account, wanted: NewSite): Site {
  const { sites, timeline } = world.records;
  // The number of sites so far serves as the index, so it has to be read before the new one is
  // stored.
  const site = createSite(world, nextId(sites), sites.size, {
    mode: 'ACTIVE',
    status: 'OWNED',
    target_user_id: user.employer_id,
    granting_user: null,
  });
  // Taken from the clock of the world, which may differ from that of the machine.
  const now = new Date(world.now()).toISOString();
  merge(site, {
    display_name: wanted.display_name,
    hw_address: wanted.mac_address,
    platform: wanted.platform,
    creation_time: now,
    organization_id: null,
    keeper: null,
    installation_info: emptied(site.installation_info),
    licence: { owner: { id: user.id, name: user.name }, activation_time: now },
  });
  sites.set(site.id, site);
  timeline.bringBack(site);
  return site;
}
