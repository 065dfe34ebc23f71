/*
 * Runs the sample service on a clock that the test moves itself and gathers whatever doesn't fit
 * together as text. First it steps through the minutes, holding the lists against their own
 * counters and against what the minute before showed. Then, with the clock left at the last
 * minute, it asks the owner's routes for history, delays and speed tests and compares them with
 * the lists. The walk has to come first, as the changes it collects are what the history is
 * searched for.
 */
import { expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';
import { isUsable } from '../sites/siteAccess';

const MINUTE = 60_000;
const START = Date.parse('2026-05-10T12:00:00Z');
const MINUTES = 10;
/** In seconds. */
const MONTH = 30 * 24 * 3600;

interface Shown {
  status: string;
  since: string;
}
interface Change {
  event: string;
  timestamp: string;
  device_id: number | null;
}
type Delays = Record<string, { timestamp: string; latest_median: number | null }>;
interface SpeedTests {
  speedtest: { download: { series: { time: number; value: number }[] } };
}

it('300 sites and their devices tell one story for ten minutes', async () => {
  let time = START;
  const service = createSampleService({ now: () => time });
  const owner = await askAs(service, 'owner');
  const { sites, devices } = service.records;
  const contradictions: string[] = [];
  const check = (isSound: boolean, ...what: unknown[]) => {
    if (!isSound) contradictions.push(what.join(' '));
  };

  /** What the lists show, looked at every minute, with each change that was seen. */
  const shown = new Map<number, Shown>();
  const changed: string[] = [];
  let count = 0;
  const look = (id: number, status: string, since: string) => {
    const before = shown.get(id);
    // A change may only appear in the minute after it happened. At 12:03 a since of 12:02:30 is
    // new, but one of 12:01:50 should have been shown at 12:02 already.
    const isNew = Date.parse(since) > time - MINUTE;
    check(Date.parse(since) <= time, id, 'changes in the future');
    if (before) check(isNew || before.since === since, id, 'was', before.since, 'is', since);
    // The first look only fills the map. Of several changes between two looks the last alone is
    // seen, so this gathers no more than one per thing and minute.
    if (before && before.since !== since) changed.push(`${id} ${since}`);
    shown.set(id, { status, since });
  };
  for (let minute = 0; minute <= MINUTES; minute++) {
    time = START + minute * MINUTE;
    // Begun anew each minute, so the number expected after the loop is that of the last look.
    count = 0;
    for (const site of sites.values()) {
      const isOffline = site.status.value === 'OFFLINE';
      const all = [...devices.of(site.id).values()];
      count += all.length;
      const online = all.filter(({ status }) => status === 'ONLINE').length;
      check(online === site.counters.devices_online, site.id, 'counts', online, 'online devices');
      check(all.length === site.counters.devices, site.id, 'counts', all.length, 'devices');
      look(site.id, site.status.value, site.status.last_change);
      for (const { id, status, last_status_change, first_seen_on } of all) {
        look(id, status, last_status_change);
        check(last_status_change >= first_seen_on, id, 'changed before it was seen');
        // Nothing is heard of devices behind an offline site, so none may show a later change than
        // the site's own. The same moment is fine.
        const isKnown = !isOffline || last_status_change <= site.status.last_change;
        check(isKnown, id, 'changed while its site was away');
      }
    }
  }
  // Without enough devices and changes the checks would pass by having nothing to look at.
  expect(count).toBeGreaterThan(4500);
  expect(changed.length).toBeGreaterThan(20);

  const period = `from=${START / 1000}&to=${time / 1000}`;
  for (const site of sites.values()) {
    if (!isUsable(site) || site.access_right.target_user_id !== 71_001) continue;
    const path = `71001/agent/${site.id}`;
    const { body: history } = await owner(`${path}/history/network/event?${period}`);
    const { body: delays }: { body: Delays } = await owner(`${path}/device/rtd`);
    // The site's own events come with a null device_id; its id stands in, so that the keys look
    // like those in changed.
    const told = new Set(
      (history as Change[]).map(
        ({ device_id, timestamp }) => `${device_id ?? site.id} ${timestamp}`,
      ),
    );
    const own = new Set([site.id, ...devices.of(site.id).keys()]);
    for (const change of changed) {
      const isOwn = own.has(Number(change.split(' ')[0]));
      check(!isOwn || told.has(change), change, 'is missing in the history');
    }
    for (const { id, status, last_status_change } of devices.of(site.id).values()) {
      const delay = delays[id];
      if (!delay) continue;
      check(delay.timestamp <= new Date(time).toISOString(), id, 'was measured in the future');
      const isMeasured = delay.latest_median !== null;
      // A device that is away now may still show a value, if it was measured before it went.
      const wasUp = status === 'ONLINE' || delay.timestamp < last_status_change;
      check(!isMeasured || wasUp, id, 'answered while it was away');
      // A device back at 12:08 and last measured at 12:05 may be online without a value.
      const isSettled = last_status_change <= delay.timestamp;
      check(status !== 'ONLINE' || isMeasured || !isSettled, id, 'is online and never answers');
    }
    const { body: latest } = await owner(`${path}/network/speed-test/latest`);
    const { body: tests }: { body: SpeedTests } = await owner(
      `${path}/history/network/speedtest?from=${START / 1000 - MONTH}&to=${time / 1000}`,
    );
    // The series counts in seconds, the latest test has a written timestamp. A test that isn't
    // found counts as 0, like a latest one without a result.
    const last = tests.speedtest.download.series.find(
      (test) => test.time * 1000 === Date.parse(latest.timestamp),
    );
    const speed = latest.result?.speedTest.speed?.download ?? 0;
    check((last?.value ?? 0) === speed, site.id, 'had its last speed test', latest.timestamp);
  }
  // Compared as a whole, so a failure lists every contradiction at once.
  expect(contradictions).toEqual([]);
});
