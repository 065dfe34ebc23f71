/*
 * Shows the hops of a finished route test: a summary with a bar for the last hop, a table with a
 * row per hop, and on demand the raw answer as JSON. Figures may be numbers, strings or missing,
 * so the table converts them before it compares or shows them.
 */
import { useEffect, useRef } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import type { Hop, RouteResult } from '../../diagnostics/diagnosticsHandler';
import { ResultBar } from '../speed/ResultBar';
import { delayBlocks } from '../speed/speedBlocks';
import { translate } from './route.texts';

/** Milliseconds: above the first, people notice. */
const LIMITS = [100, 50, 10];

/** One row for each router on the way. Those that lose packets stand out; a silent one is no fault. */
export function RouteResultView({ result, isRaw }: { result: RouteResult; isRaw: boolean }) {
  // An answer without mtr is treated like an empty one and shows the text for no route.
  const hops = result.mtr ?? [];
  // The summary needs a host and an average from this hop. If the last router was silent, the
  // table stands alone.
  const last = hops.at(-1);
  const raw = useRef<HTMLPreElement>(null);
  // An effect runs after the pre element has been put on the page, so the ref is set by then. It
  // depends on isRaw alone, so other renders don't move the page.
  useEffect(() => {
    if (isRaw) raw.current?.scrollIntoView({ block: 'end' });
  }, [isRaw]);
  return (
    <>
      {last?.host && last.avg != null && (
        <div className="tvx-route__summary">
          <strong>{translate('ROUTE.TO', { host: last.host, delay: timeText(last.avg) })}</strong>
          <ResultBar
            blocks={delayBlocks(
              LIMITS,
              [
                translate('ROUTE.SLOW'),
                translate('ROUTE.FAIR'),
                translate('ROUTE.GOOD'),
                translate('ROUTE.FAST'),
              ],
              last.avg,
            )}
          />
        </div>
      )}
      {hops.length === 0 ? (
        <p>{translate('ROUTE.NO_HOPS')}</p>
      ) : (
        <table className="tvx-route__hops">
          <thead>
            <tr>
              <th>{translate('ROUTE.HOP')}</th>
              <th>{translate('ROUTE.HOST')}</th>
              <th>{translate('ROUTE.LOST')}</th>
              <th>{translate('ROUTE.AVERAGE')}</th>
              <th>{translate('ROUTE.BEST')}</th>
              <th>{translate('ROUTE.WORST')}</th>
            </tr>
          </thead>
          <tbody>
            {hops.map((hop, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: silent routers have nothing but their place
              <HopRow key={index} hop={hop} place={index + 1} />
            ))}
          </tbody>
        </table>
      )}
      {isRaw && (
        <pre ref={raw} className="tvx-route__raw">
          {JSON.stringify(result, null, 2)}
        </pre>
      )}
    </>
  );
}

function HopRow({ hop, place }: { hop: Hop; place: number }) {
  const { host, loss, avg, best, worst } = hop;
  if (!host)
    return (
      <tr className="tvx-route__silent">
        <td>{hop.hop ?? place}</td>
        <td colSpan={5}>{translate('ROUTE.NO_ANSWER')}</td>
      </tr>
    );
  // An undefined loss becomes NaN and null becomes 0; neither is above 0, so the row stays
  // unmarked. '12.6' marks it and shows as 13%.
  return (
    <tr className={classNames(Number(loss) > 0 && 'tvx-route__lossy')}>
      <td>{hop.hop ?? place}</td>
      <td>{host}</td>
      <td>{loss == null ? '–' : `${Math.round(Number(loss))}%`}</td>
      <td>{timeText(avg)}</td>
      <td>{timeText(best)}</td>
      <td>{timeText(worst)}</td>
    </tr>
  );
}

/**
 * null must be caught first, since Number(null) is 0 and would show as 0.0. A time of 12.34
 * becomes '12.3'.
 */
const timeText = (time: number | string | null | undefined) =>
  time == null || Number.isNaN(Number(time)) ? '–' : Number(time).toFixed(1);
