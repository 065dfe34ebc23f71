/*
 * Draws a bar and a text for the script variables of the open site, and wraps both in a link where
 * it can. One answer feeds the bar, the figures and the choice of where the link leads.
 */
import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { translate } from '../scripts.texts';
import { scriptUsageLink } from './scriptUsageLink';
import { scriptUsage } from './siteScripts';
import './CustomDriversVariables.css';

/** How much of what scripts may use on the open site is in use. */
export function CustomDriversVariables({ disableClick = false }: { disableClick?: boolean }) {
  const siteId = useOpenSiteId();
  const { answer: usage, hasFailed } = useAnswer(scriptUsage(siteId));
  // A failure hides it only while there is no answer to show; one that is still at hand stays
  // visible.
  if (hasFailed && !usage) return null;
  const content = (
    <>
      <span>{translate('SCRIPTS.USAGE')}</span>
      <ProgressBar
        filledPercentage={Math.min(usage?.percentage ?? 0, 100)}
        showPercentage={false}
        fillColor={usage?.isFull ? 'offline' : 'light-blue'}
      />
      {usage && <b>{translate('SCRIPTS.USAGE_OF', usage)}</b>}
    </>
  );
  // The target depends on the number in use, since 0 may lead to the library. Before an answer
  // there is no such number, so there is no link yet.
  if (disableClick || !usage) return <div className="tvx-script-usage">{content}</div>;
  const { to, params } = scriptUsageLink(siteId, usage.value);
  return (
    <StateLink to={to} params={params} className="tvx-script-usage">
      {content}
    </StateLink>
  );
}
