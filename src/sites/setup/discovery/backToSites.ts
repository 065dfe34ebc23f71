import { inject } from '@/platform/injector';
import { newAgentCheckPolling } from '../../newSiteCheck';
import { siteLists } from '../../siteLists';
import { fetchAgentsPolling } from '../../siteLoading';

/** The new site may be there already; a first one is waited for. */
export function backToSites(): void {
  const home = siteLists.find(inject('canOpen'));
  if (home) inject('router').stateService.go(home, {}, { location: 'replace' });
  void fetchAgentsPolling().catch(() => {});
  newAgentCheckPolling();
}
