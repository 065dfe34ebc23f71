/*
 * Lists, makes and removes the pairs of device and asset for a site. The pairs are kept in the
 * system's matches, from device id to asset uid. Matching also needs the site to be linked,
 * because the asset has to belong to the linked organization; listing and removing need only a
 * connected system.
 */
import { refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { assetOf } from './createAssets';
import { findDocumentation, OF_SITE } from './findDocumentation';

/** Which assets the devices are. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { systemOf, organizationOf, siteOf, linkOf, deviceOf, boundIn } = findDocumentation(world);

  // Also answers HEAD, with the count alone.
  user.get(`${OF_SITE}/asset`, (c) => {
    const matched = systemOf(c).matches.get(siteOf(c).id);
    c.header('x-count', String(matched.size));
    return c.json([...matched].map(([device_id, uid]) => ({ device_id, uid })));
  });
  user.post(`${OF_SITE}/device/:device{[0-9]+}/asset`, async (c) => {
    const text = await c.req.text();
    // An empty body counts as one without a uid, which asks for a new asset.
    const { uid, ...others } = text ? (JSON.parse(text) as { uid?: string }) : {};
    refuseNonsense(others, {});
    const system = systemOf(c);
    const device = deviceOf(c);
    const organization = organizationOf(c, linkOf(c).uid);
    const own = system.matches.get(device.agent_id);
    if (uid === undefined) {
      // It makes what it is told to, also a second one for the same device.
      const asset = assetOf(device, `n${device.id}-${organization.assets.size}`);
      // The count in the uid is taken before the asset is stored: device 7 passes n7-120, and the
      // next time n7-121.
      organization.assets.set(asset.uid, asset);
      own.set(device.id, asset.uid);
      return c.json({ uid: asset.uid });
    }
    if (!organization.assets.has(uid)) throw notFound('asset');
    // Searches every site linked to the organization, not just this one. Naming the asset that the
    // device already has is no conflict.
    const holder = boundIn(system, organization.uid).find((one) => one.uid === uid);
    if (holder && holder.device_id !== device.id) throw new Refusal(409, 'ALREADY_MATCHED');
    own.set(device.id, uid);
    return c.json({ uid });
  });
  user.delete(`${OF_SITE}/device/:device{[0-9]+}/asset`, (c) => {
    const device = deviceOf(c);
    // Ends the match alone; the asset stays with its organization and can be matched again.
    if (!systemOf(c).matches.get(device.agent_id).delete(device.id)) throw notFound('match');
    return done(c);
  });
};
