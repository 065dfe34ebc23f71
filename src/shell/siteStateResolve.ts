import { isGivenUp, logFailure } from '@/api/failure';
import { AgentLoadedAction } from '@/domain/core/presentation/presentationActions';
import { store } from '@/domain/core/store';
import { hasLeftSite } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { fetchCurrentAgentResourcesProView } from '@/sites/siteResources';
import { getRootState } from './homeState';
import { translate } from './shell.texts';

/** Opens the site of an address, or leads home when this user has no such site. */
export async function siteStateResolve(agentId: string | undefined): Promise<void> {
  const sites = inject('agentService');
  const id = Number(agentId || sites.getCurrentAgentID());
  const site = sites.getAgent(id);
  const { mode, status } = site?.access_right ?? {};
  if (!site || mode === 'EXPIRED' || status === 'PROPOSED') {
    // It stays closed; the service only notes that somebody wanted to open it.
    if (mode === 'EXPIRED') sites.setCurrentAgentId(id);
    if (!hasLeftSite(id)) {
      inject('tvxPopup').alert({
        title: translate('AGENT_NOT_AVAILABLE_REDIRECT.TITLE'),
        subTitle: translate('AGENT_NOT_AVAILABLE_REDIRECT.SUBTITLE'),
      });
    }
    // In its place, or the back button would lead here again and again.
    const home = getRootState(inject('userService').getUser());
    inject('router').stateService.go(home, {}, { location: 'replace' });
    throw new Error('Invalid URL');
  }
  try {
    await fetchCurrentAgentResourcesProView(id);
    store.dispatch(AgentLoadedAction(site));
  } catch (error) {
    // Another site was opened meanwhile, or nobody is signed in any more.
    if (isGivenUp(error)) throw error;
    logFailure('Something unexpected occurred', error);
    sites.cleanCurrentAgent();
    inject('globalLoaderService').hideLoader();
    inject('tvxPopup').alert({
      title: translate('NAVIGATION_ERROR_POPUP.TITLE'),
      subTitle: translate('NAVIGATION_ERROR_POPUP.SUBTITLE'),
      okText: 'OK',
      okType: 'tvx-neutral',
    });
    throw new Error('Agent fetch failed');
  }
}
