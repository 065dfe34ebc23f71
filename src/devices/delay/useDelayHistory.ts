import { useEffect, useMemo, useState } from 'react';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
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
import { delayRows } from './delayRows';
import { findOutages, joinEvents } from './outages';
import { isWithin, type Period, periodBefore, wholeHours } from './period';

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

/**
 * How fast the device answered in the days before the end of a day; without one, until now. A period
 * within the one that was read before asks nothing. While another one is read, the former one shows.
 */
export function useDelayHistory(days: number, lastDay: Date | undefined, isPaused = false) {
  const { deviceId } = useDeviceHost();
  const site = useDevice((device) => ({
    id: device.agent_id,
    timezone: device.getAgent()?.timezone,
  }));
  const { answer: latest } = useAnswer(site && deviceHistory(site.id, deviceId), {
    every: ONE_MINUTE,
  });
  const present = usePresent(isPaused, latest?.[0]?.timestamp);
  // Today ends now.
  const end = lastDay ? Math.min(endOfDay(lastDay, site?.timezone), present.getTime()) : present;
  const period = periodBefore(new Date(end), days);

  const [asked, setAsked] = useState(() => wholeHours(period));
  const isAsked = isWithin(period, asked);
  if (!isAsked) setAsked(wholeHours(period));
  const { answer, ...reply } = useAnswer(
    site && measuredDelays(site.id, deviceId, asked.from, asked.to),
    { every: RENEWED },
  );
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
    return { period: shown.period, outages, rows };
  }, [shown, events]);
  const { hasFailed, askAgain } = reply;
  return {
    chart,
    events,
    period: shown?.period ?? period,
    isLoading: !answer && !hasFailed,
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
