/*
 * Sends one change for many sites in a single request and spreads the result. The answer lists
 * only refusals, so the sites without one count as done: they are taken into the known sites,
 * reported to the caller and told together with those that failed. If the answer comes too late,
 * the sites are read again to find out which have changed. Nothing is shown once the session has
 * ended.
 */
import '@/components/outcome/outcome.texts';
import { isLateAnswer, logFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import type { ToldOutcome } from '@/components/outcome/outcomeContext';
import { reasonOf } from '@/components/outcome/reasonOf';
import { isKnown } from '@/domain/core/isKnown';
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
  // Taken before the request, so that the later checks concern the session in which the change was
  // made.
  const session = sessionLifetime.signal;
  const ids = sites.map(({ id }) => id);
  // Shared by the normal answer and by the second look, so both bring the known sites and the
  // caller up to date in the same way.
  const show = (done: readonly EditedSite[]) => {
    takeInChange(done, change);
    onAgentsUpdate?.(
      done.map(({ id }) => id),
      change,
    );
  };
  /** It may be done all the same, and people are told to look. */
  async function lookAgain(): Promise<void> {
    try {
      const { data } = await graphqlHandler.getAgentsInformation(ids);
      // Applies the change to each site as it was read now: where that brings nothing new, the
      // service has already made it.
      const changed = data.agents.data.filter((site) => isKnown(site, afterChange(site, change)));
      const changedIds = new Set(changed.map(({ id }) => id));
      if (!session.aborted) show(sites.filter(({ id }) => changedIds.has(id)));
    } catch (error) {
      logFailure('The sites were not read', error);
    }
    // Stands behind the try block, so the summary is renewed even if the sites could not be read.
    renewAnswers([siteSummary]);
  }
  const { data } = await graphqlHandler.editAgentInfo(ids, change).catch((error) => {
    // The second look runs on its own, while the error goes to the caller at once. It catches its
    // own failures, since nobody waits for it.
    if (isLateAnswer(error) && !session.aborted) void lookAgain();
    throw error;
  });
  if (session.aborted) return;
  const refusals = new Map<number | undefined, EditError>(
    data.update_agents.errors.map((error) => [error.agent_id, error]),
  );
  // With sites 1, 2 and 3 and an error for 2, done holds 1 and 3, and failed below holds 2 with
  // its reason. Both keep the order of the selection.
  const done = sites.filter(({ id }) => !refusals.has(id));
  show(done);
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
  // Sites that the service of sites does not hold are left out, as there is nothing to update for
  // them.
  const known = sites.flatMap(({ id }) => getAgent(id) ?? []);
  sitesWritten(known.map((site) => afterChange(site, change)));
}
