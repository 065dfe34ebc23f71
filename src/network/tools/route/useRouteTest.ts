import './route.texts';
import { useState } from 'react';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { RouteResult } from '../../diagnostics/diagnosticsHandler';
import { siteCanMeasure } from '../siteCanMeasure';
import { CUSTOM } from './targets';

interface RouteTest {
  isRunning: boolean;
  hasFailed: boolean;
  result: RouteResult | undefined;
}

/** Stays with its test while another tool shows. */
const atFirst = () => ({
  target: settings.ROUTE_TARGETS[0]?.host ?? CUSTOM,
  typed: '',
  packets: '10',
  isRaw: false,
});

const READY: RouteTest = { isRunning: false, hasFailed: false, result: undefined };

/** Follows a route from the open site. A shown result is cleared before the next test. */
export function useRouteTest() {
  const [test, setTest] = useState(READY);
  const [form, setForm] = useState(atFirst);

  async function start(destination: string, packets: number): Promise<void> {
    if (!siteCanMeasure('CANNOT_PERFORM_ROUTE_ANALYSIS_OFFLINE')) return;
    if (test.isRunning) return;
    if (test.result) return setTest(READY);
    setTest({ ...READY, isRunning: true });
    const { startMtrTest } = inject('netToolsService');
    // The service has written the reason into the log.
    const result = await startMtrTest(destination, packets).catch(() => undefined);
    setTest({ isRunning: false, hasFailed: !result, result });
  }
  return {
    ...test,
    start,
    form,
    change: (changes: Partial<typeof form>) => setForm((before) => ({ ...before, ...changes })),
  };
}

export type RouteTestState = ReturnType<typeof useRouteTest>;
