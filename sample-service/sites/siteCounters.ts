import type { World } from '../core/records';
import type { SiteCounters } from './sites.records';

export function siteCounters(world: World, siteId: number, hasOpenPorts: boolean): SiteCounters {
  const count = () => world.records.devices.count(siteId);
  return {
    get devices() {
      return count().all;
    },
    get devices_online() {
      return count().online;
    },
    get important_devices() {
      return count().important;
    },
    get important_devices_offline() {
      return count().importantOffline;
    },
    /** Only a site that somebody looks into has its sensors counted. */
    get usage() {
      const usage = { sensor: 0, snmp: 0, tcp: 0, custom_driver: 0 };
      for (const { counters } of world.records.devices.of(siteId).values()) {
        usage.sensor += counters.usage.sensor;
        usage.snmp += counters.usage.snmp;
        usage.tcp += counters.usage.tcp;
        usage.custom_driver += counters.usage.custom_driver;
      }
      return usage;
    },
    security_issues: {
      tcp_open_port: hasOpenPorts ? 2 : 0,
      upnp_port_forwarding: hasOpenPorts ? 1 : 0,
      get total() {
        return this.tcp_open_port + this.upnp_port_forwarding;
      },
    },
  };
}
