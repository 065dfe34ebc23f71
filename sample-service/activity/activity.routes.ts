/*
 * Logs what people do through the service, and serves the log of a site together with its notes.
 * The middleware lets a request finish, asks `deedOf` whether it is worth an entry and adds that
 * in the name of `me`. Notes go into the same log and are deleted by their timestamp.
 */
import { isText, refuseNonsense } from '../core/changes';
import { notFound, Refusal } from '../core/refusal';
import { created, done } from '../core/resources';
import type { AddRoutes, OnDevice } from '../core/routes';
import type { Activity } from './activity.records';
import { deedOf } from './deeds';

const LONGEST_NOTE = 500;
const CATEGORIES: Record<string, RegExp> = {
  'remote-connection': /^(click2enter|vpn)/,
};

export const addRoutes: AddRoutes = ({ everyone, site, world: { records, now } }) => {
  everyone.use<'/user-api/*', OnDevice>('/user-api/*', async (c, next) => {
    // Going first lets the status show whether the request was refused, and lets `deedOf` see the
    // records as the request left them.
    await next();
    const deed = c.res.ok && (await deedOf(c, records));
    if (!deed) return;
    const { me, device } = c.var;
    records.activity.add(c.var.site, { ...deed, user: me.display_name, device_id: device?.id });
  });

  site.get('/activity-log/enriched', (c) => {
    const category = c.req.query('category');
    const isWanted = category === undefined ? /^/ : CATEGORIES[category];
    if (!isWanted) throw new Refusal(400, 'UNKNOWN_CATEGORY');
    // An entry without a device is told with `device_id` 0, and spreading that 0 adds no
    // `device_name`. A device that the site no longer has is called `Unknown`.
    const devices = records.devices.of(c.var.site.id);
    // A time may be a number or a text.
    const enriched = ({ device_id = 0, timestamp, ...activity }: Activity) => ({
      ...activity,
      timestamp: activity.type === 'note' ? new Date(timestamp).toISOString() : timestamp,
      device_id,
      ...(device_id && { device_name: devices.get(device_id)?.name ?? 'Unknown' }),
    });
    const entries = records.activity.of(c.var.site).filter(({ type }) => isWanted.test(type));
    return c.json(entries.map(enriched));
  });

  site.post('/activity-log/note', async (c) => {
    const note = await c.req.json<{ description: string; timestamp?: string }>();
    refuseNonsense(note, { description: isText, timestamp: isText });
    const { description } = note;
    // An unreadable time becomes NaN. The check below is written as `!(a < b)` because that
    // refuses NaN too, while `a >= b` would let it pass.
    const timestamp = note.timestamp ? Date.parse(note.timestamp) : now();
    if (!description?.trim() || description.length > LONGEST_NOTE) {
      throw new Refusal(400, 'INVALID_VALUE', 'A note has 1 to 500 characters');
    }
    // The clocks of those who write may be a little ahead.
    if (!(timestamp < now() + 60_000)) throw new Refusal(400, 'INVALID_VALUE', 'Not a past time');
    const user = c.var.me.display_name;
    return created(
      c,
      records.activity.add(c.var.site, { user, type: 'note', description, timestamp }),
    );
  });
  site.delete('/activity-log/note/:note{[0-9]+}', (c) => {
    if (!records.activity.deleteNote(c.var.site, Number(c.req.param('note'))))
      throw notFound('note');
    return done(c);
  });
};
