import { unreachable } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import type { Site } from '../sites/sites.records';
import type { Measure } from '../timeline/measures';

const MINUTE = 60_000;
const MONTH = 43_200 * MINUTE;
/** The line gets slower in the evening. */
const USE_BY_OTHERS: Measure = { name: 'line', low: 0.05, high: 0.7, rhythm: 'EVENING' };

/** What a collector measures on its network, and what outside services tell of it. */
export const addRoutes: AddRoutes = ({ site, everyone, world: { records, now, random } }) => {
  /** Null while the site was offline. */
  const speedAt = (site: Site, time: number) => {
    const use = records.timeline.valueOf(site, USE_BY_OTHERS, time);
    return use && { download: Math.round(250e6 * (1 - use)), upload: Math.round(40e6 * (1 - use)) };
  };
  const speedTest = (site: Site, time: number) => ({
    speedTest: {
      speed: speedAt(site, time),
      server: { id: 7, name: 'Frankfurt', country: 'Germany' },
    },
    timestamp: new Date(time).toISOString(),
  });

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

  site.get('/network/mtr', (c) => {
    const { destination = '', count = '10' } = c.req.query();
    const noise = random(`route from ${c.var.site.id} to ${destination}`);
    const hosts = [gatewayOf(c.var.site.ip_address), '203.0.113.1', '198.51.100.9', destination];
    const hops = hosts.map((host, index) => {
      const avg = 1 + index * 6 + noise.between(0, 30) / 10;
      return { host, loss: 0, sent: Number(count), best: avg * 0.8, avg, worst: avg * 1.7 };
    });
    return c.json({ result: { destination, hops } });
  });

  site.get('/network/ndt-server', (c) =>
    c.json({ result: { id: 7, name: 'Frankfurt', country: 'Germany' } }),
  );
  site.get('/network/speed-test', (c) => {
    if (c.var.site.status.value === 'OFFLINE') throw unreachable();
    return c.json({ result: speedTest(c.var.site, now()) });
  });
  site.get('/network/speed-test/latest', (c) => {
    const last = records.timeline.lastHeardOf(c.var.site);
    const time = last - (last % (30 * MINUTE));
    const result = speedTest(c.var.site, time);
    return c.json({ result, timestamp: result.timestamp });
  });

  site.get('/history/network/speedtest', (c) => {
    const { from = '0', to = '0' } = c.req.query();
    const step = 6 * 3600;
    const times = Array.from(
      { length: Math.max(0, Math.min(2000, Math.ceil((Number(to) - Number(from)) / step))) },
      (_, index) => Number(from) + index * step,
    );
    const series = <Value>(read: (speeds: { download: number; upload: number }) => Value) => ({
      series: times.flatMap((time) => {
        const speeds = speedAt(c.var.site, time * 1000);
        return speeds ? { time, value: read(speeds) } : [];
      }),
    });
    return c.json({
      speedtest: {
        download: series(({ download }) => download),
        upload: series(({ upload }) => upload),
        server: series(() => 'Frankfurt'),
      },
    });
  });
  site.get('/history/network/mtr', (c) => c.json({ result: [] }));
  site.get('/logs/connection', (c) => {
    const changes = records.timeline.changesOf(c.var.site, now() - MONTH);
    const result = changes.map(({ at, isUp }) => ({
      event: isUp ? 'CONNECTED' : 'DISCONNECTED',
      timestamp: new Date(at).toISOString(),
    }));
    return c.json({ result });
  });

  everyone.get('/public-ip', (c) => c.text('203.0.113.24\n'));
  everyone.get('/dtools/Subscribe/Projects', (c) => {
    if (c.req.header('X-DTSI-ApiKey') !== 'sample') return c.json({ Message: 'Unknown key' }, 401);
    const projects = [
      { Id: 'p-1', Name: 'Lake house', Client: 'Ida Brandt' },
      { Id: 'p-2', Name: 'Harbour office', Client: 'Marc Delaunay' },
    ];
    const { id } = c.req.query();
    return c.json(id ? (projects.find((one) => one.Id === id) ?? {}) : { Projects: projects });
  });
};

const gatewayOf = (address: string) => address.replace(/\d+$/, '1');
