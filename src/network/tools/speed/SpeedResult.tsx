/*
 * Shows a speed test in two parts, download and upload, with a line about the server below them.
 * While the test has a step, headings, dots and progress bars follow its phases; without one, the
 * kept answer for the site supplies speeds, server and time. Those speeds are converted to
 * megabits, compared with the limits from the agent service and placed among fixed blocks.
 */
import { toMegabits } from '@/alerts/site/speeds';
import { useAnswer } from '@/api/useAnswer';
import { Card } from '@/kit/Card';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import type { Zone } from '@/platform/timeZones';
import { TransferIcons } from '../TransferIcons';
import { latestSpeedTest } from './latestSpeedTest';
import { ResultBar } from './ResultBar';
import { serverPlace } from './serverPlace';
import { translate } from './speed.texts';
import { speedBlocks } from './speedBlocks';
import type { SpeedTestState } from './useSpeedTest';
import './SpeedResult.css';

/**
 * The assertion keeps each key as a literal type, while the check against TextKey makes a misspelt
 * key fail to compile.
 */
const directions = {
  download: {
    name: 'DOWNLOAD',
    idle: 'SPEED_TEST.DOWNLOAD_SPEED',
    busy: 'SPEED_TEST.PERFORMING_DOWNLOAD_SPEED',
  },
  upload: {
    name: 'UPLOAD',
    idle: 'SPEED_TEST.UPLOAD_SPEED',
    busy: 'SPEED_TEST.PERFORMING_UPLOAD_SPEED',
  },
} as const satisfies Record<string, Record<string, TextKey>>;

/**
 * In Mbps and ascending, as speedBlocks needs them. Three limits make four blocks: 70 Mbps fills
 * the first three and lies in the third, above 50 and up to 100.
 */
const LIMITS = [10, 50, 100];

interface SpeedResultProps {
  siteId: number;
  test: SpeedTestState;
  timezone: Zone;
}

/** The last test, or the running one: then the two bars fill one after the other. */
export function SpeedResult({ siteId, test, timezone }: SpeedResultProps) {
  const { step, hasFailed } = test;
  // Two failures are kept apart here: hasFailed means that the test didn't measure, isUnread that
  // the last result couldn't be read.
  const { answer: last, hasFailed: isUnread } = useAnswer(latestSpeedTest(siteId));
  const limits = useLive(() => {
    // A limit that isn't set becomes 0, which no speed falls below and for which no limit text is
    // drawn.
    const { download, upload } = inject('agentService').getSpeedTestThreshold();
    return { download: download ?? 0, upload: upload ?? 0 };
  });
  return (
    <Card Component="section" className="tvx-speed-result" aria-busy={step !== undefined}>
      {(['download', 'upload'] as const).map((direction) => {
        const { name, idle, busy } = directions[direction];
        const phase = step?.[direction];
        // A direction counts as measured in both of its running phases. Before them the phase is
        // undefined and after them 'complete', and both show the idle heading.
        const isMeasuring = phase === 'active' || phase === 'play';
        // After a failed test the older figures are left out, or they would pass for its outcome.
        const bits = hasFailed ? undefined : last?.speeds[direction];
        // Zero bits count as not measured: the speed stays undefined, so the text is "N/A", the
        // bar is empty and no warning appears.
        const speed = bits ? toMegabits(bits) : undefined;
        const limit = toMegabits(limits[direction]);
        // Speeds from a gigabit on are told in gigabits.
        const isGigabit = !step && speed !== undefined && speed >= 1000;
        // A speed exactly at the limit isn't slow. The limit itself stays in Mbps even beside a
        // speed in Gbps, which is why the unit is added to it there.
        const isSlow = !step && speed !== undefined && speed < limit;
        return (
          <div
            key={direction}
            className={classNames(
              'tvx-speed-result__part',
              isSlow && 'tvx-speed-result__part--slow',
              phase && `tvx-speed-result__part--${phase}`,
            )}
          >
            <h2>
              {step
                ? translate(isMeasuring ? busy : idle)
                : `${translate(name)} • ${isGigabit ? 'Gbps' : 'Mbps'}`}
            </h2>
            <p>
              <strong>
                {step
                  ? '…'
                  : ((isGigabit ? speed / 1000 : speed)?.toFixed(1) ??
                    translate('SPEED_TEST.NOTHING'))}
              </strong>
              {!step && limit > 0 && (
                <span>
                  {isSlow && <SvgIcon iconName="warning" size="small" />}
                  {translate(isSlow ? 'SPEED_TEST.BELOW_LIMIT' : 'SPEED_TEST.LIMIT', {
                    limit,
                  })}
                  {isGigabit && ' Mbps'}
                </span>
              )}
            </p>
            {step ? (
              <div className="tvx-speed-result__progress" />
            ) : (
              <ResultBar blocks={speedBlocks(LIMITS, LIMITS.map(String), speed)} />
            )}
          </div>
        );
      })}
      <div className="tvx-speed-result__server" aria-live="polite">
        {step ? (
          <>
            <TransferIcons
              animationType={
                step.upload
                  ? 'FROM_TOP_TO_BOTTOM'
                  : step.server
                    ? 'FROM_BOTTOM_TO_TOP'
                    : 'BOUNCE_INFINITE'
              }
            />
            <strong>
              {step.server ? serverPlace(step.server) : translate('SPEED_TEST.FINDING_SERVER')}
            </strong>
            <small>{translate('SPEED_TEST.TESTING_NOW')}</small>
          </>
        ) : (
          <>
            <h2>{translate('SPEED_TEST.LAST_TEST')}</h2>
            <strong>
              {hasFailed
                ? translate('SPEED_TEST.NOT_MEASURED')
                : last?.isTested
                  ? serverPlace(last.server)
                  : translate(noTestKey(last !== undefined, isUnread))}
            </strong>
            {!hasFailed && last?.isTested && <small>{momentText(last.time, timezone)}</small>}
          </>
        )}
      </div>
    </Card>
  );
}

/**
 * An answer decides first: it is there but holds no test. Only without an answer does it matter
 * whether reading has failed or is still going on.
 */
function noTestKey(isKnown: boolean, isUnread: boolean) {
  if (isKnown) return 'SPEED_TEST.NO_TEST';
  return isUnread ? 'SPEED_TEST.UNREAD' : 'SPEED_TEST.READING';
}
