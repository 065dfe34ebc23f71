import './speed.texts';
import { useState } from 'react';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { siteCanMeasure } from '../siteCanMeasure';
import { runSpeedTest, type SpeedTestOutcome, type SpeedTestStep } from './runSpeedTest';
import type { MeasuredSpeed } from './speedRows';

/** A speed test of the open site; it ends with the screen. */
export function useSpeedTest() {
  const screen = useLifetime();
  const [step, setStep] = useState<SpeedTestStep>();
  const [outcome, setOutcome] = useState<SpeedTestOutcome>();
  const [measured, setMeasured] = useState<readonly MeasuredSpeed[]>([]);

  async function start(): Promise<void> {
    if (step || !siteCanMeasure('SPEED_TEST.ERROR.SITE_OFFLINE')) return;
    setStep({});
    try {
      const next = await runSpeedTest(screen, (news) => setStep((now) => ({ ...now, ...news })));
      if (next !== 'NOT_STARTED') setOutcome(next);
      if (next === 'MEASURED') setMeasured((before) => [...before, latestSpeed()]);
    } catch (error) {
      if (!screen.aborted) throw error;
    } finally {
      setStep(undefined);
    }
  }
  return { step, hasFailed: outcome === 'FAILED', measured, start };
}

function latestSpeed(): MeasuredSpeed {
  const { download, upload, server } = inject('netToolsService').getLastSpeedTest();
  return {
    time: Math.floor(now() / 1000),
    download: download.value ?? 0,
    upload: upload.value ?? 0,
    server: server.value?.location?.siteName,
  };
}

export type SpeedTestState = ReturnType<typeof useSpeedTest>;
