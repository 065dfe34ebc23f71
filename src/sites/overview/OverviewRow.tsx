import { useAnswer } from '@/api/useAnswer';
import type { AgentState } from '@/domain/sites/agentState';
import { supportStatus } from '@/requests/sites/supportAgentStatusHandler';
import { SiteRow } from '../list/SiteRow';
import { translate } from '../sites.texts';
import { bucketColor, bucketOf } from './siteBuckets';

interface OverviewRowProps {
  site: AgentState;
  /** What the site was found by. */
  searchText: string;
}

/** One site of the older overview. */
export function OverviewRow(row: OverviewRowProps) {
  const { site, searchText } = row;
  const { licence } = site;
  const mayBeSuspended = licence?.type === 'NORBEK_SUPPORT' && licence.activationTime;
  return mayBeSuspended && bucketOf(site) === 'Down' ? (
    <SupportedSiteRow {...row} />
  ) : (
    <SiteRow site={site} color={bucketColor(site)} searchText={searchText} />
  );
}

/** The customer may have switched off the support of their box: then nothing is broken. */
function SupportedSiteRow({ site, searchText }: OverviewRowProps) {
  const { id, status } = site;
  const { answer } = useAnswer(supportStatus(id), { since: status.lastChange });
  const isSuspended = answer?.status === 'STOPPED';
  return (
    <SiteRow
      site={site}
      color="offline"
      searchText={searchText}
      reason={isSuspended ? translate('SITES.SUSPENDED') : undefined}
    />
  );
}
