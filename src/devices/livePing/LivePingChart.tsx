/*
 * Draws the replies of a live ping as a line of delays and bars for lost pings, each of which can
 * be switched off in the legend. The drawing is as many units wide as there are pings in a full
 * run, and `top` units high. The y axis of SVG points down, so a delay is drawn at `top - rtd`.
 */
import { axisRange, ticksBetween } from '@/kit/chart/axisScale';
import { Legend } from '@/kit/chart/Legend';
import { useShownDatasets } from '@/kit/chart/useShownDatasets';
import { PINGS, type PingReply } from '@/network/diagnostics/agentWebSocketService';
import { translate } from './livePing.texts';
import './LivePingChart.css';

const series = [
  { id: 'delay', label: 'LIVE_PING.DELAY', color: 'light-blue' },
  { id: 'lost', label: 'LIVE_PING.LOST_PACKETS', color: 'offline', type: 'bar' },
] as const;
type Series = (typeof series)[number]['id'];

/** All pings have their place from the start, so the line grows to the right and never jumps. */
export function LivePingChart({ replies }: { replies: readonly PingReply[] }) {
  const [shown, toggle] = useShownDatasets(series.map(({ id }) => id));
  return (
    <>
      <Legend
        allDatasets={series.map((one) => ({ ...one, label: translate(one.label) }))}
        selectedDatasets={shown}
        onChange={toggle}
      />
      {shown.length > 0 ? (
        <Lines replies={replies} shown={shown} />
      ) : (
        <p className="tvx-ping-chart">{translate('LIVE_PING.NOTHING_CHOSEN')}</p>
      )}
    </>
  );
}

function Lines({ replies, shown }: { replies: readonly PingReply[]; shown: readonly Series[] }) {
  // A lost ping counts as 0 here. The 1 keeps the range from being empty before the first reply or
  // when all were lost, as heights are divided by `top` below.
  const [, top] = axisRange(0, Math.max(1, ...replies.map(({ rtd }) => rtd ?? 0)), 'ms');
  const latest = replies.at(-1)?.rtd;
  // The places of the lost pings, counted from 0: the delays 12, 4, null, 8 give [2].
  const lost = replies.flatMap(({ rtd }, place) => (rtd == null ? place : []));
  // Each ping fills one unit and its point sits in the middle. The labels below follow the same
  // rule: ping 20 has place 19, and both it and its label are at 19.5 of the width. The chart is
  // hidden from screen readers.
  return (
    <div className="tvx-ping-chart" aria-hidden="true">
      <ul className="tvx-ping-chart__values">
        {ticksBetween(0, top, 'ms').map((tick) => (
          <li key={tick} style={{ bottom: `${(tick / top) * 100}%` }}>
            {Number(tick.toFixed(1))}
          </li>
        ))}
      </ul>
      <svg viewBox={`0 0 ${PINGS} ${top}`} preserveAspectRatio="none" role="presentation">
        {shown.includes('lost') &&
          lost.map((place) => (
            <g key={place}>
              <rect x={place} width="1" height={top} />
              <path className="tvx-ping-chart__lost" d={`M${place} ${top}h1`} />
            </g>
          ))}
        {shown.includes('delay') && (
          <>
            <path d={linePath(replies, top)} />
            {latest != null && (
              <path
                className="tvx-ping-chart__latest"
                d={`M${replies.length - 0.5} ${top - latest}h0.01`}
              />
            )}
          </>
        )}
      </svg>
      <ul className="tvx-ping-chart__counts">
        {[1, 20, 40, PINGS].map((count) => (
          <li key={count} style={{ left: `${((count - 0.5) / PINGS) * 100}%` }}>
            {count}
          </li>
        ))}
      </ul>
    </div>
  );
}

/** A lost ping is a gap, not a zero. One between two gaps is a short stroke. */
function linePath(replies: readonly PingReply[], top: number): string {
  // With a top of 20, the delays 12, 4, null, 8 become "M0.5 8h0.01", "L1.5 16", nothing, and
  // "M3.5 12h0.01".
  return replies
    .map(({ rtd }, place) => {
      if (rtd == null) return '';
      // The first reply has none before it, which counts as a gap too, so a path begins with a
      // move, as SVG demands.
      const isStart = replies[place - 1]?.rtd == null;
      // The tiny step gives a point without neighbours some length to be drawn with.
      return `${isStart ? 'M' : 'L'}${place + 0.5} ${top - rtd}${isStart ? 'h0.01' : ''}`;
    })
    .join('');
}
