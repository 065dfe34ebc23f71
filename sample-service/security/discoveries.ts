import { readEach } from '../core/eachRecord';
import type { World } from '../core/records';
import { HOUR } from '../core/time';
import { deviceAt } from '../devices/deviceIds';

/** Beyond the devices of the largest site. */
const VISITOR = 19_000;

interface Discovery {
  device_id: number;
  /** Milliseconds since 1970. */
  at: number;
}

/** Which devices joined a site, and when; also a visitor that nobody lists any more. */
export function discoveriesOf(
  { records, random, start }: World,
  siteId: number,
  from: number,
  to: number,
): Discovery[] {
  const joined = readEach(records.devices.of(siteId).values(), ({ id, first_seen_on }) => [
    { device_id: id, at: Date.parse(first_seen_on) },
  ]);
  const visit = start - random(`visitor of ${siteId}`).between(2, 40) * HOUR;
  const at = records.timeline.lastHeardOf({ id: siteId }, visit);
  joined.push({ device_id: deviceAt(siteId, VISITOR), at });
  return joined.filter((one) => one.at >= from && one.at <= to);
}
