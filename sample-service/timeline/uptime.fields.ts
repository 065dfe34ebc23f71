/*
 * Works out uptime by taking outages away from a period: first those of the site, then, from what
 * is left, those of the device. Time in which the site was away therefore never counts against the
 * device.
 */
import type { World } from '../core/records';
import { DAY } from '../core/time';
import type { Device } from '../devices/devices.records';
import { type Span, type Spans, without } from './spans';

export const deviceFields = (device: Device, { records, now }: World) => {
  /** In per cent: how long the site was watched, and the device up meanwhile. */
  const uptimeOf = (days: number) => {
    const to = now();
    // A device first seen two days ago is judged by two days, even when seven or thirty are asked
    // for.
    const from = Math.max(to - days * DAY, Date.parse(device.first_seen_on));
    const site = { id: device.agent_id };
    const watched = besides([{ from, to }], records.timeline.outagesOf(site, from, to));
    const up = besides(watched, records.timeline.outagesOf(device, from, to));
    // The two shares have different bases: `agent` is part of the whole period, `device` only part
    // of the watched time. With nothing watched there is nothing to divide by, and `device` is
    // null.
    return {
      agent: (100 * lengthOf(watched)) / (to - from),
      device: watched.length ? (100 * lengthOf(up)) / lengthOf(watched) : null,
    };
  };
  return {
    /** A function, so that only queries tell it. */
    statistics: () => ({
      uptime: { uptime24h: uptimeOf(1), uptime7d: uptimeOf(7), uptime30d: uptimeOf(30) },
    }),
  };
};

const besides = (spans: Spans, outages: Spans): Spans => outages.reduce(without, spans);

const lengthOf = (spans: Spans): number =>
  spans.reduce((sum, { from, to }: Span) => sum + to - from, 0);
