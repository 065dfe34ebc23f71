/*
 * Makes up one complete site of the sample: its place, age, platform, keeper, licence and
 * settings, mostly drawn from a random source named after the site's id. It also plans the site's
 * devices in the records. Values that depend on others are getters, so they are worked out when
 * read. At the end the field functions of the world add their own parts to the base.
 */
import { colleaguesOf } from '../accounts/accountRecord';
import { merge } from '../core/merge';
import type { World } from '../core/records';
import { ago } from '../core/time';
import { createInstallation } from '../customers/installation';
import { hardwareAddress } from '../devices/hardwareAddress';
import { CUSTOMERS } from './organizations.records';
import { PLACES } from './places';
import { siteCounters } from './siteCounters';
import { siteName } from './siteNames';
import type { AccessRight, BaseSite, Site } from './sites.records';

const PLATFORMS = ['raspberry', 'win', 'syno', 'qnap', 'docker', 'debian', 'ubuntu_core_private'];

/** Beyond it, networks are small: making a hundred thousand devices would take a minute. */
const MANY_SITES = 1000;

/**
 * The name is empty when the owner's account is not among the records.
 */
const ownerOf = ({ main, records }: World) => ({
  id: main.ownerId,
  name: records.accounts.get(main.ownerId)?.name ?? '',
});

export function createSite(world: World, id: number, index: number, access: AccessRight): Site {
  const random = world.random(`site ${id}`);
  const now = world.start;
  const place = random.pick(PLACES);
  // Sites 5, 65, 125 and so on are only minutes old; the others are 60 to 1500 days old.
  const creation_time =
    index % 60 === 5
      ? ago(now, random.between(5, 50), 'minutes')
      : ago(now, random.between(60, 1500), 'days');
  const customer = random.between(1000, 9999);
  // At most three colleagues share the keeping of all sites.
  const keepers = colleaguesOf(world.records.accounts, { employer_id: world.main.ownerId }).slice(
    0,
    3,
  );
  // The first site is the big one.
  const { sites, devices } = world.records.size;
  // Up to and including 1000 sites the upper bound is 28 devices, beyond that 5. The first site is
  // exempt and gets the full configured number.
  const most = sites > MANY_SITES ? 5 : 28;
  world.records.devices.plan(id, index === 0 ? devices : random.between(4, most));
  const keeper = random.chance(0.8) ? { name: random.pick(keepers).name } : null;
  const hasOpenPorts = random.chance(0.035);

  const site: BaseSite = {
    id,
    display_name: siteName(index, place.city),
    creation_time,
    get discovered_issues_count() {
      return site.counters.security_issues.total;
    },
    get important_devices_total() {
      return site.counters.important_devices;
    },
    get important_devices_offline() {
      return site.counters.important_devices_offline;
    },
    access_right: { ...access },
    ip_address: `192.168.${random.between(0, 30)}.2`,
    hw_address: hardwareAddress(id),
    // Follows ip_address, which the activation of a collector sets only after the site was
    // registered.
    get listen_on() {
      return `${site.ip_address}:3000`;
    },
    platform: random.pick(PLATFORMS),
    version: { agent: random.pick(['5.4.1', '5.4.1', '5.3.12', '5.2.0']) },
    capabilities: [
      'NETWORK/NATIVE_PING',
      'NETWORK/SNMP/OVERLAY_DISCOVER',
      'SNMP_STATUS_CHECK',
      'SNMPV3_ADVANCED_ALGORITHMS',
    ],
    timezone: place.timezone,
    location: {
      latitude: place.latitude + (random.fraction() - 0.5) / 17,
      longitude: place.longitude + (random.fraction() - 0.5) / 17,
    },
    organization_id: random.chance(0.7)
      ? random.pick([...world.records.organizations.keys()].slice(0, CUSTOMERS))
      : null,
    // Null when the id leads to no organization; a site without an id looks up 0.
    get organization() {
      const organization = world.records.organizations.get(site.organization_id ?? 0);
      return organization ? { id: organization.id, name: organization.name } : null;
    },
    team: { name: random.pick(['North', 'South']) },
    keeper,
    // Empty for a site without a keeper, which is about one in five.
    get roles() {
      return site.keeper ? [{ role: 'KEEPER', user: site.keeper }] : [];
    },
    licence: {
      owner: access.granting_user ?? ownerOf(world),
      activation_time: creation_time,
    },
    installation_info: createInstallation(customer, creation_time, place),
    chat_status: 'NO_CHAT',
    counters: siteCounters(world, id, hasOpenPorts),
    settings: {
      alert_level: 'ALL',
      wake_up_timestamp: null,
      http_local_interface: true,
      broadcast_discovery: true,
      dhcp_device_discovery: index % 2 === 0,
      vigils_hourly_frequency: 2,
      rtd_scan: true,
      big_networks_alert: 'VISIBLE',
    },
    feature: { limit: [{ name: 'big_networks', value: 22 }] },
    // A colleague's site is watched by the colleague's alerts.
    event_profile_ids: random.chance(0.3) ? [access.granting_user ? 77_001 : 901] : [],
  };
  // Each function receives the site as the earlier ones left it, so their order can matter:
  // siteFields of the collector, for one, extends the limits that it finds. The cast to Site holds
  // only once all parts are merged.
  return world.siteFields.reduce((all, fields) => merge(all, fields(all, world)), site as Site);
}
