/** The id of the first sample site, which has the most devices; the others count on from it. */
export const HARBOUR_CLINIC = 107_001;
