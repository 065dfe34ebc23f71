import { useEffect, useMemo, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { now, ONE_MINUTE } from '@/platform/dates';
import { runEvery } from '@/platform/lifetime';
import { deviceHistory } from '@/requests/devices/deviceHistory';
import { type DelaySample, deviceDelays } from '@/requests/devices/deviceMonitoringHandlers';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { delayRows } from './delayRows';
import { findOutages } from './outages';
import { endOfDay, isWithin, type Period, periodBefore } from './period';

/** The collector measures once an hour. */
const RENEWED = 10 * ONE_MINUTE;

interface Measured {
  period: Period;
  samples: readonly DelaySample[];
}

/**
 * How fast the device answered in the days before the end of a day; without one, until now. A period
 * within the one that was read before asks nothing. While another one is read, the former one shows.
 */
export function useDelayHistory(days: number, lastDay: Date | undefined, isPaused = false) {
  const { deviceId } = useDeviceHost();
  const siteId = useDevice((device) => device.agent_id) ?? 0;
  const present = usePresent(isPaused);
  const wanted = periodBefore(lastDay ? endOfDay(lastDay, present) : present, days);
  const [asked, setAsked] = useState(wanted);
  if (!isWithin(wanted, asked)) setAsked(wanted);

  const { from, to } = asked;
  const { answer, isLoading, hasFailed, askAgain } = useAnswer(
    deviceDelays(siteId, deviceId, from, to),
  );
  const [measured, setMeasured] = useState<Measured>();
  if (answer && answer !== measured?.samples) setMeasured({ period: asked, samples: answer });

  const { answer: events } = useAnswer(deviceHistory(siteId, deviceId), { every: ONE_MINUTE });
  const shown = measured && (isWithin(wanted, measured.period) ? wanted : measured.period);
  const [start, end] = [shown?.from ?? 0, shown?.to ?? 0];
  const history = useMemo(() => {
    if (!measured || !events) return undefined;
    const period = { from: start, to: end };
    const outages = findOutages(measured.samples, events, period);
    return { period, outages, rows: delayRows(measured.samples, outages, period) };
  }, [measured, events, start, end]);

  return { history, events, isLoading, hasFailed, askAgain };
}

/** The time now and then. It stands still while somebody looks at a part of the chart. */
function usePresent(isPaused: boolean): Date {
  const [present, setPresent] = useState(() => new Date(now()));
  useEffect(() => {
    if (isPaused) return;
    const screen = new AbortController();
    runEvery(RENEWED, () => setPresent(new Date(now())), screen.signal);
    return () => screen.abort();
  }, [isPaused]);
  return present;
}
