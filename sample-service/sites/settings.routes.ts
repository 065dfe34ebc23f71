import { merge } from '../core/merge';
import { notFound, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { SiteSettings } from './sites.records';

/** What can be set, by the last part of its path, with the fields of its body. */
const SETTINGS: Readonly<Record<string, readonly (keyof SiteSettings)[]>> = {
  'alert-level': ['alert_level', 'wake_up_timestamp'],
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

export const addRoutes: AddRoutes = ({ site }) => {
  site.get('/settings', (c) => c.json(c.var.site.settings));

  // A second name for how often sensors are read.
  site.put('/settings/sensor-hourly-frequency', async (c) => {
    const body = await c.req.json<{ sensor_hourly_frequency: number }>();
    refuseOtherFields(body, ['sensor_hourly_frequency']);
    c.var.site.settings.vigils_hourly_frequency = body.sensor_hourly_frequency;
    return done(c);
  });

  site.put('/settings/:key', async (c) => {
    const known = SETTINGS[c.req.param('key')];
    if (!known) throw notFound('setting');
    const body = await c.req.json<object>();
    refuseOtherFields(body, known);
    merge(c.var.site.settings, body);
    return done(c);
  });
};
