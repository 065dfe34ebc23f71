/*
 * Joins the button that starts a test, its result and the history into one screen. The test's
 * state comes from the caller and goes to both the result and the history; the choice of lines and
 * the period are held here, because starting a test and toggling ping change them too.
 */
import { useState } from 'react';
import { Apart } from '@/kit/Apart';
import { Button } from '@/kit/Button';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isMobile } from '@/platform/platformDetector';
import { AutoSpeedTest } from './AutoSpeedTest';
import { SpeedHistory } from './SpeedHistory';
import { SpeedResult } from './SpeedResult';
import { translate } from './speed.texts';
import { usePeriod } from './usePeriod';
import type { SpeedTestState } from './useSpeedTest';

export type SpeedSeries = 'download' | 'upload' | 'ping';

/** How fast the site's Internet connection is now, and how fast it was. */
export function SpeedTest({ siteId, test }: { siteId: number; test: SpeedTestState }) {
  const timezone = useLive(() => inject('agentService').getCurrentAgent()?.timezone);
  // Either speeds or ping alone, never both; it may also be empty.
  const [shown, show] = useState<readonly SpeedSeries[]>(['download', 'upload']);
  const chosen = usePeriod(timezone, test.measured);

  /** Ping has a scale of its own, so it takes the place of the speeds. */
  function toggle(series: SpeedSeries) {
    const isShown = shown.includes(series);
    if (series === 'ping') {
      show(isShown ? [] : ['ping']);
      // Only turning ping on changes the period's unit; turning it off leaves the period as it is.
      if (!isShown) chosen.chooseUnit(isMobile() ? '1w' : '1m');
      return;
    }
    // Ping drops out along with the series itself. From ping alone, pressing download gives
    // download; from both speeds, it leaves upload.
    const speeds = shown.filter((one) => one !== 'ping' && one !== series);
    show(isShown ? speeds : [...speeds, series]);
  }
  function start() {
    // The button is only aria-disabled, so it still receives clicks while a test runs. This line
    // keeps a second test from starting.
    if (test.step) return;
    show(['download', 'upload']);
    void test.start();
  }

  return (
    <Apart>
      <div className="tvx-tools__actions">
        <AutoSpeedTest />
        <Button
          variant="positive"
          aria-disabled={test.step !== undefined}
          leftIcon={
            test.step ? <Spinner Component="span" width={16} /> : <SvgIcon iconName="speed-test" />
          }
          onClick={start}
        >
          {translate(test.step ? 'SPEED_TEST.TESTING' : 'SPEED_TEST.TEST_NOW')}
        </Button>
      </div>
      <SpeedResult siteId={siteId} test={test} timezone={timezone} />
      <SpeedHistory
        siteId={siteId}
        measured={test.measured}
        timezone={timezone}
        shown={shown}
        onToggle={toggle}
        chosen={chosen}
      />
    </Apart>
  );
}
