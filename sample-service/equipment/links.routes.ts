/*
 * Serves the links of a site as a plain list, as a topology and as a spreadsheet, and lets people
 * plug devices in or out. Reading goes through knownLinks, which sorts them into found, drawn and
 * behind. Plugging works on the site's stored links instead.
 */
import { answerList } from '../core/eachRecord';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { knownLinks } from '../ports/knownLinks';
import { createSheet, SHEET_TYPE } from './createSheet';
import type { Link } from './links.records';

const IN_THE_NETWORK = ['POE', 'ETHERNET', 'WIFI'];

/** What hangs on what, and the changes that people make to it. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  const { devices, links } = world.records;

  site.get('/link', (c) => {
    const { found, drawn } = knownLinks(world, c.var.site.id);
    return answerList(c, [...found, ...drawn]);
  });
  const inNetwork = ({ outlet }: Link) => IN_THE_NETWORK.includes(outlet.type);
  site.get('/network-topology/enriched', (c) => {
    const { found, drawn, behind } = knownLinks(world, c.var.site.id);
    // Drops links that are not part of the network, such as those to power outlets. Drawn links
    // are not filtered.
    const discovered = found.filter(inNetwork).map(topologyLink);
    return c.json({
      links: [...discovered, ...drawn.map(topologyLink), ...behind],
      from_discovered_links: discovered,
    });
  });

  site.get('/network-topology/export/enriched', (c) => {
    const { found, drawn, behind } = knownLinks(world, c.var.site.id);
    // Keeps one host per device, and the last one wins: a drawn link replaces a found one, and one
    // from behind replaces both.
    const hosts = new Map(
      [...found.filter(inNetwork), ...drawn, ...behind].map((link) => [
        link.attached_device_id,
        link.host_device_id,
      ]),
    );
    // Lists all devices of the site; one without a host gets an empty cell.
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
    // The outlet has to be the host's own object, since lookups compare by identity. The longer
    // list also tells attachedTo to sort its links again.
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
    // Stores a new list rather than cutting the old one. What attachedTo remembers belongs to the
    // list object and its length, so a removal followed by an addition in the same list could go
    // unnoticed.
    links.set(c.var.site.id, links.get(c.var.site.id).filter(isOther));
    return done(c);
  });
};

/**
 * Passes on the channel of a radio link but leaves out its signal strength.
 */
function topologyLink({ outlet, details, ...link }: Link) {
  const { host_device_id, attached_device_id } = link;
  return {
    host_device_id,
    attached_device_id,
    outlet: { type: outlet.type, snmp_if_index: outlet.details?.if_index },
    ...(details && { details: { channel: details.channel } }),
  };
}
