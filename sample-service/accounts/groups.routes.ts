/*
 * Serves the groups of an account and their pictures, and sorts the devices of a site into these
 * groups. Groups are kept by account, but membership by site, as a map from device to group. The
 * routes of a site therefore look up the group in the account and the device in the site before
 * they change anything.
 */
import { notFound, Refusal } from '../core/refusal';
import { addCollection, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

const PICTURE = /^data:image\/jpeg;base64,([\w+/]+=*)$/;

export const addRoutes: AddRoutes = ({ user, site, world: { records } }) => {
  const { groups, groupMembers, groupPictures } = records;
  // The one collection that is told by id, not as a list.
  user.get('/group', (c) => c.json(Object.fromEntries(groups.get(c.var.user.id))));
  addCollection(user, '/group', (c) => groups.get(c.var.user.id));

  user.get('/group/:group/picture', (c) => {
    const picture = groupPictures.get(Number(c.req.param('group')));
    if (!picture) throw notFound('picture');
    return c.text(picture);
  });
  user.put('/group/:group/picture', async (c) => {
    const group = groups.get(c.var.user.id).get(Number(c.req.param('group')));
    if (!group) throw notFound('group');
    // The body is a data URL sent as text. Only its base64 part is kept, and without a match
    // `data` is undefined.
    const [, data] = PICTURE.exec(await c.req.text()) ?? [];
    if (!data || c.req.header('Content-Type') !== 'image/jpeg') {
      throw new Refusal(400, 'NO_PICTURE', 'This is no JPEG picture');
    }
    groupPictures.set(group.id, data);
    return done(c);
  });

  site.get('/group', (c) => {
    const members = [...groupMembers.get(c.var.site.id)];
    const ids = new Set(members.map(([, group]) => group));
    const devicesOf = (id: number) =>
      members.flatMap(([device, group]) => (group === id ? { id: device } : []));
    return c.json(Object.fromEntries([...ids].map((id) => [id, devicesOf(id)])));
  });
  site.on(['POST', 'DELETE'], '/group/:group/device/:device', (c) => {
    const members = groupMembers.get(c.var.site.id);
    const group = Number(c.req.param('group'));
    const device = Number(c.req.param('device'));
    if (!groups.get(c.var.user.id).has(group)) throw notFound('group');
    if (!records.devices.of(c.var.site.id).has(device)) throw notFound('device');
    // With one entry for each device, adding also takes it out of its former group. Removing it
    // from a group that it isn't in changes nothing.
    if (c.req.method === 'POST') members.set(device, group);
    else if (members.get(device) === group) members.delete(device);
    return done(c);
  });
};
