/*
 * Registers sites and answers for them: record, status, echo, features, capabilities and sensor
 * counts. Routes on site find theirs ready in c.var.site, while those on user start from the
 * account, and the feature list gathers its sites through sitesOf. Apart from registering, only
 * the time zone route changes anything, directly on the site.
 */
import { readEach } from '../core/eachRecord';
import { unreachable } from '../core/refusal';
import { created, done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { sitesOf } from '../sharing/sitesOf';
import { sensorLimitOf } from './limitSensors';
import { registerSite } from './registerSite';
import { siteRecord } from './siteRecord';

/** A site: its record, whether its collector answers, and what it can do. */
export const addRoutes: AddRoutes = ({ user, site, world }) => {
  user.post('/agent', async (c) => {
    const { id } = registerSite(world, c.var.user, await c.req.json());
    return created(c, id);
  });

  site.get('/', (c) => c.json(siteRecord(c.var.site)));

  site.get('/status', (c) => {
    const { status, version, important_devices_offline } = c.var.site;
    const { last_change } = status;
    // The value is kept in capitals but goes out in lower case: OFFLINE becomes "offline".
    return c.json({
      status: status.value.toLowerCase(),
      last_change,
      version,
      important_devices_offline,
    });
  });

  site.get('/echo', (c) => {
    // An offline collector can't echo anything, so the request fails; otherwise the text comes
    // back as it was sent.
    if (c.var.site.status.value === 'OFFLINE') {
      throw unreachable();
    }
    return c.json({ result: c.req.query('text') });
  });

  site.put('/timezone', async (c) => {
    c.var.site.timezone = await c.req.json<string>();
    return done(c);
  });

  site.get('/feature', (c) => c.json(c.var.site.feature.limit));
  user.get('/agent/feature', (c) => {
    const sites = sitesOf(world.records, c.var.user);
    return c.json(Object.fromEntries(sites.map(({ id, feature }) => [id, feature.limit])));
  });

  site.get('/capability', (c) => c.json(c.var.site.capabilities));

  site.get('/vigil-count', (c) => {
    // Taken out once, because usage is a getter that adds up all devices of the site on every
    // read.
    const { usage } = c.var.site.counters;
    const devices = [...world.records.devices.of(c.var.site.id).values()];
    return c.json({
      value: usage.sensor,
      limit: sensorLimitOf(c.var.site),
      tcp_sensor_count: usage.tcp,
      snmp_sensor_count: usage.snmp,
      devices: Object.fromEntries(
        readEach(devices, ({ id, counters: { usage } }) => [
          [id, { tcp_count: usage.tcp, snmp_count: usage.snmp }],
        ]),
      ),
    });
  });
};
