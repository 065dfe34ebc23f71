/*
 * Builds the starting map of sites, keyed by id. A demo world is handed over to createLakeHouse;
 * otherwise size.sites sites are created, six more with other access rights are appended, and
 * makeSpecial goes over the full list before it becomes a Map.
 */
import { OWNER_ID } from '../accounts/people';
import type { World } from '../core/records';
import { createLakeHouse } from '../demo/lakeHouse';
import { createSite } from './createSite';
import { HARBOUR_CLINIC } from './harbourClinic';
import type { AccessRight, Site } from './sites.records';
import { makeSpecial } from './specialSites';

const DEPUTY_ID = 71_002;
const COLLEAGUE = { id: 72_010, name: 'ines.carvalho@sample.test' };

/** The sites in use, every twentieth shared by a colleague, and some that can't be used yet. */
export function createSites(world: World): Map<number, Site> {
  const { size } = world.records;
  if (world.main.isDemo) return createLakeHouse(world);
  // Id and index move together, so ids follow each other without a gap in the order of creation.
  const newSite = (index: number, access: AccessRight) =>
    createSite(world, HARBOUR_CLINIC + index, index, access);
  // The remainder 13 picks the indexes 13, 33, 53 and so on; with fewer than 14 sites none is
  // shared here.
  const sites = Array.from({ length: size.sites }, (_, index) =>
    newSite(index, index % 20 === 13 ? from('GRANTED', OWNER_ID) : owned),
  );
  if (size.sites > 0) {
    const others: AccessRight[] = [
      from('PROPOSED', OWNER_ID),
      from('PROPOSED', OWNER_ID),
      { ...owned, mode: 'EXPIRED' },
      from('GRANTED', DEPUTY_ID),
      from('GRANTED', DEPUTY_ID),
      from('PROPOSED', DEPUTY_ID),
    ];
    // The length is read before each push and so is the next free index: after 40 sites these get
    // 40 to 45.
    for (const right of others) sites.push(newSite(sites.length, right));
  }
  for (const [index, site] of sites.entries()) makeSpecial(site, index, world.now);
  return new Map(sites.map((site) => [site.id, site]));
}

const owned: AccessRight = {
  mode: 'ACTIVE',
  status: 'OWNED',
  target_user_id: OWNER_ID,
  granting_user: null,
};

const from = (status: 'GRANTED' | 'PROPOSED', userId: number): AccessRight => ({
  mode: 'ACTIVE',
  status,
  target_user_id: userId,
  granting_user: COLLEAGUE,
});
