/*
 * Serves the ports of a device with their present and past traffic, and lets people say by hand
 * what hangs on a port. Readings are worked out from the timeline at the time of the request; the
 * state changed here is the site's list of manual links, which PUT and DELETE replace as a whole
 * and knownLinks later reads. A port goes by three names: its place counted from one for the
 * traffic functions, its if_index in the history query, and its outlet id in the link paths.
 */
import { notFound, Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import type { Outlet } from '../equipment/createOutlet';
import { attachedTo } from '../equipment/links.records';
import { isPortUp, NOTHING, type PortTraffic, portsOf, speedOf, trafficAt } from './portTraffic';

/**
 * The finest distance between two readings, in milliseconds; wider steps are whole multiples of
 * it.
 */
const STEP = 5 * 60_000;
/** Long periods are told in less detail. */
const MOST = 300;

/** The ports of a switch, as it tells them over SNMP, and what people say hangs there. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  const { devices, links, manualLinks, timeline } = world.records;

  device.get('/interface', (c) => {
    const at = timeline.lastHeardOf(c.var.site);
    return c.json(
      portsOf(c.var.device).map((port, index) => {
        // isPortUp and trafficAt count from one and answer for the device itself when no port has
        // that place, so a bare index of 0 would give the whole device instead of its first port.
        const place = index + 1;
        const isUp = isPortUp(world, c.var.device, place, at);
        const isEmpty = attachedTo(links.get(c.var.site.id), port).length === 0;
        const { in_octets, out_octets } = trafficAt(world, c.var.device, place, at);
        return {
          if_index: port.details?.if_index,
          port_number: numberOf(port),
          name: port.name,
          // Somebody has locked some of those that nobody needs.
          admin_status: isEmpty && place % 10 === 0 ? 'down' : 'up',
          operational_status: isUp ? 'up' : 'down',
          high_speed: isUp ? speedOf(world, c.var.device, port) : 0,
          in_octets,
          out_octets,
        };
      }),
    );
  });

  /** Both ends are asked for in seconds. */
  device.get('/interface/history', (c) => {
    const ports = portsOf(c.var.device);
    const places = (c.req.queries('ids') ?? []).map((id) => {
      // An unknown or unreadable id gives -1 + 1 = 0. It has to be refused here, because trafficAt
      // would take place 0 for the device itself.
      const place = ports.findIndex(({ details }) => details?.if_index === Number(id)) + 1;
      if (place === 0) throw notFound('interface');
      return { id, place };
    });
    // A missing end becomes NaN and is refused together with 0.
    const [from, to] = [c.req.query('from'), c.req.query('to')].map((end) => Number(end) * 1000);
    if (!from || !to || places.length === 0)
      throw new Refusal(400, 'INVALID_PERIOD', 'The ports and both ends of the period are needed');
    // The period is cut to the time since the device was first seen and up to the last word from
    // the site. If nothing is left, the answer has empty series.
    const start = Math.max(from, Date.parse(c.var.device.first_seen_on));
    const times = timesBetween(start, Math.min(to, timeline.lastHeardOf(c.var.site)));
    const interfaces = places.map(({ id, place }) => {
      // A time at which the device wasn't heard stays in the list as undefined and becomes null
      // below, so that every series keeps the length of the time list.
      const told = times.map((at) =>
        timeline.isHeard(c.var.device, at) ? trafficAt(world, c.var.device, place, at) : undefined,
      );
      const names = Object.keys(NOTHING) as (keyof PortTraffic)[];
      return [
        id,
        Object.fromEntries(names.map((name) => [name, told.map((one) => one?.[name] ?? null)])),
      ];
    });
    return c.json({
      time: times.map((at) => Math.floor(at / 1000)),
      interfaces: Object.fromEntries(interfaces),
    });
  });

  const link = '/manual-link/:host{[0-9]+}/:outlet';
  // Searches just the network ports, so the id of a power outlet ends in the same refusal as an
  // unknown host.
  const findPort = (siteId: number, hostId: string, outletId: string) => {
    const host = devices.of(siteId).get(Number(hostId));
    const outlet = host && portsOf(host).find(({ id }) => id === outletId);
    if (!host || !outlet) throw notFound('port');
    return { host, outlet };
  };
  device.put(link, async (c) => {
    const { host, outlet } = findPort(c.var.site.id, c.req.param('host'), c.req.param('outlet'));
    const attached: Device = c.var.device;
    if (host === attached) throw new Refusal(400, 'INVALID_LINK', 'A device has no port to itself');
    // A device hangs in one place, and a port has one device.
    const others = manualLinks
      .get(c.var.site.id)
      .filter((one) => one.attached !== attached && one.outlet !== outlet);
    // Old links of this device and of this port are gone by now: a repeated PUT leaves one entry,
    // and a device that moves gives up its former port.
    manualLinks.set(c.var.site.id, [...others, { attached, host, outlet }]);
    return done(c);
  });
  device.delete(link, (c) => {
    const { outlet } = findPort(c.var.site.id, c.req.param('host'), c.req.param('outlet'));
    const all = manualLinks.get(c.var.site.id);
    // A link goes only if device and port both match; an unchanged length means that there was
    // none.
    const others = all.filter((one) => one.attached !== c.var.device || one.outlet !== outlet);
    if (others.length === all.length) throw notFound('link');
    manualLinks.set(c.var.site.id, others);
    return done(c);
  });
};

/** Member, module and port. */
const numberOf = ({ id, name, details }: Outlet): string =>
  details?.stack_index ? `${details.stack_index}/0/${name.split('/').at(-1)}` : `1/0/${id}`;

/** The last one is the end itself: what failed a minute ago carries nothing already. */
function timesBetween(from: number, to: number): number[] {
  // Written as a negation so that NaN, as from an unreadable date, gives no times either.
  if (!(from < to)) return [];
  // Rounds up to whole five minutes. Seven days are 604,800 seconds; a 300th is 2,016 seconds or
  // 6.72 steps, so readings lie 35 minutes apart. One day stays at five minutes.
  const step = Math.ceil((to - from) / MOST / STEP) * STEP;
  const times: number[] = [];
  // Starts at a multiple of the step, so overlapping periods with the same step share their times.
  // The end is left out here because it is added below.
  for (let at = Math.ceil(from / step) * step; at < to; at += step) times.push(at);
  return [...times, to];
}
