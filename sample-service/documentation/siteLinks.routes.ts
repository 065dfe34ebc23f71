/*
 * Links sites to organizations and their locations, and syncs the sites that are linked. A link
 * has to come first, because the handlers for location and sync take it from linkOf, which refuses
 * where there is none. Links and matches are changed together, as a match names an asset of the
 * linked organization. A sync does its work within the request; only the status told afterwards
 * makes it look as if it took time.
 */
import { isOneOf, isSwitch, isText, refuseNonsense } from '../core/changes';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { findDocumentation, OF_SITE, OF_SYSTEM } from './findDocumentation';
import { type SyncOrder, synchronize } from './synchronize';

const isDirection = isOneOf('TARVEX_2_DOC_SYSTEM', 'DOC_SYSTEM_2_TARVEX');

/** For so long a sync is told to be under way. */
const SYNC_TIME = 4000;

/** To which organizations the sites belong, and their syncs. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { devices } = world.records;
  const { systemOf, organizationOf, siteOf, linkOf } = findDocumentation(world);

  user.get(`${OF_SYSTEM}/agent/organization`, (c) => {
    const organizations = new Map<string, object[]>();
    // uid and hasFailed are taken out here, so that the rest of the link can be passed on as it
    // is.
    for (const [agent_id, { uid, hasFailed, ...link }] of systemOf(c).links) {
      // A sync at second 10 is told as STARTED until second 14, and only then as FAILED or
      // SUCCESS. A link that was never synced gets null below, whatever comes out here.
      const isUnderWay = world.now() - (link.last_sync_time ?? 0) < SYNC_TIME;
      const last_sync_status = isUnderWay ? 'STARTED' : hasFailed ? 'FAILED' : 'SUCCESS';
      const association = {
        agent_id,
        ...link,
        last_sync_status: link.last_sync_time === null ? null : last_sync_status,
      };
      // Sites linked to the same organization gather under its one uid.
      organizations.set(uid, [...(organizations.get(uid) ?? []), association]);
    }
    return c.json([...organizations].map(([uid, association]) => ({ uid, association })));
  });

  user.post(`${OF_SITE}/organization`, async (c) => {
    const body = await c.req.json<{ uid: string; location_uid?: string }>();
    refuseNonsense(body, { uid: isText, location_uid: isText });
    const { uid, locations } = organizationOf(c, body.uid);
    const { location_uid = null } = body;
    // A site may be linked without a location, which is stored as null. One that is named must
    // belong to the same organization, as 5011 does to 501.
    if (location_uid && !locations.some((one) => one.uid === location_uid)) {
      throw notFound('location');
    }
    const { links, matches } = systemOf(c);
    const { id } = siteOf(c);
    // The assets of another organization are not those of the site's devices.
    if (links.get(id)?.uid !== uid) matches.get(id).clear();
    // Linking again starts over, also with the same organization: automatic sync is off and the
    // last sync forgotten, though the matches then stay.
    links.set(id, {
      uid,
      location_uid,
      auto_sync: false,
      last_sync_time: null,
      hasFailed: false,
    });
    return c.json({ uid, location_uid });
  });
  user.delete(`${OF_SITE}/organization`, (c) => {
    const { links, matches } = systemOf(c);
    // Called for its refusal alone, so that a site without a link is answered before anything is
    // removed.
    linkOf(c);
    links.delete(siteOf(c).id);
    matches.get(siteOf(c).id).clear();
    return done(c);
  });
  user.put(`${OF_SITE}/organization/location`, async (c) => {
    const body = await c.req.json<{ location_uid: string }>();
    refuseNonsense(body, { location_uid: isText });
    const link = linkOf(c);
    const { locations } = organizationOf(c, link.uid);
    if (!locations.some(({ uid }) => uid === body.location_uid)) throw notFound('location');
    // Changes the record that the links hold, so it needs no storing again.
    link.location_uid = body.location_uid;
    return c.json(body);
  });
  user.delete(`${OF_SITE}/organization/location`, (c) => {
    linkOf(c).location_uid = null;
    return done(c);
  });

  user.post(`${OF_SITE}/organization/sync`, async (c) => {
    const body = await c.req.json<{ sync_direction: SyncOrder }>();
    refuseNonsense(body, { sync_direction: (value) => value === 'USER' || isDirection(value) });
    const system = systemOf(c);
    const link = linkOf(c);
    const { id } = siteOf(c);
    // Does not refuse if the organization is missing: the sync then reaches no asset, and fails if
    // a matched device exists.
    const organization = system.organizations.get(link.uid);
    // The outcome is known at once, but the time set next hides it behind STARTED for a while.
    link.hasFailed = !synchronize(system, organization, devices.of(id), id, body.sync_direction);
    link.last_sync_time = world.now();
    return c.json({ status: 'STARTED' });
  });
  user.get(`${OF_SITE}/organization/sync/auto`, (c) => c.json({ enabled: linkOf(c).auto_sync }));
  user.put(`${OF_SITE}/organization/sync/auto`, async (c) => {
    const body = await c.req.json<{ enabled: boolean }>();
    refuseNonsense(body, { enabled: isSwitch });
    linkOf(c).auto_sync = body.enabled;
    return c.json(body);
  });
};
