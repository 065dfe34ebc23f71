import { soundRecords } from '@/api/soundRecords';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { askedAhead } from '@/domain/core/askedAhead';
import { takeInSites } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import type { AgentRecord, SiteChanges } from '@/requests/sites/agentRecord';
import {
  fetchUserAgentsDynamicData,
  fetchUserAgentsStaticData,
} from '@/requests/sites/siteRequests';
import type { SiteSearch } from '@/requests/sites/siteSearch';
import { getAgentSubnets, subnetKinds, transformSubnets } from '@/requests/sites/subnetRequests';
import type { AppThunk } from '../core/store';
import { linkToOrganization, unlinkFromOrganization } from '../organizations/siteOrganizations';
import { agentsActions } from './agentsSlice';

const size = settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE;

let lastStarted = 0;
let lastTakenIn = 0;

/** Everything about all sites, asked at once. */
export const allSites = askedAhead(async () => {
  const asked = beforeAsking();
  const lifetime = sessionLifetime.signal;
  const [fresh, lasting] = await Promise.all([
    fetchUserAgentsDynamicData({ size }, lifetime),
    fetchUserAgentsStaticData({ size }, lifetime),
  ]);
  return { sites: completed(fresh, lasting), asked };
});

/** The first load; resolves with the ids, in the order of the names. */
const loadParallel = (): AppThunk<Promise<number[]>> => async () => {
  const { sites, asked } = await allSites.take();
  takeInSites(sites, { asked, isComplete: true });
  return sites.map(({ id }) => id);
};

/**
 * Refreshes the sites that match a search, or all of them, and resolves with their ids in the order
 * of the answer. What hardly ever changes is asked only of sites that are new.
 */
const load =
  ({ textMatch, filters, sort }: SiteSearch = {}): AppThunk<Promise<number[]>> =>
  async () => {
    const lifetime = sessionLifetime.signal;
    const start = ++lastStarted;
    const asked = beforeAsking();
    const fresh = await fetchUserAgentsDynamicData({ size, textMatch, filters, sort }, lifetime);
    const { agents } = inject('agentService').data;
    const known = fresh.filter(({ id }) => agents[id]);
    const ids = fresh.flatMap(({ id }) => (agents[id] ? [] : id));
    const lasting = ids.length > 0 ? await fetchUserAgentsStaticData({ size, ids }, lifetime) : [];
    const sites = completed(fresh, [...known, ...lasting]);

    const isComplete = !textMatch && Object.keys(filters ?? {}).length === 0;
    // A slow answer must not undo what a later question about all sites has brought.
    if (start > lastTakenIn) takeInSites(sites, { asked, isComplete });
    if (isComplete) lastTakenIn = Math.max(lastTakenIn, start);
    return sites.map(({ id }) => id);
  };

/** A site without lasting data was removed while the two questions were on their way. */
function completed(fresh: AgentRecord[], lasting: SiteChanges[]): AgentRecord[] {
  const byId = new Map(lasting.map((site) => [site.id, site]));
  return fresh.flatMap((site) => (byId.has(site.id) ? { ...byId.get(site.id), ...site } : []));
}

/** The networks behind routers that the site's collector looks into as well. */
const loadRoutedNetworks =
  (agentId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await getAgentSubnets(agentId, 'IP', sessionLifetime.signal);
    const sound = soundRecords(
      data,
      'External subnets',
      ['id', 'address', 'subnet_mask'],
      subnetKinds,
    );
    dispatch(agentsActions.initSubnets({ agentId, subnets: transformSubnets(sound) }));
  };

export const agentsThunks = {
  load,
  loadParallel,
  linkToOrganization,
  unlinkFromOrganization,
  loadRoutedNetworks,
};
