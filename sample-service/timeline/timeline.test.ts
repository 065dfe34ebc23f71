/*
 * Checks outages and what follows from them at two levels: a bare `Timeline` over a network of
 * four places, and whole sample services asked through their records, routes and GraphQL. Where
 * exact results are expected, `isCalm` is set and the outages come from `takeDown`; the other
 * tests leave it out and compare answers with each other. The clock is handed in as a function, so
 * a test can hold it at `START` or move it by assigning a variable.
 */
import { expect, it, test } from 'vitest';
import { askAs } from '../core/askAs';
import { deviceAt } from '../devices/deviceIds';
import { createSampleService } from '../service';
import type { Place } from './Outages';
import { Timeline, type Watched } from './Timeline';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;
const START = Date.parse('2026-05-10T12:00:00Z');

/**
 * The services created with a single site have it under this id too, so `things` and `device()`
 * fit them as well as the bare timeline.
 */
const SITE = 107_001;
const place = (host?: number, isGateway = false): Place => ({ habits: [], host, isGateway });
/**
 * The position here is the index that `device()` turns into an id, so the order must match
 * `things`: 0 and 3 are gateways, and the camera at 2 names the hub at 1 as its host.
 */
const NETWORK = [place(undefined, true), place(), place(1), place(undefined, true)];
const device = (index: number): Watched => ({ id: deviceAt(SITE, index), agent_id: SITE });
const things = {
  site: { id: SITE } as Watched,
  gateway: device(0),
  hub: device(1),
  camera: device(2),
  backup: device(3),
};
type Name = keyof typeof things;

/** Outages by the minutes after the start; in what is seen, a minus stands before "went away". */
test.each<[string, { [name in Name]?: [number, number?] }, Name, number[]]>([
  ['an outage', { camera: [10, 20] }, 'camera', [-10, 20]],
  ['one that goes on', { camera: [10] }, 'camera', [-10]],
  ['a switch that takes along what hangs on it', { hub: [10, 20] }, 'camera', [-10, 20]],
  ['two at a time', { camera: [5, 15], hub: [10, 20] }, 'camera', [-5, 20]],
  ['a site that tells nothing', { site: [10, 20], camera: [12, 30] }, 'camera', [-20, 30]],
  ['what was over by then', { site: [10, 20], camera: [12, 18] }, 'camera', []],
  ['a gateway with another one beside it', { gateway: [10, 20] }, 'site', []],
  ['a site without any', { gateway: [10, 20], backup: [15, 30] }, 'site', [-15, 20]],
  ['the gateway that was the reason', { gateway: [10, 20], backup: [5] }, 'gateway', [-10, 20]],
])('%s', (_what, outages, name, expected) => {
  const plot = { seed: 1, start: START, isCalm: true };
  const timeline = new Timeline(plot, Date.now, () => NETWORK);
  const minutes = (time: number) => START + time * MINUTE;
  for (const [away, [from, to]] of Object.entries(outages)) {
    // With only one number the span gets no `to`, and the outage goes on without end. A 0 would be
    // left out in the same way.
    const span = { from: minutes(from), ...(to && { to: minutes(to) }) };
    timeline.takeDown(things[away as Name], span);
  }
  // `changesOf` gives the latest first, so the list is turned round to read in the order of time.
  const changes = timeline.changesOf(things[name], START, minutes(60)).reverse();
  const seen = changes.map(({ at, isUp }) => ((at - START) / MINUTE) * (isUp ? 1 : -1));
  expect(seen).toEqual(expected);
  for (const { at, isUp } of changes) {
    // The condition a minute after a change must agree with the history and name that change as
    // its beginning. This needs changes that lie more than a minute apart, as they do in the cases
    // above.
    expect(timeline.conditionOf(things[name], at + MINUTE)).toMatchObject({ isUp, since: at });
  }
});

it('has heard of what was silent ever since when it was found', () => {
  const plot = { seed: 1, start: START, isCalm: true };
  const timeline = new Timeline(
    plot,
    () => START + DAY,
    () => NETWORK,
  );
  const found = { creation_time: new Date(START).toISOString() };
  // The silence begins a day before the site was created and has no end. The answer is the moment
  // of creation, for the site and for a device on it, and neither the start of the outage nor the
  // present.
  timeline.takeDown(things.site, { from: START - DAY });
  expect(timeline.lastHeardOf({ ...things.site, ...found })).toBe(START);
  expect(timeline.lastHeardOf({ ...things.camera, ...found })).toBe(START);
});

it('tells one story in lists, counters and histories, whatever moment is asked for', () => {
  // Both services read this one variable through their clock, so they stay at the same moment when
  // it is moved.
  let now = START;
  const create = () => createSampleService({ sites: 30, now: () => now }).records;
  // On the second service nobody ever looks at the devices themselves.
  const [{ devices, timeline }, { sites }] = [create(), create()];
  // The clock goes back twice and then far ahead, so that an answer which depends on earlier
  // questions would show.
  for (const day of [9, 2.5, 0, 40]) {
    now = START + day * DAY;
    for (const { id, counters } of sites.values()) {
      const all = [...devices.of(id).values()];
      const online = all.filter(({ status }) => status === 'ONLINE');
      // The statuses come from the first service and the counter from the second, so they agree
      // only if both work out the same outages independently.
      expect(online).toHaveLength(counters.devices_online);
      for (const { status, last_status_change, first_seen_on, ...device } of all) {
        const since = Date.parse(last_status_change);
        // Looking nine days further back than the last change leaves room for the one before it.
        // If there is no change at all, the device must have been in its condition since it was
        // first seen.
        const [latest, before] = timeline.changesOf({ ...device, first_seen_on }, since - 9 * DAY);
        if (latest) expect(latest).toEqual({ at: since, isUp: status === 'ONLINE' });
        else expect(last_status_change).toBe(first_seen_on);
        // Two neighbouring changes must go in opposite directions; two in a row that both say "up"
        // would fail here.
        if (before) expect(before.isUp).toBe(!latest?.isUp);
      }
    }
  }
});

it('knows nothing of a device while its site was away', async () => {
  const service = createSampleService({ sites: 1, devices: 20, now: () => START, isCalm: true });
  const { devices, timeline, variables } = service.records;
  const hours = (count: number) => START - count * 60 * MINUTE;
  const { id, agent_id } = device(1);
  const watched = devices.of(SITE).get(id);
  if (!watched) throw new Error('The site has no such device');
  // Two absences of the site: one that is over, from 5.5 to 2.5 hours ago, and one from half an
  // hour ago that still goes on.
  timeline.takeDown(things.site, { from: hours(5.5), to: hours(2.5) });
  timeline.takeDown(things.site, { from: hours(0.5) });

  const owner = await askAs(service, 'owner');
  const period = `from=${hours(8) / 1000}&to=${START / 1000}`;
  const path = `71001/agent/${agent_id}`;
  const { body: delays } = await owner(`${path}/device/${id}/history/rtd?${period}`);
  const measured = delays.map(({ timestamp }: { timestamp: string }) => Date.parse(timestamp));
  // Of the hourly measurements, those 3, 4 and 5 hours ago fall into the first absence and the one
  // at `START` into the second, which leaves these five, the latest first.
  expect(measured).toEqual([1, 2, 6, 7, 8].map(hours));
  const [variable] = variables.get(watched);
  // An hour ago the site was there and the variable had a value; four hours ago and now it has
  // none.
  expect([1, 4, 0].map((count) => variable?.valueAt(hours(count)) === null)).toEqual([
    ...[false, true, true],
  ]);
  // Reading from the device right now has to fail as well, since the second absence is still going
  // on.
  expect((await owner(`${path}/device/${id}/oid/1.3.6.1.2.1.1.3.0`)).status).toBe(504);

  const { body: events } = await owner(`${path}/history/network/event?type=agent&${period}`);
  // The latest comes first: the absence that goes on has two events, and the one that is over has
  // a third for the return.
  expect(events.map(({ event }: { event: string }) => event)).toEqual([
    ...['DOWN', 'CONNECTION_LOST', 'UP', 'DOWN', 'CONNECTION_LOST'],
  ]);
});

it('counts the uptime of a device while its site was watched', async () => {
  const service = createSampleService({ sites: 1, now: () => START, isCalm: true });
  const { timeline } = service.records;
  const hours = (from: number, to: number) => ({
    from: START - from * 60 * MINUTE,
    to: START - to * 60 * MINUTE,
  });
  timeline.takeDown(things.site, hours(24, 12));
  // The site is away for 12 of 24 hours, hence 50. The device is away for 3 of the 12 hours that
  // remain, hence 75 and not 87.5.
  timeline.takeDown(device(0), hours(6, 3));
  const query = `{ devices(filters: { device_ids: [${device(0).id}] }) {
    data { statistics { uptime { uptime24h { agent device } } } }
  } }`;
  const { body } = await (await askAs(service, 'owner'))('71001/graphql', { body: { query } });
  const { uptime24h } = body.data.devices.data[0].statistics.uptime;
  expect(uptime24h).toEqual({ agent: 50, device: 75 });
});

it('has news every few minutes', () => {
  let now = START;
  const { sites } = createSampleService({ now: () => now }).records;
  const conditions = () => [...sites.values()].map(({ health_status }) => health_status).join();
  const seen = Array.from({ length: 24 }, (_, turn) => {
    now = START + turn * 5 * MINUTE;
    return conditions();
  });
  // The 24 looks lie five minutes apart, and a change on one site is enough to make a new picture,
  // as the conditions of all sites are joined into one string.
  expect(new Set(seen).size).toBeGreaterThan(12);
});
