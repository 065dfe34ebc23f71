const FIRST_SITE = 107_000;
const IDS_OF_A_SITE = 20_000;

/** Ids tell the site, so that one device can be found without making all the others. */
export const siteOfDevice = (id: number): number => FIRST_SITE + Math.floor(id / IDS_OF_A_SITE);
export const placeOnSite = (id: number): number => (id % IDS_OF_A_SITE) - 1;
export const deviceAt = (siteId: number, place: number): number =>
  (siteId - FIRST_SITE) * IDS_OF_A_SITE + 1 + place;
