import { answerList } from '../core/eachRecord';
import { notFound } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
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
  site.get('/network-topology/enriched', (c) => {
    const network = present(c.var.site.id).filter(({ outlet }) =>
      IN_THE_NETWORK.includes(outlet.type),
    );
    const topology = network.map(topologyLink);
    return c.json({ links: topology, from_discovered_links: topology });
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

function topologyLink({ outlet, details, ...link }: Link) {
  const { host_device_id, attached_device_id } = link;
  return {
    host_device_id,
    attached_device_id,
    outlet: { type: outlet.type, snmp_if_index: outlet.details?.if_index },
    ...(details && { details: { channel: details.channel } }),
  };
}
