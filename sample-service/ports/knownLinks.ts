import type { World } from '../core/records';
import { createLink, type Link } from '../equipment/links.records';

interface KnownLinks {
  found: Link[];
  drawn: Link[];
  /** What else answers at a port hangs on the device that people have put there. */
  behind: Pick<Link, 'host_device_id' | 'attached_device_id'>[];
}

/** What hangs on what, by what the collector finds and what people say. */
export function knownLinks({ records }: World, siteId: number): KnownLinks {
  const devices = records.devices.of(siteId);
  const manual = records.manualLinks
    .get(siteId)
    .filter(({ attached, host }) => [attached, host].every((one) => devices.get(one.id) === one));
  const moved = new Set(manual.map(({ attached }) => attached.id));
  const takenBy = new Map(manual.map(({ outlet, attached }) => [outlet, attached.id]));

  const known: KnownLinks = {
    found: [],
    drawn: manual.map(({ attached, host, outlet }) => {
      const link = createLink(attached, host, outlet);
      // Nobody sees a device without an address.
      return attached.protocol === 'DUMMY' ? { ...link, is_fresh: false } : link;
    }),
    behind: [],
  };
  for (const link of records.links.get(siteId)) {
    if (!devices.has(link?.attached_device_id) || !devices.has(link.host_device_id)) continue;
    const { attached_device_id, outlet } = link;
    const host_device_id = takenBy.get(outlet);
    const isNetwork = outlet.type !== 'POWER' && !outlet.type.endsWith('_CONTROLLER');
    if (isNetwork && moved.has(attached_device_id)) continue;
    if (host_device_id === undefined) known.found.push(link);
    else known.behind.push({ host_device_id, attached_device_id });
  }
  return known;
}
