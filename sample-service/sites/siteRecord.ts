import type { Site } from './sites.records';

/** A site as the REST resources tell it; only searches count its sensors and doors. */
export function siteRecord({ counters: _, ...record }: Site): Omit<Site, 'counters'> {
  return record;
}
