import '@/components/outcome/outcome.texts';
import { isLateAnswer } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import type { ToldOutcome } from '@/components/outcome/outcomeContext';
import { reasonOf } from '@/components/outcome/reasonOf';
import { sitesWritten } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { type EditError, graphqlHandler } from '@/requests/search/graphqlHandler';
import { afterChange, type SiteChange } from './siteChange';
import { siteSummary } from './useSiteSummary';

export interface EditedSite {
  id: number;
  display_name: string;
}

interface EditedSites {
  /** Tells how it went above the list. */
  tell: (told: ToldOutcome) => void;
  /** Tells which sites have taken the change. */
  onAgentsUpdate?: ((ids: readonly number[], change: SiteChange) => void) | undefined;
}

/** Changes many sites at once, and names those that have refused. */
export async function editSites(
  sites: readonly EditedSite[],
  change: SiteChange,
  what: string,
  { tell, onAgentsUpdate }: EditedSites,
): Promise<void> {
  const session = sessionLifetime.signal;
  const ids = sites.map(({ id }) => id);
  const { data } = await graphqlHandler.editAgentInfo(ids, change).catch((error) => {
    // It may be done all the same, and people are told to look.
    if (isLateAnswer(error) && !session.aborted) renewAnswers([siteSummary]);
    throw error;
  });
  if (session.aborted) return;
  const refusals = new Map<number | undefined, EditError>(
    data.update_agents.errors.map((error) => [error.agent_id, error]),
  );
  const done = sites.filter(({ id }) => !refusals.has(id));
  takeInChange(done, change);
  onAgentsUpdate?.(
    done.map(({ id }) => id),
    change,
  );
  renewAnswers([siteSummary]);

  const failed = sites.flatMap((site) => {
    const error = refusals.get(site.id);
    return error ? { item: site, name: site.display_name, reason: reasonOf(error) } : [];
  });
  tell({
    outcome: { done, failed },
    done: 'OUTCOME.SITES_CHANGED',
    refused: 'OUTCOME.SITES_NOT_CHANGED',
    what,
  });
}

/** The lists and the screens of these sites show it as well. */
function takeInChange(sites: readonly EditedSite[], change: SiteChange): void {
  const { getAgent } = inject('agentService');
  const known = sites.flatMap(({ id }) => getAgent(id) ?? []);
  sitesWritten(known.map((site) => afterChange(site, change)));
}
