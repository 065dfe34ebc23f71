import { logFailure } from '@/api/failure';
import { store } from '@/domain/core/store';
import { hasNewSensorLimits } from '@/domain/people/userRights';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { LOAD_NOT_USABLE_AGENTS, notUsableAgentsLoaded } from '@/domain/sites/notUsableAgents';
import { loadOverview } from '@/domain/sites/overview';
import { updateAgentsFeatures } from '@/domain/sites/siteFeatures';
import { inject } from '@/platform/injector';
import { listAnew, listAtOnce } from './explorer/matchingSites';
import { noteNews } from './siteNews';

/** The user's switches are read each time: they may change from one refresh to the next. */
const features = () => inject('userService').getUser().features;

/** The first load of the user's sites. */
export function fetchAgents(): Promise<void> {
  return features().sites_explorer?.fetch ? fetchAgentsSitesExplorer() : fetchOverview();
}

/** A refresh; when it fails everything stays as it was and the next one tries again. */
export function fetchAgentsPolling(): Promise<void> {
  return features().sites_explorer?.fetch ? fetchAgentsSitesExplorerPolling() : fetchOverview();
}

/** The same for whoever goes on without it. */
export const refreshSites = (): Promise<void> =>
  fetchAgentsPolling().catch((error) => logFailure('The sites could not be refreshed', error));

async function fetchAgentsSitesExplorer(): Promise<void> {
  await Promise.all([
    noteNews(store.dispatch(agentsThunks.loadParallel())).then(listAtOnce),
    store.dispatch(LOAD_NOT_USABLE_AGENTS()),
  ]);
}

/** One part may fail without the others. */
async function fetchAgentsSitesExplorerPolling(): Promise<void> {
  const outcomes = await Promise.allSettled([
    listAnew(noteNews(store.dispatch(agentsThunks.load()))),
    store.dispatch(LOAD_NOT_USABLE_AGENTS()),
    hasNewSensorLimits(inject('userService').getUser()) && store.dispatch(updateAgentsFeatures()),
  ]);
  for (const outcome of outcomes) {
    if (outcome.status === 'rejected') {
      logFailure('The sites could not be refreshed', outcome.reason);
    }
  }
}

/** For users without the sites explorer: every site whole, each time. */
async function fetchOverview(): Promise<void> {
  const available = await noteNews(loadOverview());
  store.dispatch(notUsableAgentsLoaded(available));
}
