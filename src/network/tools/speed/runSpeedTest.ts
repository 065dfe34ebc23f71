/*
 * Runs one speed test: it finds a server, starts the test there and meanwhile shows steps by the
 * clock, since the collector reports no progress. The outcome is told only when the timeline is
 * over and the collector has answered; a refusal cuts the timeline short.
 */
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { pause, runAfter } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { track } from '@/platform/track';
import type { TestServer } from '../../diagnostics/diagnosticsHandler';
import { NO_RESPONSE } from '../../diagnostics/netToolsService';
import { translate } from './speed.texts';

type Phase = 'active' | 'play' | 'complete';

/** How far a running test is, as far as anybody can tell: the collector answers only at its end. */
export interface SpeedTestStep {
  server?: TestServer;
  download?: Phase;
  upload?: Phase;
}

/**
 * Milliseconds after the server was found; the first step, download 'active', is shown without
 * delay.
 */
const steps: [at: number, step: SpeedTestStep][] = [
  [200, { download: 'play' }],
  [12_500, { download: 'complete' }],
  [12_700, { upload: 'active' }],
  [13_200, { upload: 'play' }],
  [25_700, { upload: 'complete' }],
];
const END = 26_700;

export type SpeedTestOutcome = 'MEASURED' | 'NOT_STARTED' | 'FAILED';

/** Tells by itself what went wrong. It rejects when its lifetime ends: nobody waits for it any more. */
export async function runSpeedTest(
  lifetime: AbortSignal,
  show: (step: SpeedTestStep) => void,
): Promise<SpeedTestOutcome> {
  const { fetchSpeedTestServer, startSpeedTest } = inject('netToolsService');
  // The service has written into the log why there is none.
  const server = await fetchSpeedTestServer().catch(() => undefined);
  lifetime.throwIfAborted();
  if (server?.id === undefined) {
    tellFailure(
      'SPEED_TEST.ERROR.CANNOT_FIND_AVAILABLE_SERVER',
      'SPEED_TEST.ERROR.CANNOT_FIND_AVAILABLE_SERVER_TRY_AGAIN',
    );
    return 'NOT_STARTED';
  }

  show({ server, download: 'active' });
  const timeline = new AbortController();
  // Ends with the screen or with the test, whichever is first, and takes the pending steps along.
  const running = AbortSignal.any([lifetime, timeline.signal]);
  // A demo takes half the time: 13.35 seconds instead of 26.7.
  const pace = isDemo() ? 0.5 : 1;
  for (const [at, step] of steps) runAfter(at * pace, () => show(step), running);

  // The rejection becomes a value, wrapped in an object so that it counts as a failure whatever
  // was thrown.
  const failure = startSpeedTest(server.id).then(
    () => undefined,
    (error: unknown) => ({ error }),
  );
  const end = pause(END * pace, running);
  // Resolves for NO_RESPONSE alone. Other failures wait for the end of the timeline, as a success
  // does.
  const refusal = new Promise<void>((resolve) => {
    failure.then((one) => one?.error === NO_RESPONSE && resolve());
  });
  await Promise.race([end, refusal]);
  const failed = await failure;
  timeline.abort();
  // The lifetime may have ended while the answer was awaited, after the timeline was over.
  lifetime.throwIfAborted();

  if (!failed) {
    track(EVENT, { status: 'success' });
    return 'MEASURED';
  }
  const isBusy = failed.error === NO_RESPONSE;
  tellFailure(
    'SPEED_TEST.ERROR.SPEED_TEST_COULD_NOT_PERFORMED',
    isBusy ? 'SPEED_TEST.ERROR.ANOTHER_SPEED_TEST_IS_RUNNING' : 'SPEED_TEST.ERROR.PLEASE_TRY_AGAIN',
  );
  return isBusy ? 'NOT_STARTED' : 'FAILED';
}

const EVENT = 'Network Performance - Manual Speed Test';

function tellFailure(title: TextKey, subTitle: TextKey): void {
  track(EVENT, { status: 'error' });
  void inject('tvxPopup').alert({
    type: 'positive',
    iconClass: 'notice2',
    title: translate(title),
    subTitle: translate(subTitle),
  });
}
