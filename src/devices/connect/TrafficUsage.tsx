import { useAnswer } from '@/api/useAnswer';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { figure } from '@/platform/figures';
import { translate } from './connect.texts';
import { connectionTraffic } from './connectionsQuestion';
import './TrafficUsage.css';

/** How much of what may go through the remote connections of a site is used. */
export function TrafficUsage({ siteId }: { siteId: number }) {
  const { answer, hasFailed } = useAnswer(connectionTraffic(siteId));
  // Some services count nothing and answer with an empty record.
  if ((!answer && hasFailed) || Number.isNaN(answer?.limit)) return null;
  // It has its place before it is known, so that nothing moves when it comes.
  if (!answer) return <div className="tvx-traffic-usage">&nbsp;</div>;
  const { percentage, isExceeded } = answer;
  const limit = figure(answer.limit.toFixed(1));
  return (
    <div className="tvx-traffic-usage">
      <ProgressBar
        filledPercentage={percentage}
        showPercentage={false}
        fillColor={isExceeded ? 'offline' : 'light-blue'}
      />
      <small>{translate('CONNECT.USAGE', { percentage, limit })}</small>
    </div>
  );
}
