/*
 * Answers how fast devices respond: the hourly history of one device, its thresholds, and a
 * summary for a whole site. The measurements are computed on request by `delayOf` and
 * `delaysBetween`; only the thresholds are stored. No route measures past the moment when the site
 * was last heard.
 */
import { readEach } from '../core/eachRecord';
import { Refusal, refuseOtherFields } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { HOUR } from '../core/time';
import { delayOf, delaysBetween } from './delays';
import type { DelayThresholds } from './delays.records';
import type { Device } from './devices.records';

/**
 * The site summary is pinned to steps of five minutes, so requests within one step look at the
 * same moment.
 */
const STEP = 5 * 60_000;
/** Hours back, from which the service knows what is usual. */
const OF_A_DAY = [0, 6, 12, 18];

/** Merged devices are pinged at the address that they prefer. */
const hasAddress = ({ protocol }: Pick<Device, 'protocol'>) =>
  protocol === 'IP' || protocol === 'CLUSTER';

/** How fast the devices of a site answer the collector: most at once, some not. */
export const addRoutes: AddRoutes = ({ site, device, world: { records, now } }) => {
  const { timeline } = records;

  /** Both ends are asked for in seconds. */
  device.get('/history/rtd', (c) => {
    const [from, to] = [c.req.query('from'), c.req.query('to')].map((end) => Number(end) * 1000);
    // A missing or unreadable end has become NaN and is refused here, as is 0.
    if (!from || !to)
      throw new Refusal(400, 'INVALID_PERIOD', 'Both ends of the period are needed');
    const heard = timeline.lastHeardOf(c.var.site);
    const start = Math.max(from, Date.parse(c.var.device.first_seen_on));
    const isMeasured = hasAddress(c.var.device);
    // The period is cut to the time between the device's first appearance and the last sign of its
    // site. If that leaves the end before the start, `delaysBetween` returns an empty list. From
    // 10:20 to 13:40 it gives the hours 13:00, 12:00 and 11:00.
    const end = Math.min(to, heard, now());
    return c.json(isMeasured ? delaysBetween(timeline, c.var.device, start, end) : []);
  });

  device.get('/rtd/threshold', (c) => {
    // Without a stored threshold both values are undefined and drop out of the JSON, so the answer
    // is an empty object.
    const { latency, packet_loss_percentage } = records.delayThresholds.get(c.var.device.id) ?? {};
    return c.json({ avg: latency, packet_loss: packet_loss_percentage });
  });
  device.put('/rtd/threshold', async (c) => {
    const thresholds = await c.req.json<DelayThresholds>();
    refuseOtherFields(thresholds, ['latency', 'packet_loss_percentage']);
    const { latency, packet_loss_percentage } = thresholds;
    // Comparing undefined gives false, so a missing field is refused as well. A loss of 0 is
    // allowed, a latency of 0 is not.
    const isPossible = latency > 0 && packet_loss_percentage >= 0 && packet_loss_percentage <= 100;
    if (!isPossible) throw new Refusal(400, 'INVALID_THRESHOLD', 'No such threshold is possible');
    records.delayThresholds.set(c.var.device.id, thresholds);
    return done(c);
  });

  site.get('/device/rtd', (c) => {
    const last = timeline.lastHeardOf(c.var.site);
    // Rounds down: last heard at 12:03:20 becomes 12:00:00.
    const at = last - (last % STEP);
    const delays = readEach(records.devices.of(c.var.site.id).values(), (device) => {
      if (!hasAddress(device)) return [];
      // `latest` relies on 0 being the first entry of `OF_A_DAY`.
      const [latest, ...earlier] = OF_A_DAY.map((hours) =>
        delayOf(timeline, device, at - hours * HOUR),
      );
      // A device that was away at some of the four moments is averaged over the others. One that
      // is away only now keeps its averages, with null as its latest values; one away at all four
      // is left out.
      const known = [latest, ...earlier].filter((delay) => delay != null);
      if (known.length === 0) return [];
      // `known` is never empty here, so the division is by one to four.
      const average = (name: 'min' | 'median' | 'max') =>
        known.reduce((sum, delay) => sum + delay[name], 0) / known.length;
      const delay = {
        latest_median: latest ? Math.round(latest.median) : null,
        latest_sent: latest?.sent ?? null,
        latest_lost: latest?.lost ?? null,
        avg_min: Math.round(average('min')),
        avg_max: Math.round(average('max')),
        avg_median: Math.round(average('median') * 10) / 10,
        timestamp: new Date(at).toISOString(),
      };
      return [[device.id, delay]];
    });
    return c.json(Object.fromEntries(delays));
  });
};
