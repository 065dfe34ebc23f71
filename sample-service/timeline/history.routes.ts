/*
 * Tells the network events of a device, a group or a whole site, put together from the timeline's
 * outages and the events that other parts report. Periods come in seconds, are turned into
 * milliseconds and end at the present at the latest. A beginning of 0 means that none was given:
 * the device and site routes then cut their answers to MOST, and the group and site routes look
 * back one MONTH.
 */
import type { Context } from 'hono';
import { readEach } from '../core/eachRecord';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { discoveriesOf } from '../security/discoveries';
import { eventAt, type NetworkEvent, networkEvents, SITE_PATIENCE } from './addressEvents';
import type { Watched } from './Timeline';

/** Events of an answer that nobody gave a beginning. */
const MOST = 200;
const MONTH = 30 * 86_400_000;

/** When a site and its devices came and went, the latest first. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const { records, now, start } = world;
  const { timeline } = records;
  /** Both ends are asked for in seconds. */
  const periodOf = (c: Context) => ({
    from: Number(c.req.query('from') ?? 0) * 1000,
    to: Math.min(Number(c.req.query('to') ?? Number.POSITIVE_INFINITY) * 1000, now()),
  });

  const ofDevice = (thing: Device, from: number, to: number) => {
    // The timeline's changes already keep to the period; the other events are told for all time
    // and have to be cut to it.
    const isAsked = ({ timestamp }: NetworkEvent) =>
      Date.parse(timestamp) >= from && Date.parse(timestamp) <= to;
    const changes = timeline.changesOf(thing, from, to);
    return [
      ...changes.map(({ at, isUp }) => eventAt(isUp ? 'UP' : 'DOWN', at)),
      ...[
        ...networkEvents(timeline, thing, start),
        ...records.configurations.eventsOf(thing).map(({ event, at }) => eventAt(event, at)),
      ].filter(isAsked),
    ].sort(latestFirst);
  };

  // Outages come whole, so their ends may lie outside the period. The filter must stay ahead of
  // eventAt: an outage without an end has its UP at Infinity, which can't be written as a date.
  const ofSite = (thing: Watched, from: number, to: number) =>
    timeline
      .outagesOf(thing, from, to)
      .flatMap((outage) => {
        // Away from 12:00 to 12:04 gives CONNECTION_LOST and CONNECTION_RECOVERED; until 12:20 it
        // gives CONNECTION_LOST, DOWN at 12:05 and UP at 12:20. Exactly five minutes still count
        // as short.
        const isLong = outage.to - outage.from > SITE_PATIENCE;
        return [
          { event: 'CONNECTION_LOST', at: outage.from },
          ...(isLong ? [{ event: 'DOWN', at: outage.from + SITE_PATIENCE }] : []),
          { event: isLong ? 'UP' : 'CONNECTION_RECOVERED', at: outage.to },
        ];
      })
      .filter(({ at }) => at >= from && at <= to)
      .map(({ event, at }) => eventAt(event, at));

  device.get('/history/network/event', (c) => {
    const { first_seen_on } = c.var.device;
    const { from, to } = periodOf(c);
    const created = Date.parse(first_seen_on);
    const events = ofDevice(c.var.device, from, to);
    if (created >= from) events.push(eventAt('CREATED', created));
    // CREATED was added at the end, so it is the first to go when the list is cut.
    return c.json(from ? events : events.slice(0, MOST));
  });

  /** The devices of one group, where the editions have groups. */
  site.get('/group/:group/history/network/event', (c) => {
    const { from, to } = periodOf(c);
    const group = Number(c.req.param('group'));
    const members = records.groupMembers.get(c.var.site.id);
    const events = [...records.devices.of(c.var.site.id).values()]
      .filter(({ id }) => members.get(id) === group)
      .flatMap((one) =>
        ofDevice(one, from || to - MONTH, to).map((change) => ({ ...change, device_id: one.id })),
      );
    // Cut to MOST even when a beginning was given.
    return c.json(events.sort(latestFirst).slice(0, MOST));
  });

  site.get('/history/network/event', (c) => {
    const { from, to } = periodOf(c);
    const { type, event, device_id } = c.req.query();
    const since = from || to - MONTH;
    const isAboutSite = type === 'agent';
    // With type=agent only the site's own events are left. Asking for a device_id drops those, as
    // theirs is null.
    const devices = isAboutSite ? [] : [...records.devices.of(c.var.site.id).values()];
    const joined = isAboutSite ? [] : discoveriesOf(world, c.var.site.id, since, to);
    const events = [
      ...joined.map(({ at, device_id }) => ({ ...eventAt('CREATED', at), device_id })),
      ...ofSite(c.var.site, since, to).map((one) => ({ ...one, device_id: null })),
      ...readEach(devices, (one) =>
        ofDevice(one, since, to).map((change) => ({ ...change, device_id: one.id })),
      ),
    ]
      .filter((one) => !event || one.event === event)
      .filter((one) => !device_id || one.device_id === Number(device_id))
      .sort(latestFirst);
    return c.json(from ? events : events.slice(0, MOST));
  });
};

/**
 * Timestamps from toISOString are in one format, so their order as text is their order in time.
 */
const latestFirst = (a: { timestamp: string }, b: { timestamp: string }) =>
  a.timestamp < b.timestamp ? 1 : -1;
