/*
 * Shows a running live ping in a dialog. `useLivePing` supplies the replies so far and how the run
 * ended; the figures, the progress and the chart are all worked out from these on each render, so
 * the dialog keeps no state of its own.
 */
import { classNames } from '@/kit/htmlEnhancer';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { PINGS } from '@/network/diagnostics/agentWebSocketService';
import { LivePingChart } from './LivePingChart';
import { translate } from './livePing.texts';
import { pingFigures } from './pingFigures';
import { useLivePing } from './useLivePing';
import './LivePing.css';

interface LivePingProps extends OpenedProps {
  siteId: number;
  name: string;
  address: string;
}

/** How fast a device answers right now, ping by ping. */
export function LivePing({ siteId, name, address, show, onCloseClick }: LivePingProps) {
  const { replies, end } = useLivePing(siteId, address, show);
  const { best, avg, worst, packet_loss } = pingFigures(replies);
  const latest = replies.at(-1);
  // A completed run shows the full count even if fewer replies have come in; otherwise the bar
  // would stop short of its end.
  const count = end === 'completed' ? PINGS : replies.length;
  // An undefined value shows as a dash without its unit, while a loss of 0 shows as 0% and is not
  // highlighted.
  const figures = [
    ['LIVE_PING.BEST', best, 'ms'],
    ['LIVE_PING.AVERAGE', avg, 'ms'],
    ['LIVE_PING.WORST', worst, 'ms'],
    ['LIVE_PING.LOST', packet_loss, '%'],
  ] as const;

  // The large number has three states: a dash before the first reply, the "no answer" text when
  // the latest ping was lost, and otherwise the delay with one decimal, 12 as "12.0". The status
  // is announced while connecting and at the end, but is silent in between.
  return (
    <Modal
      show={show}
      onCloseClick={onCloseClick}
      blockDropdownClick
      className="tvx-live-ping"
      title={
        <>
          {translate('DEVICE.DETAILS.RTD.PING_NOW')}
          <small>{`${name}, ${address}`}</small>
        </>
      }
    >
      <div className="tvx-live-ping__now">
        <b>{latest ? (latest.rtd?.toFixed(1) ?? translate('LIVE_PING.NO_ANSWER')) : '-'}</b>
        {latest?.rtd != null && translate('LIVE_PING.NOW')}
        {/* Nobody wants to hear each ping counted. */}
        <span role="status" aria-live={count > 0 && !end ? 'off' : 'polite'}>
          {statusText(count, end)}
        </span>
        <progress value={count} max={PINGS} aria-label={translate('LIVE_PING.PROGRESS')} />
      </div>
      <dl className="tvx-live-ping__figures">
        {figures.map(([label, value, unit]) => (
          <div key={label}>
            <dt>{translate(label)}</dt>
            <dd className={classNames(unit === '%' && Boolean(value) && 'tvx-live-ping__lost')}>
              {value ?? '-'}
              {value !== undefined && <small>{unit}</small>}
            </dd>
          </div>
        ))}
      </dl>
      <LivePingChart replies={replies} />
    </Modal>
  );
}

function statusText(count: number, end: 'completed' | 'failed' | undefined): string {
  // Failure is asked about first, so that a run that breaks after some replies says so instead of
  // showing its last count.
  if (end === 'failed') return translate('LIVE_PING.FAILED');
  if (count === 0) return translate('LIVE_PING.CONNECTING');
  return translate('LIVE_PING.COUNT', { count, all: PINGS });
}
