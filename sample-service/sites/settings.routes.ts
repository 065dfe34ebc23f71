/*
 * Reads and changes the settings of a site. Plain settings share the last route, where SETTINGS
 * says which fields a path accepts; the alert level and the second name for the sensor frequency
 * have rules of their own and so their own routes. All of them write to the settings object of the
 * site in place.
 */
import { isWhole, refuseNonsense } from '../core/changes';
import { merge } from '../core/merge';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { setAlertLevel } from './alertLevel';
import type { SiteSettings } from './sites.records';

/** What can be set, by the last part of its path, with the fields of its body. */
const SETTINGS: Readonly<Record<string, readonly (keyof SiteSettings)[]>> = {
  'auto-speed-test': ['auto_speed_test'],
  'big-networks-alert': ['big_networks_alert'],
  'broadcast-discovery': ['broadcast_discovery'],
  'dhcp-device-discovery': ['dhcp_device_discovery'],
  'http-local-interface': ['http_local_interface'],
  'rtd-scan': ['rtd_scan'],
  'speed-test-suite': ['speed_test_suite'],
  'speed-test-threshold': ['speed_test_threshold'],
  'upnp-igd-scanner': ['upnp_igd_scanner'],
  'vigils-hourly-frequency': ['vigils_hourly_frequency'],
};

/**
 * Hono tries routes in the order they were added, so "/settings/:key" has to stay last: placed
 * earlier, it would answer "alert-level" with not found.
 */
export const addRoutes: AddRoutes = ({ site, world }) => {
  site.get('/settings', (c) => c.json(c.var.site.settings));

  // A second name for how often sensors are read.
  site.put('/settings/sensor-hourly-frequency', async (c) => {
    const body = await c.req.json<{ sensor_hourly_frequency: number }>();
    refuseNonsense(body, { sensor_hourly_frequency: isWhole(1, 60) });
    c.var.site.settings.vigils_hourly_frequency = body.sensor_hourly_frequency;
    return done(c);
  });

  site.put('/settings/alert-level', async (c) => {
    const body = await c.req.json<Partial<SiteSettings>>();
    refuseOtherFields(body, ['alert_level', 'wake_up_timestamp']);
    const { alert_level, wake_up_timestamp = null } = body;
    if (alert_level !== 'ALL' && alert_level !== 'NONE') {
      throw new Refusal(400, 'INVALID_ALERT_LEVEL', 'Alerts are on (ALL) or off (NONE)');
    }
    // Within this handler the name hides the imported isWhole and is a plain boolean.
    const isWhole = wake_up_timestamp === null || Number.isInteger(wake_up_timestamp);
    // An end of the snooze makes sense only with alerts off, so ALL with a time is refused. ALL
    // with 0 passes, as 0 counts as no time and becomes null below.
    if (!isWhole || (alert_level === 'ALL' && wake_up_timestamp)) {
      throw new Refusal(400, 'INVALID_WAKE_UP', 'A snooze ends at a whole second');
    }
    setAlertLevel(c.var.site.settings, alert_level, wake_up_timestamp || null, world.now);
    return done(c);
  });

  site.put('/settings/:key', async (c) => {
    const known = SETTINGS[c.req.param('key')];
    if (!known) throw notFound('setting');
    const body = await c.req.json<object>();
    // Has to come before the merge, or a body could change settings that belong to another path.
    refuseOtherFields(body, known);
    merge(c.var.site.settings, body);
    return done(c);
  });
};
