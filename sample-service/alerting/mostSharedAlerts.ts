import type { Records } from '../core/records';
import { Refusal } from '../core/refusal';
import type { Site } from '../sites/sites.records';

/** So many shared alerts may watch a site together with its devices. */
const MOST = 10;

const TOO_MANY = 'MAX_EVENT_PROFILES_REACHED';

function hasRoomFor(records: Records, site: Site, profileIds: readonly number[]): boolean {
  const watched = [site, ...records.devices.of(site.id).values()];
  const bound = watched.flatMap(({ event_profile_ids }) => event_profile_ids);
  return (
    profileIds.every((id) => bound.includes(id)) || new Set([...bound, ...profileIds]).size <= MOST
  );
}

export function refuseWithoutRoom(records: Records, site: Site, profileId: number): void {
  if (hasRoomFor(records, site, [profileId])) return;
  throw new Refusal(
    409,
    TOO_MANY,
    `This site has ${MOST} shared alerts already, which is the most`,
  );
}

/** Which of these sites can't take the alerts, as the bulk edits name them. */
export function findFullSites(
  records: Records,
  siteIds: Iterable<number>,
  profileIds: readonly number[] = [],
) {
  return [...new Set(siteIds)].flatMap((agent_id) => {
    const site = records.sites.get(agent_id);
    if (!site || hasRoomFor(records, site, profileIds)) return [];
    const property = 'event_profile_ids_add';
    return { __typename: 'UpdateAgentError', property, reason: TOO_MANY, agent_id };
  });
}
