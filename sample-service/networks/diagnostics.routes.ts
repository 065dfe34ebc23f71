/*
 * Answers for what a site's collector measures: its network, the route to a destination, speed
 * tests, and the history of speed, ping and connection. Live measurements go through measure,
 * which makes the caller wait and lets a site do one at a time. History is not stored here:
 * timesOf works out the regular times, and the timeline gives the value at each. Those times are
 * in seconds, while the timeline and Date take milliseconds, hence the factors of 1000.
 */
import type { Random } from '../core/random';
import { unreachable } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { MINUTE } from '../core/time';
import type { Site } from '../sites/sites.records';
import type { Measure } from '../timeline/measures';
import { SPEED_TEST_EVERY, speedAt } from './speedTests';

/**
 * 43,200 minutes are 30 days.
 */
const MONTH = 43_200 * MINUTE;
const PING: Measure = { name: 'ping', low: 7, high: 38, rhythm: 'EVENING' };
const PING_EVERY = 3600;

/** Where speeds are measured; each site goes to the nearest one. */
const SERVERS = [
  { latitude: 50.11, longitude: 8.68, server: { id: 7, location: { siteName: 'Frankfurt' } } },
  {
    latitude: 45.46,
    longitude: 9.19,
    server: { id: 12, location: { siteName: 'Milan', state: 'MI' } },
  },
  {
    latitude: 39.74,
    longitude: -104.99,
    server: { id: 31, location: { siteName: 'Denver', state: 'CO' } },
  },
];
function serverOf({ location }: Site) {
  // Plain distance in degrees, not over the globe. Missing coordinates count as 0, so a site
  // without a location gets Milan, about 46 degrees away against 51 for Frankfurt.
  const degreesTo = ({ latitude, longitude }: (typeof SERVERS)[number]) =>
    Math.hypot(latitude - (location.latitude ?? 0), longitude - (location.longitude ?? 0));
  // On a tie the earlier server stays.
  return SERVERS.reduce((best, one) => (degreesTo(one) < degreesTo(best) ? one : best)).server;
}

/** What a collector measures on its network. */
export const addRoutes: AddRoutes = ({ site, world: { records, now, random } }) => {
  // The time is that of the end of the test, in milliseconds.
  const speedTest = (site: Site, time: number) => ({
    speedTest: { speed: speedAt(records, site, time) },
    stats: { end: new Date(time).toISOString() },
    timestamp: new Date(time).toISOString(),
  });

  /** The collector takes its time, and has no result for whoever asks for a second test meanwhile. */
  async function measure<Result>(site: Site, takes: number, result: () => Result) {
    // One set for speed tests and route analyses, so either kind keeps the other from starting on
    // the same site.
    const { running } = records.collectorTests;
    if (site.status.value === 'OFFLINE') throw unreachable();
    // No await stands between this test and the add below, so two requests can't both get past it.
    if (running.has(site.id)) return {};
    running.add(site.id);
    await new Promise((resolve) => setTimeout(resolve, takes));
    running.delete(site.id);
    // Called only after the wait, so a speed test carries the time at which it ended.
    return { result: result() };
  }

  site.get('/network/info/latest', (c) =>
    c.json({
      result: {
        internet_access: {
          ip: { address: '203.0.113.24', name: 'host24.access.test' },
          provider: {
            country: 'DE',
            descr: 'Access network',
            inetum: '203.0.113.0 - 203.0.113.255',
            netname: 'ACCESS-TEST',
          },
        },
        local_network: {
          interfaces: [{ name: 'eth0', address: c.var.site.ip_address }],
          servers: {
            dhcp: [gatewayOf(c.var.site.ip_address)],
            dns: [gatewayOf(c.var.site.ip_address)],
            gateway: [gatewayOf(c.var.site.ip_address)],
          },
        },
        stats: null,
      },
    }),
  );

  site.get('/network/mtr', async (c) => {
    const { destination = '', count = '10' } = c.req.query();
    const { site } = c.var;
    // The number of packets also sets the wait: 10 packets at 1000 ms each take 10 seconds, and
    // none at all when the world is calm.
    const sent = Number(count);
    return c.json(
      await measure(site, sent * records.collectorTests.packet, () => ({
        destination,
        mtr: routeTo(destination, site, sent, random(`route from ${site.id} to ${destination}`)),
      })),
    );
  });

  site.get('/network/ndt-server', (c) => c.json({ result: serverOf(c.var.site) }));
  site.get('/network/speed-test', async (c) =>
    c.json(
      await measure(c.var.site, records.collectorTests.speed, () => speedTest(c.var.site, now())),
    ),
  );

  /** Regular times of a period while the site was there to be measured; both ends in seconds. */
  const timesOf = (site: Site, from: number, to: number, every: number): number[] => {
    // A site has no results from before it was created.
    const start = Math.max(from, Date.parse(site.creation_time) / 1000);
    // Times are whole multiples of the period since 1970, whatever the start. With every = 3600,
    // from 4000 to 11000 gives 7200 and 10800.
    const first = Math.ceil(start / every);
    // An end in the future is cut to now, so no result is told ahead of its time.
    const count = Math.floor(Math.min(to, now() / 1000) / every) - first + 1;
    // The count is negative when the period ends before the first regular time; that gives an
    // empty list.
    return Array.from({ length: Math.max(0, count) }, (_, index) => (first + index) * every);
  };
  // A missing end counts as 0, which lies before any site was created, so the series come back
  // empty.
  const periodOf = ({ from = '0', to = '0' }: Record<string, string>) =>
    [Number(from), Number(to)] as const;

  site.get('/network/speed-test/latest', (c) => {
    const { site } = c.var;
    const heard = records.timeline.lastHeardOf(site) / 1000;
    // Looks back one period from when the site was last heard. That stretch holds a regular time
    // unless the site was created too recently.
    const time = timesOf(site, heard - SPEED_TEST_EVERY, heard, SPEED_TEST_EVERY).at(-1);
    // A new site has none yet.
    if (time === undefined) return c.json({ result: null });
    // Takes the figures out so that the server can be put in beside them; stats and timestamp pass
    // through unchanged.
    const { speedTest: figures, ...end } = speedTest(site, time * 1000);
    // The result of a test doesn't name its server; what the service keeps of it does.
    const result = { speedTest: { ...figures, server: serverOf(site) }, ...end };
    return c.json({ result, timestamp: result.timestamp });
  });
  site.get('/history/network/speedtest', (c) => {
    const { site } = c.var;
    // All three series below use the same times, so their points line up.
    const times = timesOf(site, ...periodOf(c.req.query()), SPEED_TEST_EVERY);
    // A test that measured nothing counts 0.
    const series = (name: 'download' | 'upload') => ({
      series: times.map((time) => ({
        time,
        value: speedAt(records, site, time * 1000)?.[name] ?? 0,
      })),
    });
    const { siteName } = serverOf(site).location;
    return c.json({
      speedtest: {
        download: series('download'),
        upload: series('upload'),
        server: { series: times.map((time) => ({ time, value: siteName })) },
      },
    });
  });
  site.get('/history/network/mtr', (c) => {
    const { site } = c.var;
    // toFixed returns text, so Number turns it back; a time without a value counts as 0.
    const series = timesOf(site, ...periodOf(c.req.query()), PING_EVERY).map((time) => ({
      time,
      value: Number((records.timeline.valueOf(site, PING, time * 1000) ?? 0).toFixed(2)),
    }));
    return c.json({ mtr: { ping_average: { series } } });
  });
  site.get('/logs/connection', (c) => {
    const changes = records.timeline.changesOf(c.var.site, now() - MONTH);
    const result = changes.map(({ at, isUp }) => ({
      event: isUp ? 'CONNECTED' : 'DISCONNECTED',
      timestamp: new Date(at).toISOString(),
    }));
    return c.json({ result });
  });
};

/** Some routes lose packets from one hop on; one router on the way never answers. */
function routeTo(destination: string, site: Site, sent: number, random: Random) {
  // The site's gateway comes first and the destination last; null is the router that stays silent,
  // at hop 3.
  const hosts = [
    gatewayOf(site.ip_address),
    '100.64.12.1',
    null,
    'core-2.access.test',
    'peer-7.exchange.test',
    destination,
  ];
  // An index from which packets are lost: 3 means hops 4 to 6. Otherwise it is the length of the
  // list, which no index reaches.
  const lossy = random.chance(0.4) ? random.between(3, 4) : hosts.length;
  let delay = 0;
  return hosts.map((host, index) => {
    // Adds up along the way, so a later hop never has a lower average. It comes before the test
    // for the silent router, whose share counts for the hops behind it.
    delay += random.between(4, 70) / 10;
    if (!host) return { hop: index + 1, host, sent, loss: 100, best: null, avg: null, worst: null };
    const isLossy = index >= lossy;
    // Factors for best, average and worst. A delay of 5 gives 4, 5 and 7, or 5, 15 and 40 on a
    // lossy hop.
    const [best, avg, worst] = (isLossy ? [1, 3, 8] : [0.8, 1, 1.4]).map(
      (times) => Math.round(delay * times * 10) / 10,
    );
    return { hop: index + 1, host, sent, loss: isLossy ? 30 : 0, best, avg, worst };
  });
}

const gatewayOf = (address: string) => address.replace(/\d+$/, '1');
