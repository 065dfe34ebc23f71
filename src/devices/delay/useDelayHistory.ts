import { useEffect, useMemo, useState } from 'react';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import type { Stretch } from '@/kit/chart/timeSeriesData';
import { endOfDay, now, ONE_MINUTE } from '@/platform/dates';
import { runEvery } from '@/platform/lifetime';
import { sameValues } from '@/platform/live';
import { deviceHistory, pastDeviceEvents } from '@/requests/devices/deviceHistory';
import {
  type DelaySample,
  type DeviceEvent,
  deviceHistoryHandler,
} from '@/requests/devices/deviceMonitoringHandlers';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { type DelayRows, delayRows } from './delayRows';
import { findOutages, joinEvents } from './outages';
import { isWithin, type Period, periodBefore, periodSince, wholeHours } from './period';

/** The collector measures once an hour. */
const RENEWED = 10 * ONE_MINUTE;

interface Measured {
  samples: readonly DelaySample[];
  events: readonly DeviceEvent[];
}

const measuredDelays = question(
  'measuredDelays',
  async (lifetime, ...place: [siteId: number, deviceId: number, from: number, to: number]) => {
    const [samples, events] = await Promise.all([
      deviceHistoryHandler.getDeviceRTDHistory(...place, lifetime),
      pastDeviceEvents(...place, lifetime),
    ]);
    return { samples, events } satisfies Measured;
  },
);

interface ChosenPeriod {
  days: number;
  /** Without a last day the period goes on until now. */
  lastDay?: Date | undefined;
  /** Unix seconds, in place of the days before the end. */
  from?: number | undefined;
}

export interface DrawnDelays {
  rows: DelayRows;
  outages: Stretch[];
}

export type DelayHistoryReply = ReturnType<typeof useDelayHistory>;

/**
 * How fast the device answered in a period. One within that which was read before asks nothing. While
 * another one is read, the former one shows.
 */
export function useDelayHistory(chosen: ChosenPeriod, isPaused = false) {
  const { days, lastDay, from } = chosen;
  const { deviceId } = useDeviceHost();
  const device = useDevice((device) => ({
    siteId: device.agent_id,
    timezone: device.getAgent()?.timezone,
    lastChange: device.last_status_change,
  }));
  const { answer: latest } = useAnswer(device && deviceHistory(device.siteId, deviceId), {
    every: ONE_MINUTE,
    since: device?.lastChange,
  });
  const present = usePresent(isPaused, latest?.[0]?.timestamp);
  // Today ends now.
  const end = new Date(
    lastDay ? Math.min(endOfDay(lastDay, device?.timezone), present.getTime()) : present,
  );
  const period = from === undefined ? periodBefore(end, days) : periodSince(from, end);

  const [asked, setAsked] = useState(() => ({ chosen, ...wholeHours(period) }));
  const { answer, hasFailed, isLoading, askAgain } = useAnswer(
    device && measuredDelays(device.siteId, deviceId, asked.from, asked.to),
    { every: RENEWED },
  );
  // What could not be read says nothing about the next choice.
  const isAsked = isWithin(period, asked) && (!hasFailed || sameValues(asked.chosen, chosen));
  if (!isAsked) setAsked({ chosen, ...wholeHours(period) });
  const [shown, setShown] = useState<{ answer: Measured; period: Period }>();
  const isShown = shown?.answer === answer && sameValues(shown?.period, period);
  if (isAsked && answer && !isShown) setShown({ answer, period });

  const events = useMemo(
    () => (latest || shown) && joinEvents(latest ?? [], shown?.answer.events ?? []),
    [latest, shown],
  );
  const chart = useMemo(() => {
    if (!shown || !events) return undefined;
    const outages = findOutages(shown.answer.samples, events, shown.period);
    const rows = delayRows(shown.answer.samples, outages, shown.period);
    return { outages, rows } satisfies DrawnDelays;
  }, [shown, events]);
  return {
    chart,
    events,
    /** The chosen one, and the one that shows until that is there. */
    period,
    shownPeriod: shown?.period ?? period,
    isFormer: !answer,
    isLoading,
    hasFailed,
    askAgain,
  };
}

/**
 * The end of the present minute, renewed now and then and whenever something has happened. It stands
 * still while somebody looks at a part of the chart.
 */
function usePresent(isPaused: boolean, latestEvent: string | undefined): Date {
  const [minute, setMinute] = useState(presentMinute);
  // biome-ignore lint/correctness/useExhaustiveDependencies: an event is news from the present
  useEffect(() => {
    if (isPaused) return;
    const screen = new AbortController();
    const renew = () => setMinute(presentMinute());
    renew();
    runEvery(RENEWED, renew, screen.signal);
    return () => screen.abort();
  }, [isPaused, latestEvent]);
  return new Date(minute * ONE_MINUTE);
}

const presentMinute = () => Math.ceil(now() / ONE_MINUTE);
