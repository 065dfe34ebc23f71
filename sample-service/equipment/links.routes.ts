import { answerList } from '../core/eachRecord';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { createSheet, SHEET_TYPE } from './createSheet';
import type { Link } from './links.records';

const IN_THE_NETWORK = ['POE', 'ETHERNET', 'WIFI'];

/** What hangs on what, and the changes that people make to it. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const { devices, links } = world.records;
  const present = (siteId: number) => {
    const known = devices.of(siteId);
    return links
      .get(siteId)
      .filter((link) => known.has(link?.attached_device_id) && known.has(link.host_device_id));
  };

  site.get('/link', (c) => answerList(c, present(c.var.site.id)));
  const networkOf = (siteId: number) =>
    present(siteId).filter(({ outlet }) => IN_THE_NETWORK.includes(outlet.type));
  site.get('/network-topology/enriched', (c) => {
    const network = networkOf(c.var.site.id);
    const known = [...devices.of(c.var.site.id).values()];
    const found = [...network.map(topologyLink), ...gatewayLink(known, network)];
    return c.json({
      links: [...found, ...drawnLink(known, network)],
      from_discovered_links: found,
    });
  });

  site.get('/network-topology/export/enriched', (c) => {
    const hosts = new Map(
      networkOf(c.var.site.id).map((link) => [link.attached_device_id, link.host_device_id]),
    );
    const rows = [...devices.of(c.var.site.id).values()].map(({ id, name, status }) => [
      String(id),
      name,
      String(hosts.get(id) ?? ''),
      status,
    ]);
    const sheet = createSheet([['Device ID', 'Name', 'Connected to', 'Status'], ...rows]);
    return c.body(sheet, 200, { 'Content-Type': SHEET_TYPE });
  });

  const plug = '/plugged_to_outlet/:host{[0-9]+}/:outlet';
  device.put(plug, (c) => {
    const host = devices.of(c.var.site.id).get(Number(c.req.param('host')));
    const outlet = host?.outlet.find(({ id }) => id === c.req.param('outlet'));
    if (!host || !outlet) throw notFound('outlet');
    links.get(c.var.site.id).push({
      attached_device_id: c.var.device.id,
      host_device_id: host.id,
      is_fresh: true,
      outlet,
    });
    return done(c);
  });
  device.delete(plug, (c) => {
    const { host, outlet } = c.req.param();
    const isOther = (link: Link) =>
      link.attached_device_id !== c.var.device.id ||
      link.host_device_id !== Number(host) ||
      link.outlet.id !== outlet;
    links.set(c.var.site.id, links.get(c.var.site.id).filter(isOther));
    return done(c);
  });
};

/** The switch that no other one carries sees the gateway on its last port. */
function gatewayLink([gateway]: readonly Device[], network: readonly Link[]) {
  const attached = new Set(network.map((link) => link.attached_device_id));
  const core = network.find(({ host_device_id }) => !attached.has(host_device_id))?.host_device_id;
  if (!gateway || core === undefined || core === gateway.id) return [];
  const outlet = { type: 'ETHERNET', snmp_if_index: 24 };
  return [{ host_device_id: core, attached_device_id: gateway.id, outlet }];
}

/** Somebody has drawn where a device hangs that the collector can't see. */
function drawnLink(known: readonly Device[], network: readonly Link[]) {
  const byHand = known.find(({ protocol }) => protocol === 'DUMMY');
  const host_device_id = network.at(-1)?.host_device_id;
  if (!byHand || host_device_id === undefined) return [];
  return [{ host_device_id, attached_device_id: byHand.id }];
}

function topologyLink({ outlet, details, ...link }: Link) {
  const { host_device_id, attached_device_id } = link;
  return {
    host_device_id,
    attached_device_id,
    outlet: { type: outlet.type, snmp_if_index: outlet.details?.if_index },
    ...(details && { details: { channel: details.channel } }),
  };
}
