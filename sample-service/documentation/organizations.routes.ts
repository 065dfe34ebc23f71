/*
 * Serves what a connected documentation system holds: its organizations, and for each its
 * locations, its assets and their matches with devices. The handlers only read, and
 * findDocumentation refuses what is not there. The list of assets is sorted and cut into pages of
 * a few fields, while a single asset comes with all of them.
 */
import { notFound, Refusal } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { UNREADABLE_ASSET } from './createAssets';
import { findDocumentation, OF_SYSTEM } from './findDocumentation';

/** What a documentation system knows. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { systemOf, organizationOf, boundIn } = findDocumentation(world);

  // Picks the two fields, since writing out whole organizations would also make the assets of
  // each.
  user.get(`${OF_SYSTEM}/organization`, (c) =>
    c.json({
      organizations: [...systemOf(c).organizations.values()].map(({ uid, name }) => ({
        uid,
        name,
      })),
    }),
  );
  user.get(`${OF_SYSTEM}/organization/:organization`, (c) => {
    const { uid, name } = organizationOf(c);
    return c.json({ uid, name });
  });
  user.get(`${OF_SYSTEM}/organization/:organization/location`, (c) =>
    c.json({ locations: organizationOf(c).locations }),
  );
  user.get(`${OF_SYSTEM}/organization/:organization/location/:location`, (c) => {
    const location = organizationOf(c).locations.find(({ uid }) => uid === c.req.param('location'));
    if (!location) throw notFound('location');
    return c.json(location);
  });

  user.get(`${OF_SYSTEM}/organization/:organization/asset`, (c) => {
    const { page_size, page_number = '1', sort_by = 'name', sort_direction } = c.req.query();
    // A missing page_size becomes NaN, which fails both comparisons and is refused, so the caller
    // has to send one.
    const size = Number(page_size);
    if (!(size > 0 && size <= 100)) throw new Refusal(400, 'INVALID_VALUE', 'A page has up to 100');
    const way = sort_direction?.toUpperCase() === 'DESC' ? -1 : 1;
    // Sorts a copy, so the map keeps its order. Values compare as text, with '10' before '9', and
    // a field that an asset lacks counts as empty.
    const assets = [...organizationOf(c).assets.values()].sort(
      (a, b) => way * String(a[sort_by] ?? '').localeCompare(String(b[sort_by] ?? ''), 'en'),
    );
    // Pages count from 1: page 3 of 50 begins at index 100. A page past the end is empty, but
    // total_count stays whole.
    const start = (Number(page_number) - 1) * size;
    return c.json({
      total_count: assets.length,
      assets: assets
        .slice(start, start + size)
        .map(({ uid, name, mac_address, primary_ip }) => ({ uid, name, mac_address, primary_ip })),
    });
  });
  // Has to come before the route for one asset, which would otherwise take "binding" for a uid.
  user.get(`${OF_SYSTEM}/organization/:organization/asset/binding`, (c) =>
    c.json(boundIn(systemOf(c), organizationOf(c).uid)),
  );
  user.get(`${OF_SYSTEM}/organization/:organization/asset/:asset`, (c) => {
    const uid = c.req.param('asset');
    // Comes before the lookup, so this uid gives 502 whichever organization the path names.
    if (uid === UNREADABLE_ASSET) throw new Refusal(502, 'DOCUMENTATION_SYSTEM_ERROR');
    const asset = organizationOf(c).assets.get(uid);
    if (!asset) throw notFound('asset');
    return c.json(asset);
  });
};
