/*
 * Builds the counters of a site as getters, so that each read reflects the records at that moment
 * and nothing has to be updated when devices or issues change. Device counts are asked from the
 * device records, usage is added up here, and security issues are counted by openIssues, with
 * fixed numbers in their place until the site has issues on record.
 */
import { readEach } from '../core/eachRecord';
import type { World } from '../core/records';
import { type SecurityIssue, USUAL_FINDINGS } from '../security/securityIssues.records';
import type { SiteCounters } from './sites.records';

export function siteCounters(world: World, siteId: number, hasOpenPorts: boolean): SiteCounters {
  const { devices } = world.records;
  return {
    get devices() {
      return devices.countAll(siteId);
    },
    get devices_online() {
      return devices.countOnline(siteId);
    },
    get important_devices() {
      return devices.countImportant(siteId);
    },
    get important_devices_offline() {
      return devices.countImportantOffline(siteId);
    },
    /** Only a site that somebody looks into has its sensors counted. */
    get usage() {
      // Starts from zeros, so a site without devices has a full set of counters; devices with 2
      // and 3 TCP sensors give a tcp of 5.
      const usage = { sensor: 0, snmp: 0, tcp: 0, custom_driver: 0 };
      const all = readEach(world.records.devices.of(siteId).values(), (one) => one.counters.usage);
      for (const own of all) {
        usage.sensor += own.sensor;
        usage.snmp += own.snmp;
        usage.tcp += own.tcp;
        usage.custom_driver += own.custom_driver;
      }
      return usage;
    },
    security_issues: {
      // The fallback must hang on undefined and not on 0: a site whose issues are all settled
      // shows 0, not 2.
      get tcp_open_port() {
        return openIssues(world, siteId, 'TCP_OPEN_PORT') ?? (hasOpenPorts ? 2 : 0);
      },
      get upnp_port_forwarding() {
        return openIssues(world, siteId, 'UPNP_IGD_FORWARD') ?? (hasOpenPorts ? 1 : 0);
      },
      // Without a type, open issues of every kind count.
      get total() {
        return openIssues(world, siteId) ?? (hasOpenPorts ? USUAL_FINDINGS : 0);
      },
    },
  };
}

/** Nothing while nobody has looked into the site: thousands of sites are counted at once. */
function openIssues(
  { records }: World,
  siteId: number,
  type?: SecurityIssue['type'],
): number | undefined {
  if (!records.securityIssues.has(siteId)) return undefined;
  const issues = [...records.securityIssues.get(siteId).values()];
  return issues.filter((issue) => issue.status === 'OPEN' && (!type || issue.type === type)).length;
}
